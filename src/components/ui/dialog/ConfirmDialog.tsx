import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '../Touch';
import { Txt } from '../Txt';
import { colors, isDeletion, radii } from '../theme';
import { CloseMark } from './CloseMark';
import { Overlay } from './Overlay';

interface ConfirmDialogProps {
  visible?: boolean;
  title?: string;
  message?: string;
  hiddenMsg?: boolean;
  /** Between the message and the buttons. */
  extra?: ReactNode;
  cancelText?: string;
  okText?: string;
  disabled?: boolean;
  danger?: boolean;
  onConfirm?(): void;
  onCancel?(): void;
  /**
   * The caller hides the dialog. `cause` is true for the left button, "mark" for the cross and the back button, and
   * missing once the system reports that the dialog has gone.
   */
  onClose?(visible: false, cause?: true | 'mark'): void;
}

/** A question that must be answered before a step is taken; it stays until its caller hides it. */
export function ConfirmDialog({ visible = false, title = '标题', message = '描述', ...props }: ConfirmDialogProps) {
  const { hiddenMsg, extra, disabled, danger, onConfirm, onCancel, onClose } = props;
  const okText = props.okText ?? '确认';
  const okColor = danger || isDeletion(title + okText) ? 'red' : 'primary';
  const closeByMark = () => onClose?.(false, 'mark');
  const cancel = () => {
    onCancel?.();
    onClose?.(false, true);
  };
  return (
    <Overlay visible={visible} modal onClose={closeByMark} onDismiss={() => onClose?.(false)}>
      <View style={styles.card}>
        <CloseMark onPress={closeByMark} />
        <Txt color="c0" style={styles.title}>
          {title}
        </Txt>
        {!hiddenMsg && (
          <Txt size={12} color="c9" style={styles.message}>
            {message}
          </Txt>
        )}
        {extra}
        <View style={styles.buttons}>
          <Touch onPress={cancel} style={styles.button}>
            <Txt color="c6">{props.cancelText ?? '取消'}</Txt>
          </Touch>
          <Touch onPress={onConfirm} disabled={disabled} style={[styles.button, styles.ok]}>
            <Txt color={disabled ? 'cc' : okColor}>{okText}</Txt>
          </Touch>
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, borderRadius: radii.sheet, backgroundColor: colors.cf, paddingTop: 24, overflow: 'hidden' },
  title: { textAlign: 'center', paddingHorizontal: 36, lineHeight: 20 },
  message: { marginTop: 12, paddingHorizontal: 24, textAlign: 'center', lineHeight: 20 },
  buttons: { flexDirection: 'row', marginTop: 20, borderTopWidth: 1, borderColor: colors.cf6 },
  button: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  ok: { borderLeftWidth: 1, borderColor: colors.cf6 },
});
