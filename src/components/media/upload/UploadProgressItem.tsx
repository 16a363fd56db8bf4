/*
 * Draws one row of an upload list from the `item` it gets and keeps no state of its own. The
 * record, filled step by step by `uploadItem`, decides picture, bar and texts at each render. A
 * failure outranks progress: it recolours the bar, replaces the text below and hides the speed.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { UploadFileItem } from './uploadItem';

export function UploadProgressItem({ item }: { item: UploadFileItem }) {
  // Without the default, an item that hasn't begun would give the bar a width of `undefined%`.
  const { fail, progress = 0 } = item;
  // A video's `uri` is no picture, so its cover is drawn; until `uploadItem` has told one, only
  // the background colour shows.
  const isVideo = item.type.startsWith('video/');
  return (
    <View style={styles.row}>
      <Image
        source={isVideo ? item.cover : item.uri}
        contentFit="cover"
        // Else iPhones first unpack each photo in its full size, several at a time.
        enforceEarlyResizing
        style={styles.cover}
      />
      <View style={styles.rest}>
        <Txt size={12} numberOfLines={1} ellipsizeMode="middle">
          {item.name}
        </Txt>
        <View style={[styles.track, fail && { backgroundColor: colors.redBg }]}>
          <View style={[styles.done, fail && { backgroundColor: colors.red }, { width: `${progress}%` }]} />
        </View>
        <View style={styles.texts}>
          <Txt size={10} color={fail ? 'red' : 'c9'}>
            {stateOf(item)}
          </Txt>
          {!fail && progress < 100 && (
            <Txt size={10} color="c9">
              {`${item.speed ?? 0}KB/s`}
            </Txt>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * `progressAt` stops at 99, so the text for success waits for the last change, which sets 100. A
 * missing `progress` counts as still running. The general failure text stands in where
 * `uploadItem` caught an error, since it then gives no message.
 */
function stateOf({ fail, failMessage, progress, leftSeconds = '0' }: UploadFileItem) {
  if (fail) return failMessage || '上传失败';
  return progress === 100 ? '上传成功' : `剩余${leftSeconds}s`;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  cover: { width: 60, height: 50, borderRadius: 6, backgroundColor: colors.cf6 },
  rest: { flex: 1, gap: 6 },
  track: { height: 4, borderRadius: 2, backgroundColor: colors.bg4, overflow: 'hidden' },
  done: { height: 4, borderRadius: 2, backgroundColor: colors.primary },
  texts: { flexDirection: 'row', justifyContent: 'space-between' },
});
