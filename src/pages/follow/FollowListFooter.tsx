import { useNavigation } from '@react-navigation/native';
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useFollowUpload } from './useFollowUpload';

/** Adds to the timeline of a customer or, with `isSH`, of a listing. */
export function FollowListFooter({ id, isSH }: { id: string; isSH?: boolean }) {
  const navigation = useNavigation<Navigation>();
  const { uploading, pickMedia, pickDocument } = useFollowUpload(id, isSH);
  const [choosing, setChoosing] = useState(false);
  const color = uploading ? colors.cc : colors.c6;
  return (
    <>
      <BottomActions
        leftText="上传资料"
        leftIcon={<Upload size={14} color={color} />}
        leftTextColor={color}
        rightText="写跟进"
        onLeft={uploading ? undefined : () => setChoosing(true)}
        onRight={() => navigation.push('WriteFollow', isSH ? { secondHouseNo: id } : { myCustomerNo: id })}
      />
      <UploadSheet
        visible={choosing}
        onClose={() => setChoosing(false)}
        onMedia={pickMedia}
        onDocument={pickDocument}
      />
    </>
  );
}

interface UploadSheetProps {
  visible: boolean;
  onClose(): void;
  onMedia(): void;
  onDocument(): void;
}

/** iOS opens no picker above a sheet that is still on its way out. */
const fading = 400;

/** Asks what kind of file is to be stored. */
function UploadSheet({ visible, onClose, onMedia, onDocument }: UploadSheetProps) {
  const { bottom } = useSafeAreaInsets();
  const choose = (run: () => void) => () => {
    onClose();
    setTimeout(run, fading);
  };
  const option = (label: string, run: () => void) => (
    <Touch style={styles.option} onPress={choose(run)}>
      <Txt size={16} color="primary">
        {label}
      </Txt>
    </Touch>
  );
  return (
    <Overlay visible={visible} at="bottom" onClose={onClose}>
      <View style={[styles.sheet, { paddingBottom: bottom }]}>
        <View style={styles.title}>
          <Txt bold>上传资料</Txt>
          <Txt size={12} color="c9">
            请选择要上传的资料类型
          </Txt>
        </View>
        {option('图片/视频', onMedia)}
        {option('文件', onDocument)}
        <Touch style={styles.option} onPress={onClose}>
          <Txt size={16} color="red">
            取消
          </Txt>
        </Touch>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: radii.sheet, borderTopRightRadius: radii.sheet, backgroundColor: colors.cf },
  title: { alignItems: 'center', gap: 6, paddingVertical: 16 },
  option: { alignItems: 'center', justifyContent: 'center', height: 52, borderTopWidth: 1, borderColor: colors.cf6 },
});
