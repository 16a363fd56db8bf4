/*
 * Shows a gradient button that asks for confirmation before it does anything. A touch runs ask,
 * which waits for the answer to the dialog from useConfirm and calls notYet only if it is a yes.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Crown from 'lucide-react-native/icons/crown';
import { StyleSheet } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { radii } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';

/**
 * Shared by the icon and the label, so that both keep the same colour on the light gradient.
 */
const brown = '#8A5A2B';

/** Announces that a customer will one day be kept for a single agent; the backend can't do that yet. */
export function ExclusiveCustomerButton() {
  const confirm = useConfirm();
  const ask = async () => {
    // A refusal ends here without a message.
    if (await confirm({ title: '设为专享客户', message: '确认将该客户设为您的专享客户？' })) notYet();
  };
  return (
    <Touch onPress={ask}>
      <LinearGradient
        colors={['#F8E4D0', '#FAF0E1', '#F0D1B6']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.button}
      >
        <Crown size={16} color={brown} />
        <Txt style={{ color: brown }}>设为专享客户</Txt>
      </LinearGradient>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 34,
    borderRadius: radii.card,
  },
});
