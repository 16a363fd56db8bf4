/*
 * Shows the avatar and runs its replacement from inside the large preview. The chosen file goes
 * through `useUploads`, whose callback gets the uploaded picture and saves it with `edit`. The
 * preview closes only when that save has succeeded, so until then the user still sees the picture
 * and the button.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { useUploads } from '@/components/form/upload/useUploads';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { Button } from '@/components/ui/button/Button';
import { Touch } from '@/components/ui/Touch';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { files } from '@/platform/files';
import { useHeadEdit } from '../useHeadEdit';

/** The customer's picture; a tap shows it large and offers to replace it. */
export function CustomerAvatar({ myCustomerNo, url }: { myCustomerNo: string; url?: string }) {
  const preview = useRef<ImagePreviewHandle>(null);
  const { edit, writing } = useHeadEdit(myCustomerNo);
  // The callback's parameter is named after the customer's field so that it can be passed on as
  // the change itself.
  const { uploads, pick } = useUploads((customerAvatar) =>
    edit({ customerAvatar }, { after: 200, success: () => preview.current?.close() }),
  );
  // The button is busy while a file uploads and also while the result is saved, which closes the
  // gap for a second pick. Of the picked files only the first is used; an empty pick resolves to
  // undefined.
  return (
    <>
      <Touch accessibilityLabel="查看头像" onPress={() => preview.current?.show([toUri(url, 'common').uri])}>
        <Avatar size={40} photo={url} />
      </Touch>
      <ImagePreviewModal
        ref={preview}
        renderFooter={() => (
          <View style={styles.footer}>
            <Button
              label={`${url ? '更换' : '上传'}头像`}
              kind="outline"
              color={colors.cf}
              style={styles.button}
              busy={uploads.length > 0 || writing}
              onPress={() => pick(files.pickMedia().then(([file]) => file))}
            />
          </View>
        )}
      />
    </>
  );
}

/**
 * `box-none` lets touches beside the button through to the picture under the footer.
 */
const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 60, alignItems: 'center', pointerEvents: 'box-none' },
  button: { minWidth: 120, borderColor: colors.cf },
});
