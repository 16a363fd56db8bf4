import { StyleSheet, View } from 'react-native';
import type { MediaKind } from '@/components/record/house/detail/media/houseMedia';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';

export const kindNames: Record<MediaKind, string> = { video: '视频', photo: '图片' };

interface AlbumMediaTabsProps {
  kind: MediaKind;
  onChange(kind: MediaKind): void;
}

/** In the header of an album, in the place of a title. */
export const AlbumMediaTabs = ({ kind, onChange }: AlbumMediaTabsProps) => (
  <View style={styles.tabs}>
    {(['video', 'photo'] as const).map((key) => {
      const active = key === kind;
      return (
        <Touch
          key={key}
          accessibilityRole="tab"
          aria-selected={active}
          disabled={active}
          style={styles.tab}
          onPress={() => onChange(key)}
        >
          <Txt size={active ? 16 : 14} color={active ? 'primary' : 'c6'} bold={active}>
            {kindNames[key]}
          </Txt>
        </Touch>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  // As far from the right edge as the way back takes on the left.
  tabs: { flex: 1, flexDirection: 'row', marginRight: 46 },
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
});
