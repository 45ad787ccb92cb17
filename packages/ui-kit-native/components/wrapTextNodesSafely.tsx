import { Children, Fragment, isValidElement, type PropsWithChildren, type ReactElement, type ReactNode } from 'react';

/** Puts every bare text of a node into an element, since a phone fails on a text outside of one. */
export function wrapTextNodesSafely(node: ReactNode, wrap: (text: string) => ReactElement): ReactNode {
  if (typeof node === 'string' || typeof node === 'number') return wrap(String(node));
  if (Array.isArray(node)) {
    return Children.toArray(node).map((child, index) =>
      isValidElement(child) && child.type !== Fragment ? (
        child
      ) : (
        <Fragment key={index}>{wrapTextNodesSafely(child, wrap)}</Fragment>
      ),
    );
  }
  if (isValidElement<PropsWithChildren>(node) && node.type === Fragment)
    return wrapTextNodesSafely(node.props.children, wrap);
  return node;
}
