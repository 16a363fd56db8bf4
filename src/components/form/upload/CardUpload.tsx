import UploadIcon from 'lucide-react-native/icons/upload';
import { useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Txt } from '../../ui/Txt';
import { colors } from '../../ui/theme';
import { FieldFrame } from '../FieldFrame';
import type { FieldProps } from '../FieldProps';
import { ListUploader, type PictureEntry } from './ListUploader';
import { SingleUploader, type UploadItem } from './SingleUploader';

type Slots = Record<string, string>;

export interface UploadKeys {
  /** "list" keeps a growing list of pictures; without it `items` names a place for each. */
  mode?: 'list' | 'fileList';
  items?: readonly UploadItem[];
  hiddenHeader?: boolean;
  /** Shows "上传" at the end of the header. */
  uploadBtn?: boolean;
}

interface CardUploadProps extends UploadKeys, FieldProps<readonly PictureEntry[] | Slots> {
  limitedInfo?: unknown;
}

/** Pictures of a record. */
export function CardUpload({ ref, value, changeValue, tips, limitedInfo, ...props }: CardUploadProps) {
  const { label = '字段名', required, mode, items = [], uploadBtn } = props;
  const [hint, setHint] = useState('');
  // Uploads end in any order, some before the last one is drawn: each changes what is there by then.
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  }, [value]);
  const change = (changed: readonly PictureEntry[] | Slots) => {
    latest.current = changed;
    changeValue(changed);
  };

  useImperativeHandle(ref, () => ({
    validate() {
      if (!required) return '';
      const full = mode === 'list' ? pictures(value).length : items.every(({ key }) => slots(value)[key]);
      const message = full ? '' : `请上传${label}`;
      setHint(message);
      return message;
    },
  }));

  return (
    <FieldFrame
      {...props}
      subLabel={tips}
      hint={hint}
      right={
        uploadBtn && (
          <View style={styles.button}>
            <UploadIcon size={14} color={colors.primary} />
            <Txt color="primary">上传</Txt>
          </View>
        )
      }
    >
      <View style={[styles.body, mode !== 'list' && items.length > 0 && styles.slots]}>
        {mode === 'list' ? (
          <ListUploader
            infos={pictures(value)}
            limitedInfo={limitedInfo}
            handleChange={(next) => change(next(pictures(latest.current)))}
          />
        ) : (
          items.map((info) => (
            <SingleUploader
              key={info.key}
              info={info}
              value={slots(value)[info.key]}
              changeValue={(key, url) => change({ ...slots(latest.current), [key]: url })}
            />
          ))
        )}
      </View>
    </FieldFrame>
  );
}

const pictures = (value: unknown) => (Array.isArray(value) ? (value as readonly PictureEntry[]) : []);
const slots = (value: unknown) => (value && !Array.isArray(value) ? (value as Slots) : {});

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  body: { paddingHorizontal: 12, gap: 10 },
  slots: { paddingBottom: 12 },
});
