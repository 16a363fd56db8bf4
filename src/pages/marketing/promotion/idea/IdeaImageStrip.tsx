/*
 * Renders the pictures of a creative as a horizontally scrolling row of thumbnails with one shared
 * preview modal below them. Pressing a thumbnail drives the modal through its ref.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { Card } from '@/components/ui/Card';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';

/** The pictures of a creative, each of which opens by itself. */
export function IdeaImageStrip({ images }: { images: readonly string[] }) {
  // The modal is opened by calling `show` on this handle, so the component keeps no state for
  // which picture is open.
  const preview = useRef<ImagePreviewHandle>(null);
  // The Set drops repeated URLs because the URL is also the React key, which must be unique: ['a',
  // 'b', 'a'] gives two thumbnails, labelled 推广图1 and 推广图2.
  return (
    <Card apart>
      <Txt size={16} bold style={styles.title}>
        推广图
      </Txt>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {[...new Set(images)].map((url, i) => (
          <Touch key={url} accessibilityLabel={`推广图${i + 1}`} onPress={() => preview.current?.show([url])}>
            <Image source={toUri(url)} style={styles.picture} />
          </Touch>
        ))}
      </ScrollView>
      <ImagePreviewModal ref={preview} />
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 10 },
  strip: { gap: 10 },
  picture: { width: 110, height: 80, borderRadius: 6 },
});
