/*
 * Opens by a call on its ref instead of by props: `show` stores the addresses and the first page,
 * and that state makes the overlay visible. Closing sets it back to null, which also unmounts the
 * pictures, so the next opening builds the carousel anew.
 */
import { type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Carousel, type CarouselHandle } from '@/components/ui/Carousel';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { ZoomImage } from './ZoomImage';

export interface ImagePreviewHandle {
  /**
   * Takes plain addresses and objects with a `url`, also mixed; `index` counts from 0.
   */
  show(pictures: readonly (string | { url: string })[], index?: number): void;
  close(): void;
}

interface ImagePreviewModalProps {
  ref: Ref<ImagePreviewHandle>;
  /** Laid over the pictures. */
  renderFooter?(): ReactNode;
}

/** Pictures on the whole screen, to be swiped through and zoomed; a tap or a swipe down closes them. */
export function ImagePreviewModal({ ref, renderFooter }: ImagePreviewModalProps) {
  // Null means closed; there is no separate flag for the visibility.
  const [shown, setShown] = useState<{ urls: string[]; index: number } | null>(null);
  const close = () => setShown(null);
  useImperativeHandle(ref, () => ({
    show: (pictures, index = 0) =>
      setShown({ urls: pictures.map((picture) => (typeof picture === 'string' ? picture : picture.url)), index }),
    close,
  }));
  return (
    <Overlay visible={Boolean(shown)} modal at="fill" backdropColor="#000" onClose={close}>
      {shown && <Pictures {...shown} onClose={close} />}
      {renderFooter?.()}
    </Overlay>
  );
}

function Pictures({ urls, index, onClose }: { urls: string[]; index: number; onClose(): void }) {
  const pages = useRef<CarouselHandle>(null);
  const { width, height } = useWindowDimensions();
  const [page, setPage] = useKeptState('page', index);
  // Fixed at mounting. If the effect below followed `page`, the carousel would be sent to a page
  // again after each swipe that settles.
  const [start] = useState(page);
  // A layout effect runs before the browser or phone paints, so the first picture doesn't flash up
  // when another was asked for.
  useLayoutEffect(() => pages.current?.goTo(start, false), [start]);
  return (
    <View style={{ flex: 1 }}>
      <Carousel
        ref={pages}
        items={urls}
        width={width}
        height={height}
        onSettle={setPage}
        renderItem={(url) => <ZoomImage url={url} width={width} height={height} onClose={onClose} />}
      />
    </View>
  );
}
