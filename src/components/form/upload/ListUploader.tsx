/*
 * Shows one grid in a fixed order: stored pictures, then running uploads, then the tile that adds
 * another. It holds no state; taps go back to the owner, which changes `infos` or `uploads` and so
 * redraws the grid. A stored picture is taken out by its entry, an upload by its place.
 */
import { Image } from 'expo-image';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { DeleteCorner } from './DeleteCorner';
import { UploadVeil } from './UploadVeil';
import type { Upload } from './uploads';

/** A stored picture; any further fields of its record are kept. */
export interface PictureEntry {
  /**
   * Also the identity of the entry: it is the tile's key, and CardUpload removes by comparing it.
   */
  uri: string;
  employeeId?: string;
  /** Milliseconds. */
  createTime?: number;
  /**
   * CardUpload looks it up in the field's limitedInfo to tell whether a stored picture may go;
   * entries that it adds itself have none.
   */
  uid?: string;
}

interface ListUploaderProps {
  infos: readonly PictureEntry[];
  /** The pictures that are on their way here. */
  uploads: readonly Upload[];
  isLocked(info: PictureEntry): boolean;
  add(): void;
  remove(info: PictureEntry): void;
  /** Gives up an upload. */
  drop(place: string): void;
}

/** Uploads any number of pictures. */
export function ListUploader({ infos, uploads, isLocked, add, remove, drop }: ListUploaderProps) {
  return (
    <Grid
      items={[
        ...infos.map((info) => (
          <View key={info.uri} style={styles.tile}>
            <Image source={toUri(info.uri)} style={StyleSheet.absoluteFill} contentFit="cover" />
            {!isLocked(info) && <DeleteCorner onPress={() => remove(info)} />}
          </View>
        )),
        ...uploads.map(({ place, file, percent }) => (
          <View key={place} style={styles.tile}>
            <Image source={file.uri || undefined} style={StyleSheet.absoluteFill} contentFit="cover" />
            <UploadVeil percent={percent} />
            <DeleteCorner onPress={() => drop(place)} />
          </View>
        )),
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
});
