/*
 * Draws a dashed box in one of three states: a button to add a picture, a veil with the progress,
 * or the stored picture. The button is there only with neither picture nor upload, so a second
 * pick can't start from here while one is running. The corner's `remove` serves both an upload and
 * a stored picture.
 */
import { Image } from 'expo-image';
import UploadIcon from 'lucide-react-native/icons/upload';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { MediaChoice } from '@/platform/files/types';
import { DeleteCorner } from './DeleteCorner';
import { UploadVeil } from './UploadVeil';
import type { Upload } from './uploads';

export interface UploadItem {
  /** The name under which the picture's address is kept. */
  key: string;
  tips?: string;
  crop?: MediaChoice['crop'];
}

interface SingleUploaderProps {
  info: UploadItem;
  value?: string;
  /** The picture that is on its way here. */
  upload?: Upload;
  add(): void;
  remove(): void;
}

/** A place for one picture; to replace it, take it out first. */
export function SingleUploader({ info: { tips = '请上传' }, value, upload, add, remove }: SingleUploaderProps) {
  // The local file comes before the stored address. A place that was cleared to '' ends as
  // undefined, so it shows the button and leaves no empty string among the children of the View.
  const uri = upload?.file.uri || value || undefined;
  return (
    <View style={styles.box}>
      {uri && <Image source={toUri(uri, 'middle')} style={StyleSheet.absoluteFill} contentFit="cover" />}
      {!uri && !upload && (
        <Touch style={styles.empty} onPress={add} accessibilityLabel={tips}>
          <UploadIcon size={24} color={colors.caf} />
          <Txt size={12} color="c9">
            {tips}
          </Txt>
        </Touch>
      )}
      {upload && <UploadVeil percent={upload.percent} />}
      {(uri || upload) && <DeleteCorner onPress={remove} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 192,
    borderRadius: radii.card,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.cd9,
    overflow: 'hidden',
  },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
