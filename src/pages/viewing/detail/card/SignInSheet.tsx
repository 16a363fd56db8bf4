/*
 * Collects pictures and a remark, finds the user's position and only then writes the check-in.
 * Locating takes time in which the sheet may be closed, so each attempt puts an object of its own
 * into `waiting`, and closing clears it. An attempt that no longer finds its object there ends
 * without writing.
 */
import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { signInLabels } from '@/api/record/viewing/takeLook';
import { Toast } from '@/api/toast';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { FormFieldSchema } from '@/components/form/schema';
import type { PictureEntry } from '@/components/form/upload/ListUploader';
import { useAppInfo } from '@/store/useAppInfo';
import { userPosition } from '../../userPosition';
import { whileEditable } from '../../viewingWrite';

interface SignIn {
  picInfo: readonly PictureEntry[];
  remark: string;
}

const forms: FormFieldSchema<SignIn>[] = [
  { type: 'cardUpLoad', mode: 'list', key: 'picInfo', label: '上传附件' },
  { type: 'cardTextArea', key: 'remark', label: '签到备注', multiline: true },
];

interface SignInSheetProps {
  lookId: string;
  visible: boolean;
  onClose(visible: false): void;
}

/** Checks the user in on a viewing, at their present position. */
export function SignInSheet({ lookId, visible, onClose }: SignInSheetProps) {
  const employeeId = useAppInfo((info) => info.eId);
  const [locating, setLocating] = useState(false);
  /** The check-in that waits for the position; none any more once the sheet has closed. */
  const waiting = useRef<object>(undefined);
  useEffect(() => {
    // The cleanup belongs to an open sheet: it runs when `visible` turns false and when the
    // component goes away while open.
    if (!visible) return;
    return () => {
      waiting.current = undefined;
      setLocating(false);
    };
  }, [visible]);

  const signIn = async ({ picInfo = [], remark }: Partial<SignIn>, write: EditorWrite) => {
    // An object equals only itself, so an attempt from before the sheet was closed can't pass for
    // one started after it was opened again.
    const own = {};
    waiting.current = own;
    setLocating(true);
    const position = await userPosition(() => waiting.current === own);
    // Leaves `locating` alone: closing has reset it already, and a newer attempt may have set it
    // for itself.
    if (waiting.current !== own) return;
    setLocating(false);
    // `locating` is already false here, so the user can try again when no position was found.
    if (!position) return;
    // The time is taken now, after the position has been found, not at the press. An empty remark
    // or an empty list leaves its key out, as spreading '' or 0 adds nothing; two pictures give a
    // `src` with two uris.
    write({
      fetchName: 'takeLookSign',
      params: {
        lookId,
        label: signInLabels.manual,
        addressName: position.address,
        createTime: dayjs().format('YYYY-MM-DD HH:mm:ss'),
        employeeId,
        latitude: position.latitude,
        longitude: position.longitude,
        ...(remark && { remark }),
        ...(picInfo.length && { src: picInfo.map(({ uri }) => uri) }),
      },
      readFirst: whileEditable(lookId),
      success: () => Toast.show('签到成功'),
    });
  };

  return (
    <FormSheet<SignIn>
      visible={visible}
      title="签到"
      about={lookId}
      okText="确认签到"
      forms={forms}
      busy={locating}
      save={signIn}
      onClose={onClose}
    />
  );
}
