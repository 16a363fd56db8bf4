import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { photosOf } from './commentDraft';

interface PhotoGridProps {
  /** Addresses joined by "|". */
  photo?: string;
  /** Always three in a row, however few there are. */
  small?: boolean;
  /** A tap shows them on the whole screen. */
  zoomable?: boolean;
}

/** The pictures of something that was written about a house. */
export function PhotoGrid({ photo, small, zoomable }: PhotoGridProps) {
  const preview = useRef<ImagePreviewHandle>(null);
  const sources = photosOf({ photo }).map((url) => toUri(url, 'common'));
  if (!sources.length) return null;
  const show = (index: number) =>
    preview.current?.show(
      sources.map(({ uri }) => uri),
      index,
    );
  const columns = small ? 3 : Math.min(sources.length, 3);
  return (
    <View style={styles.grid}>
      <Grid
        columns={columns}
        items={sources.map((source, index) => {
          const picture = (
            <Image
              source={source}
              recyclingKey={source.uri}
              style={[styles.photo, columns === 1 && styles.only]}
              contentFit="cover"
            />
          );
          if (!zoomable) return picture;
          return (
            <Touch key={source.uri} accessibilityLabel={`图片${index + 1}`} onPress={() => show(index)}>
              {picture}
            </Touch>
          );
        })}
      />
      {zoomable && <ImagePreviewModal ref={preview} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // The grid leaves room below its last row too.
  grid: { marginBottom: -10 },
  photo: { width: '100%', aspectRatio: 1.3, borderRadius: 6, backgroundColor: colors.cf6 },
  only: { aspectRatio: 2 },
});
