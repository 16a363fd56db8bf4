/*
 * Draws a record's pictures as one form field in two shapes: a growing list, or an object that
 * maps each item's key to an address. A tap passes the promise of `choose` to `pick` of
 * useUploads; once the file is stored, the callback given there puts its address into the value
 * through `change`. Removing a picture goes through `change` too, so `latest`, the hint and the
 * owner's value move together.
 */
import UploadIcon from 'lucide-react-native/icons/upload';
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { randomText } from '@/api/value/randomText';
import { notYet } from '@/components/ui/notYet';
import { files } from '@/platform/files';
import type { MediaChoice } from '@/platform/files/types';
import { useAppInfo } from '@/store/useAppInfo';
import { FieldAction } from '../FieldAction';
import { FieldFrame } from '../FieldFrame';
import { type FieldProps, isEmpty, type Lockable, listOf } from '../FieldProps';
import { ListUploader, type PictureEntry } from './ListUploader';
import { SingleUploader, type UploadItem } from './SingleUploader';
import { useUploads } from './useUploads';

type Slots = Record<string, string>;
type Value = readonly PictureEntry[] | Slots;

interface UploadKeys extends Lockable {
  hiddenHeader?: boolean;
  /** Shows "上传" at the end of the header. */
  uploadBtn?: boolean;
}

/** "list" keeps a growing list of pictures; without it `items` names a place for each. */
type CardUploadProps = UploadKeys &
  (
    | ({ mode: 'list'; items?: undefined } & FieldProps<readonly PictureEntry[]>)
    | ({ mode?: 'fileList'; items?: readonly UploadItem[] } & FieldProps<Slots>)
  );

/** Pictures of a record. */
export function CardUpload({ ref, value, tips, ...props }: CardUploadProps) {
  const { label = '字段名', required, mode, items = [], uploadBtn, hiddenHeader } = props;
  // The two modes declare changeValue with different value types. This view of the props accepts
  // both, so `change` must itself be given a list in list mode and slots otherwise.
  const owner: Pick<FieldProps<Value>, 'changeValue'> = props;
  const employeeId = useAppInfo((info) => info.eId);
  const [hint, setHint] = useState('');
  // Uploads end in any order, some before the last one is drawn: each changes what is there by then.
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);
  const change = (changed: Value) => {
    // Written before the next draw: if front and back are stored at the same moment, the second
    // `fill` already spreads an object that holds front.
    latest.current = changed;
    setHint('');
    owner.changeValue(changed);
  };
  const fill = (key: string, url: string) => change({ ...slots(latest.current), [key]: url });

  const { uploads, pick, drop, isBusy } = useUploads((uri, place) => {
    if (mode !== 'list') return fill(place, uri);
    Toast.show('上传成功');
    change([...pictures(latest.current), { uri, employeeId, createTime: Date.now() }]);
  }, label);

  useImperativeHandle(ref, () => ({
    validate() {
      // A running upload blocks the form even when the field isn't required, or it would be saved
      // without that picture.
      if (isBusy()) return `${label}正在上传`;
      // One picture is enough for a list, while slots need an address under every key. With no
      // items `every` is true, so a required field without places passes.
      const isFull = mode === 'list' ? pictures(value).length > 0 : items.every(({ key }) => slots(value)[key]);
      const message = required && !isFull ? `请上传${label}` : '';
      setHint(message);
      return message;
    },
  }));

  return (
    <FieldFrame
      {...props}
      subLabel={tips}
      hint={hint}
      right={uploadBtn && <FieldAction icon={UploadIcon} label="上传" onPress={notYet} />}
    >
      <View style={[styles.body, hiddenHeader && styles.first, mode !== 'list' && items.length > 0 && styles.slots]}>
        {mode === 'list' ? (
          <ListUploader
            infos={pictures(value)}
            uploads={uploads}
            isLocked={(info) => mustStay(props, info)}
            add={() => pick(choose())}
            remove={({ uri }) => change(pictures(latest.current).filter((info) => info.uri !== uri))}
            drop={drop}
          />
        ) : (
          items.map((info) => (
            <SingleUploader
              key={info.key}
              info={info}
              value={slots(value)[info.key]}
              upload={uploads.find(({ place }) => place === info.key)}
              add={() => pick(choose(info.crop), info.key)}
              remove={() => {
                drop(info.key);
                // The key stays with an empty address, which `validate` counts as missing.
                fill(info.key, '');
              }}
            />
          ))
        )}
      </View>
    </FieldFrame>
  );
}

/**
 * Takes the first picked file only. If nothing was picked the result is undefined, and the
 * upload's entry is ended without a call to the storage.
 */
async function choose(crop?: MediaChoice['crop']) {
  const [file] = await files.pickMedia({ crop });
  return file && { ...file, name: `${randomText(16)}_${file.name}` };
}

/**
 * A value of the other mode's shape, or none, reads as empty here and in `slots`, so callers
 * needn't check it first.
 */
const pictures = (value: unknown) => (Array.isArray(value) ? (value as readonly PictureEntry[]) : []);
const slots = (value: unknown) => (value && !Array.isArray(value) ? (value as Slots) : {});

/** A picture that the record came with, unless its `uid` is listed. */
const mustStay = ({ limitedInfo, initData }: Lockable, { uri, uid }: PictureEntry) =>
  !isEmpty(limitedInfo) &&
  !listOf(limitedInfo).includes(uid) &&
  pictures(initData).some((stored) => stored.uri === uri);

const styles = StyleSheet.create({
  body: { paddingHorizontal: 12, gap: 10 },
  first: { paddingTop: 12 },
  slots: { paddingBottom: 12 },
});
