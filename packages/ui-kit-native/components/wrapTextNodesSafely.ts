import { Children, type ReactElement, type ReactNode } from 'react';

/** Lets a prop take a text, which gets the component's own style, or a ready element, which stays as it is. */
export const wrapTextNodesSafely = (node: ReactNode, wrap: (text: string) => ReactElement): ReactNode => {
  if (Array.isArray(node)) return Children.map(node, (child) => wrapTextNodesSafely(child, wrap));
  if (typeof node === 'string' || typeof node === 'number') return node === '' ? null : wrap(String(node));
  return typeof node === 'boolean' ? null : node;
};
