import { useNavigation } from '@react-navigation/native';
import Upload from 'lucide-react-native/icons/upload';
import { useState } from 'react';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { UploadSheet } from './UploadSheet';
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
