import * as byName from '..';
import { legacyIconFamilies } from '.';

test('every icon and picture of the earlier design stands in one family, under the name that the kit gives it', () => {
  const listed = Object.values(legacyIconFamilies).flatMap((family) => Object.entries(family));
  expect(listed).toHaveLength(238);
  expect(Object.fromEntries(listed)).toEqual({ ...byName });
});
