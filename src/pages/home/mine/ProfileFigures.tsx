/*
 * Shows two figures without values and the referral code, whose tap does one of two things. With a
 * code it copies the code; without one it asks the backend to generate it.
 */
import Copy from 'lucide-react-native/icons/copy';
import SquarePlus from 'lucide-react-native/icons/square-plus';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import { useWrite } from '@/store/useWrite';

/** The user's referral code, beside figures that the backend doesn't count yet. */
export function ProfileFigures({ referralCode }: { referralCode?: string }) {
  // While writing, the touch is disabled, so a second tap can't ask for another code.
  const { write, writing } = useWrite();
  const takeCode = () => {
    // Returns here, since there is nothing to copy yet. The new code isn't kept in this component:
    // it shows once the parent passes it in referralCode.
    if (!referralCode) return write({ fetchName: 'generateRecommendCode', success: () => Toast.show('生成成功') });
    copyText(referralCode);
    Toast.show('已复制至剪切板');
  };
  // Follows the same test as takeCode, so the icon shows which action a tap takes.
  const Mark = referralCode ? Copy : SquarePlus;
  return (
    <View style={styles.row}>
      <Figure label="楼盘" />
      <Figure label="私客" />
      <Touch style={styles.figure} disabled={writing} onPress={takeCode}>
        <Txt size={16} bold numberOfLines={1}>
          {referralCode || '——'}
        </Txt>
        <View style={styles.label}>
          <Txt size={12} color="c6">
            推荐码
          </Txt>
          <Mark size={12} color={colors.primary} />
        </View>
      </Touch>
    </View>
  );
}

const Figure = ({ label }: { label: string }) => (
  <View style={styles.figure}>
    <Txt size={16} bold>
      ——
    </Txt>
    <Txt size={12} color="c6">
      {label}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 16 },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
