import { Image } from 'expo-image';
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '../../../api/toast';
import { uploadFile } from '../../../api/uploadFile';
import { randomText } from '../../../api/value/randomText';
import { toUri } from '../../../api/value/toUri';
import { files } from '../../../platform/files';
import { useAppInfo } from '../../../store/useAppInfo';
import { Grid } from '../../ui/Grid';
import { Touch } from '../../ui/Touch';
import { colors } from '../../ui/theme';
import { isEmpty, listOf } from '../FieldProps';
import { picked } from './useUpload';

/** A stored picture; what else its record holds passes through. */
export interface PictureEntry {
  uri: string;
  employeeId?: string;
  /** Milliseconds. */
  createTime?: number;
  uid?: string;
}

interface ListUploaderProps {
  infos: readonly PictureEntry[];
  /** With it, of the pictures that came with the record only those whose `uid` it lists can be taken out. */
  limitedInfo?: unknown;
  handleChange(change: (now: readonly PictureEntry[]) => PictureEntry[]): void;
}

/** As many pictures as wanted. */
export function ListUploader({ infos, limitedInfo, handleChange }: ListUploaderProps) {
  const employeeId = useAppInfo((info) => info.eId);
  const [added, setAdded] = useState<readonly string[]>([]);
  const isFree = ({ uri, uid }: PictureEntry) =>
    isEmpty(limitedInfo) || added.includes(uri) || listOf(limitedInfo).includes(uid);

  const add = async () => {
    const [file] = (await picked(files.pickMedia())) ?? [];
    if (!file) return;
    uploadFile({
      file: { ...file, name: `${randomText(16)}_${file.name}` },
      success(uri) {
        Toast.show('上传成功');
        setAdded((before) => [...before, uri]);
        handleChange((now) => [...now, { uri, employeeId, createTime: Date.now() }]);
        files.remove(file);
      },
    });
  };

  const tiles = infos.map((info) => (
    <View key={info.uri} style={styles.tile}>
      <Image source={toUri(info.uri)} style={StyleSheet.absoluteFill} contentFit="cover" />
      {isFree(info) && (
        <Touch
          style={styles.delete}
          accessibilityLabel="删除图片"
          onPress={() => handleChange((now) => now.filter(({ uri }) => uri !== info.uri))}
        >
          <X size={12} color={colors.cf} />
        </Touch>
      )}
    </View>
  ));
  return (
    <Grid
      items={[
        ...tiles,
        <Touch key="add" style={[styles.tile, styles.add]} accessibilityLabel="添加图片" onPress={add}>
          <Plus size={24} color={colors.caf} />
        </Touch>,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  tile: { aspectRatio: 1.2, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.cf6 },
  add: { alignItems: 'center', justifyContent: 'center' },
  delete: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: 5,
    borderBottomLeftRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
});
