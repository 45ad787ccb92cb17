import BottomSheet from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useMemo, useRef, useState } from 'react';
import { Overlay } from '../Overlay';
import { KeptWhileClosing } from '../Overlay/KeptWhileClosing';

/** How high a sheet reaches, in points or as a percentage of the screen. */
export type SheetHeight = number | string;
export const OPEN_HEIGHT = '90%';

type SheetProps = PropsWithChildren<{
  /** Null closes it. */
  height: SheetHeight | null;
  /** Once for each time it has slid out, whoever closed it. */
  onClosed: () => void;
}>;

/** Slides up from the bottom edge; a drag down or a tap beside it closes it, and so does another screen in front. */
export function Sheet({ height: wantedHeight, onClosed, children }: SheetProps) {
  const isFocused = useIsFocused();
  const height = isFocused ? wantedHeight : null;
  const sheet = useRef<BottomSheet>(null);
  const [previous, setPrevious] = useState<SheetHeight | null>(null);
  const [shownHeight, setShownHeight] = useState<SheetHeight | null>(null); // until it has slid out
  const [opening, setOpening] = useState(0);
  const lastOpening = useRef(opening);
  if (height !== previous) {
    if (previous === null) setOpening(opening + 1);
    setPrevious(height);
    if (height !== null) setShownHeight(height);
  }
  const snapPoints = useMemo(() => (shownHeight === null ? [] : [shownHeight]), [shownHeight]);

  useEffect(() => {
    lastOpening.current = opening;
  }, [opening]);
  useEffect(() => {
    if (height === null) sheet.current?.close();
    else sheet.current?.expand();
  }, [height]);

  if (shownHeight === null) return null;
  return (
    <Overlay onClose={() => sheet.current?.close()}>
      <BottomSheet
        key={opening} // one that is sliding out can't be held up, and still says when it is gone
        ref={sheet}
        snapPoints={snapPoints}
        enableDynamicSizing={false}
        enablePanDownToClose
        handleComponent={null}
        // By itself the package makes the sheet one element, and VoiceOver reaches nothing inside it.
        accessible={false}
        accessibilityRole={null}
        accessibilityLabel={null}
        backgroundComponent={null} // the package's own reads as an adjustable "Bottom Sheet"; the content brings a body
        style={{ pointerEvents: height === null ? 'none' : 'auto' }} // a second tap on what closed it does nothing
        onClose={() => {
          if (opening !== lastOpening.current) return;
          setShownHeight(null);
          onClosed();
        }}
      >
        <KeptWhileClosing isClosing={height === null}>{children}</KeptWhileClosing>
      </BottomSheet>
    </Overlay>
  );
}
