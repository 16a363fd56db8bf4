import dayjs from 'dayjs';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fourProhibitions } from '@/components/record/fourProhibitions';
import { PillButton } from '@/components/ui/button/PillButton';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';

const today = () => dayjs().format('YYYY-MM-DD');

/** Whether the agent has accepted today how visitors are treated. */
export const useAcceptedToday = () => useAppInfo(({ __FIP__ }) => __FIP__ === today());

interface FourProhibitionsDialogProps {
  /** Kind of the lead: only visitors (`resource`) are protected this way. */
  type: string;
  /** Called when the agent refuses. */
  goBack(): void;
  /** Shown once the agent has accepted. */
  children: ReactNode;
}

/** Shows a visitor only to agents who have accepted today how visitors are treated, and asks the others. */
export function FourProhibitionsDialog({ type, goBack, children }: FourProhibitionsDialogProps) {
  const acceptedToday = useAcceptedToday();
  // Read only once: at midnight an open page isn't covered again.
  const [accepted, setAccepted] = useState(type !== 'resource' || acceptedToday);
  const accept = () => {
    setAccepted(true);
    store.dispatch(updateInfo({ __FIP__: today() }));
  };
  return (
    <>
      {accepted && children}
      <Overlay visible={!accepted} modal onClose={goBack}>
        <View style={styles.card}>
          <CloseMark onPress={goBack} />
          <Txt size={16} bold style={styles.centred}>
            四不准原则弹窗
          </Txt>
          <Txt size={12} color="c9" style={styles.centred}>
            响应国家政策法规，同时为了更好的提供服务，请了解并同意四不准原则。
          </Txt>
          {fourProhibitions.map((rule) => (
            <View key={rule} style={styles.rule}>
              <CircleCheck size={16} color={colors.primary} />
              <Txt style={styles.text}>{rule}</Txt>
            </View>
          ))}
          <PillButton label="确定" onPress={accept} />
          <Touch onPress={goBack} hitSlop={8}>
            <Txt color="c9" style={styles.centred}>
              拒绝
            </Txt>
          </Touch>
        </View>
      </Overlay>
    </>
  );
}

const styles = StyleSheet.create({
  card: { width: 300, gap: 14, padding: 24, borderRadius: radii.sheet, backgroundColor: colors.cf },
  centred: { textAlign: 'center', lineHeight: 18 },
  rule: { flexDirection: 'row', gap: 8 },
  text: { flex: 1, lineHeight: 18 },
});
