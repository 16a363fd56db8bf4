/*
 * Shows a batch of uploads from progress to result. The outer component keys the inner one by the
 * addresses of the picked files, so another choice starts with fresh state. The inner one gets its
 * state from useBatchUpload: it lists the items until `ended` is set and then shows the outcome,
 * whose retry goes back to the hook. Closing gives the batch up before the parent is told.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import type { PickedFile } from '@/platform/files/types';
import { UploadProgressItem } from './UploadProgressItem';
import { type BatchEnd, type Register, useBatchUpload } from './useBatchUpload';

interface BatchUploadModalProps {
  visible: boolean;
  /** What the user picked, all of one kind. */
  files: readonly PickedFile[];
  /**
   * Chooses the wording only; it isn't passed on to the upload.
   */
  kind: 'photo' | 'video';
  /** What they are uploaded as. */
  label: string;
  /**
   * Gets the stored items and a callback for the backend's answer. It can be called more than once
   * for a batch, as a retry registers what was left over.
   */
  register: Register;
  /** Hides the dialog. Files that aren't registered by then are given up. */
  onClose(visible: false): void;
}

/** Uploads pictures or videos, some side by side. Only its own buttons close it. */
export const BatchUploadModal = (props: BatchUploadModalProps) => (
  <Batch key={props.files.map(({ uri }) => uri).join()} {...props} />
);

/**
 * `unit` is the counting word that follows a number, as in 2条 for videos and 2张 for pictures.
 */
const words = { photo: { kind: '图片', unit: '张' }, video: { kind: '视频', unit: '条' } };

/** Uploads outside of the layer, which closes while another screen is in front. */
function Batch({ visible, kind, label, register, onClose, ...props }: BatchUploadModalProps) {
  // `ended` decides between the two cards and carries what the outcome needs: the failed items and
  // whether the result is in doubt.
  const { items, ended, retry, giveUp } = useBatchUpload(props.files, register);
  const close = () => {
    // Comes first, so that the batch is given up even if the parent removes the dialog at once.
    giveUp();
    onClose(false);
  };

  // While files are being sent the overlay gets no close handler, which leaves the cancel button
  // as the way out. After the end it shares `close` with the outcome's buttons.
  return (
    <Overlay visible={visible} modal onClose={ended && close}>
      {!ended && (
        <View style={styles.card}>
          <Txt size={16} bold>
            上传进度
          </Txt>
          <View style={styles.facts}>
            <Txt size={12} color="c6" numberOfLines={1} style={styles.label}>
              上传标签：{label}
            </Txt>
            <Txt size={12} color="c6">
              上传{words[kind].kind}数：{items.length}
            </Txt>
          </View>
          <ScrollView style={styles.list}>
            {items.map((item) => (
              <UploadProgressItem key={item.uri} item={item} />
            ))}
          </ScrollView>
          <Button label="取消" kind="light" style={styles.cancel} onPress={close} />
        </View>
      )}
      {ended && <Outcome {...ended} kind={kind} total={items.length} onRetry={retry} onClose={close} />}
    </Overlay>
  );
}

interface OutcomeProps extends BatchEnd, Pick<BatchUploadModalProps, 'kind'> {
  /**
   * Counts all picked files and not just those of the last try, so total minus failed is the
   * number that succeeded.
   */
  total: number;
  onRetry(): void;
  onClose(): void;
}

function Outcome({ kind, total, failed, isUnsure, onRetry, onClose }: OutcomeProps) {
  const word = words[kind];
  // No failed item means success. `isUnsure` matters only below, where something is left to retry.
  if (!failed.length)
    return (
      <View style={styles.card}>
        <CloseMark onPress={onClose} />
        <Image source={require('@/asset/img/media/uploaded.svg')} style={styles.picture} />
        <Txt size={16} bold>
          恭喜您
        </Txt>
        <Txt color="c6">全部{word.kind}已上传成功</Txt>
      </View>
    );

  // With three videos and one failure the text says 2条 succeeded and 1条 failed. Without an answer
  // such numbers could be wrong, so the counts and the list of failed files give way to advice to
  // check before uploading again.
  return (
    <View style={styles.card}>
      <CloseMark onPress={onClose} />
      <Image source={require('@/asset/img/media/notUploaded.svg')} style={styles.picture} />
      <Txt size={16} bold>
        {isUnsure ? '没有收到结果' : '上传失败'}
      </Txt>
      <Txt color="c6">{`上传${total}${word.unit}${word.kind}`}</Txt>
      <Txt size={12} color="c9">
        {isUnsure
          ? '可能已经成功，请核对后再重新上传'
          : `已成功上传${total - failed.length}${word.unit}，有${failed.length}${word.unit}上传失败！`}
      </Txt>
      {!isUnsure && (
        <ScrollView style={styles.list}>
          {failed.map((item) => (
            <UploadProgressItem key={item.uri} item={item} />
          ))}
        </ScrollView>
      )}
      <View style={styles.buttons}>
        <Button label="取消" kind="light" color={colors.c6} style={styles.button} onPress={onClose} />
        <Button label="重新上传" style={styles.button} onPress={onRetry} />
      </View>
    </View>
  );
}

/**
 * The lists stop growing at 250 and scroll from there, which keeps a long batch from pushing the
 * buttons far down.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: 300,
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  facts: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', gap: 10 },
  label: { flexShrink: 1 },
  list: { alignSelf: 'stretch', flexGrow: 0, maxHeight: 250 },
  cancel: { alignSelf: 'stretch' },
  picture: { width: 108, height: 96 },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12 },
  button: { flex: 1, paddingHorizontal: 0 },
});
