/*
 * Couples a field's check with its uploads around one tappable frame. A tap passes the promise of
 * `choose` to `pick`, and the stored address goes through `report`, which hands it to the owner
 * and checks it. Until then the old value stays in the form.
 */
import { Image } from 'expo-image';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import type { PickedFile } from '@/platform/files/types';
import { missing } from '../checks';
import { FieldFrame } from '../FieldFrame';
import type { FieldHandle, FieldProps } from '../FieldProps';
import { useField } from '../useField';
import { UploadVeil } from './UploadVeil';
import { useUploads } from './useUploads';

interface PictureFieldProps extends FieldProps<string> {
  /** Under the label. */
  note?: string;
  choose(): Promise<PickedFile | undefined>;
  /** Size and shape of the picture. */
  frame: ViewStyle;
  /** The look of the frame while there is no picture. */
  emptyFrame: ViewStyle;
  pictureSize?: string;
}

/** One stored file, shown as a small picture; a tap replaces it. */
export function PictureField({ choose, frame, emptyFrame, pictureSize, ...props }: PictureFieldProps) {
  // Receives the plain check of useField, so that the handle given to the form can ask about
  // running uploads first and fall back on this one.
  const stored = useRef<FieldHandle>(null);
  const { hint, report } = useField({ ...props, ref: stored }, (url) => missing(props, url, '请上传'));
  const { uploads, pick, isBusy } = useUploads(report, props.label);
  useImperativeHandle(props.ref, () => ({
    validate: () => (isBusy() ? `${props.label ?? ''}正在上传` : (stored.current?.validate() ?? '')),
  }));
  // Several picks may run for the one place; the earliest that is left is drawn.
  const [upload] = uploads;
  // The address is empty while the phone prepares the file, so an old picture stays visible under
  // a veil of 0% until the new local one takes its place.
  const uri = upload?.file.uri || props.value;
  return (
    <FieldFrame
      {...props}
      hint={hint}
      right={
        <Touch
          style={[styles.frame, frame, !uri && emptyFrame]}
          accessibilityLabel={`上传${props.label ?? ''}`}
          onPress={() => pick(choose(), 'picture')}
        >
          {uri && <Image source={toUri(uri, pictureSize)} style={StyleSheet.absoluteFill} contentFit="cover" />}
          {!uri && !upload && <ImagePlus size={18} color={colors.primary} />}
          {upload && <UploadVeil percent={upload.percent} />}
        </Touch>
      }
    />
  );
}

const styles = StyleSheet.create({
  frame: { marginLeft: 'auto', marginVertical: 3, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
