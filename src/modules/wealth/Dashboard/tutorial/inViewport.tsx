import { type PropsWithChildren, useCallback, useEffect, useMemo, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { getBottomNavHeight } from '@kit/getBottomNavHeight';
import { getStatusBarHeight } from '@kit/Page/getStatusBarHeight';

type Offsets = { top?: number; bottom?: number; left?: number; right?: number };

type InViewportOptions = {
  onEnter?: () => void;
  onLeave?: () => void;
  onChange?: (isInView: boolean) => void;
  /** Milliseconds. */
  pollingInterval?: number;
  startWatchingImmediately?: boolean;
  /** What covers the window's edges; without it the system's own bars. */
  viewportOffset?: Offsets;
};

type Frame = { x: number; y: number; width: number; height: number };

const measure = (view: View) =>
  new Promise<Frame>((resolve) =>
    view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height })),
  );

/** Tells when all of its target views are wholly on the screen, and when they no longer are. */
export function useInViewport(options: InViewportOptions) {
  const { pollingInterval = 300, startWatchingImmediately = true } = options;
  const { width, height } = useWindowDimensions();
  const current = useRef({ ...options, width, height });
  useEffect(() => {
    current.current = { ...options, width, height };
  });

  const watcher = useMemo(() => {
    const targets = new Set<View>();
    let wasInView = false;
    let timer: ReturnType<typeof setInterval> | undefined;

    const isOnScreen = (frame: Frame) => {
      const { width: windowWidth, height: windowHeight, viewportOffset = {} } = current.current;
      const { top = getStatusBarHeight(), bottom = getBottomNavHeight(), left = 0, right = 0 } = viewportOffset;
      return (
        frame.y >= top &&
        frame.y + frame.height <= windowHeight - bottom &&
        frame.x >= left &&
        frame.x + frame.width <= windowWidth - right
      );
    };
    const check = async () => {
      const frames = await Promise.all([...targets].map(measure));
      const isInView = frames.length > 0 && frames.every(isOnScreen);
      if (isInView === wasInView) return isInView;
      wasInView = isInView;
      const { onEnter, onLeave, onChange } = current.current;
      if (isInView) onEnter?.();
      else onLeave?.();
      onChange?.(isInView);
      return isInView;
    };
    const stopWatching = () => clearInterval(timer);
    const startWatching = () => {
      stopWatching();
      check();
      timer = setInterval(check, pollingInterval);
    };
    const removeTarget = (view?: View | null) => void (view && targets.delete(view));
    const addTarget = (view?: View | null) => {
      if (view) targets.add(view);
      return () => removeTarget(view);
    };
    return { addTarget, removeTarget, startWatching, stopWatching, check };
  }, [pollingInterval]);

  useEffect(() => {
    if (startWatchingImmediately) watcher.startWatching();
    return watcher.stopWatching;
  }, [startWatchingImmediately, watcher]);
  return watcher;
}

type InViewportProps = PropsWithChildren<Pick<InViewportOptions, 'onChange' | 'onEnter' | 'onLeave' | 'viewportOffset'>>;

/** Watches what stands inside it. */
export function InViewport({ children, ...options }: InViewportProps) {
  const { addTarget } = useInViewport(options);
  return <View ref={addTarget}>{children}</View>;
}
