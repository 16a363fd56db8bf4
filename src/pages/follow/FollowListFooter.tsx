import { useNavigation } from '@react-navigation/native';
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { ActionSheet } from '@/components/ui/dialog/ActionSheet';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useFollowUpload } from './useFollowUpload';

/** The buttons below a timeline that add a follow-up or a file to it; with `isSH` to that of a listing. */
export function FollowListFooter({ id, isSH }: { id: string; isSH?: boolean }) {
  // The id is a listing number or a customer number depending on isSH, so both the upload hook and
  // the WriteFollow route must be told which of the two it is.
  const navigation = useNavigation<Navigation>();
  const { uploading, pickMedia, pickDocument } = useFollowUpload(id, isSH);
  // Only says whether the sheet with the two kinds of upload is open. The upload itself runs in
  // useFollowUpload, so closing the sheet doesn't touch this screen's uploading flag.
  const [choosing, setChoosing] = useState(false);
  // While an upload runs, the left button turns grey and loses its handler, so a second upload
  // can't be started from it.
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
      <ActionSheet
        visible={choosing}
        title="上传资料"
        message="请选择要上传的资料类型"
        options={[
          { label: '图片/视频', run: pickMedia },
          { label: '文件', run: pickDocument },
        ]}
        onClose={() => setChoosing(false)}
      />
    </>
  );
}
