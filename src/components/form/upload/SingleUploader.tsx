import { Image } from 'expo-image';
import Upload from 'lucide-react-native/icons/upload';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { randomText } from '../../../api/value/randomText';
import { toUri } from '../../../api/value/toUri';
import { files } from '../../../platform/files';
import type { MediaChoice } from '../../../platform/files/types';
import { Touch } from '../../ui/Touch';
import { Txt } from '../../ui/Txt';
import { colors, radii } from '../../ui/theme';
import { UploadVeil } from './UploadVeil';
import { useUpload } from './useUpload';

export interface UploadItem {
  /** The name under which the picture's address is kept. */
  key: string;
  tips?: string;
  crop?: MediaChoice['crop'];
}

interface SingleUploaderProps {
  info: UploadItem;
  value?: string;
  changeValue(key: string, url: string): void;
}

/** A place for one picture; to replace it, take it out first. */
export function SingleUploader({ info: { key, tips = '请上传', crop }, value, changeValue }: SingleUploaderProps) {
  const { sending, pick } = useUpload((url) => changeValue(key, url));
  const uri = sending?.uri || value;
  const choose = () =>
    pick(
      files.pickMedia({ crop }).then(([file]) => file),
      ({ name }) => `${randomText(16)}_${name}`,
    );
  return (
    <View>
      <Touch style={styles.box} disabled={Boolean(uri)} onPress={choose} accessibilityLabel={tips}>
        {uri ? (
          <Image source={toUri(uri, 'middle')} style={StyleSheet.absoluteFill} contentFit="cover" />
        ) : (
          <>
            <Upload size={24} color={colors.caf} />
            <Txt size={12} color="c9">
              {tips}
            </Txt>
          </>
        )}
        {sending && <UploadVeil percent={sending.percent} />}
      </Touch>
      {value && !sending && (
        <Touch style={styles.delete} accessibilityLabel="删除图片" onPress={() => changeValue(key, '')}>
          <X size={14} color={colors.cf} />
        </Touch>
      )}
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
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    overflow: 'hidden',
  },
  delete: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 6,
    borderTopRightRadius: radii.card,
    borderBottomLeftRadius: radii.card,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
