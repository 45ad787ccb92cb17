import type { AnimationDocument } from '@corvane/platform/Animation/types';
import { banana } from './banana';
import { cat } from './cat';
import { flower } from './flower';
import { loading } from './loading';
import { muscleArm } from './muscleArm';
import { orbit } from './orbit';
import { tavoLogo } from './tavoLogo';
import { transactionLoading } from './transactionLoading';

type Keyframe = { t: number; s: unknown[] };

/** The keyframes of every animated property in a document, with the property's name. */
const animatedPartsOf = (part: unknown, name = ''): { name: string; stops: Keyframe[] }[] => {
  if (typeof part !== 'object' || part === null) return [];
  if ('a' in part && part.a === 1 && 'k' in part) return [{ name, stops: part.k as Keyframe[] }];
  return Object.entries(part).flatMap(([key, value]) => animatedPartsOf(value, key));
};

const looping: AnimationDocument[] = [banana, cat, flower, loading, muscleArm, orbit, tavoLogo, transactionLoading];

test.each(looping)('the animation "$nm" ends as it begins, so that it loops without a jump', ({ layers, op }) => {
  const parts = animatedPartsOf(layers);
  expect(parts).not.toHaveLength(0);
  for (const { name, stops } of parts) {
    const [first, last] = [stops[0], stops.at(-1)];
    if (name === 'r') expect((Number(last?.s[0]) - Number(first?.s[0])) % 360).toBe(0);
    else expect(last?.s).toEqual(first?.s);
    expect(last?.t).toBeLessThanOrEqual(op);
  }
});
