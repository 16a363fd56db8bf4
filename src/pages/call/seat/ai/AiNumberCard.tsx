/*
 * Shows one AI number with a summary of who has it, which depends on the viewer: the platform sees
 * counts of firms and seats, a firm sees its seats as a row of avatars. The one action,
 * distributing, is left to the parent, which knows the number.
 */
import { StyleSheet, View } from 'react-native';
import type { AiNumber } from '@/api/record/call/aiNumber';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CardActionButtons } from '../part/CardActionButtons';
import { ChoiceCard, type ChoiceCardProps } from '../part/ChoiceCard';
import { AiNumberHead } from './AiNumberHead';

interface AiNumberCardProps extends Pick<ChoiceCardProps, 'selectMode' | 'isActive' | 'onPress'> {
  number: AiNumber;
  distribute(): void;
}

export function AiNumberCard({ number, distribute, ...card }: AiNumberCardProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  // Turns a count that is missing or not numeric into 0: Number(undefined) is NaN, which falls
  // back to 0, while '3' becomes 3.
  const companies = Number(number.companyCount) || 0;
  const seats = Number(number.seatCount) || 0;
  // The tag follows the viewer's own count. With 0 firms and 2 seats the platform sees the number
  // as not set, a firm as set. The avatars need just a length: 5 seats give an array of five
  // entries, of which the stack is told to show at most 3.
  return (
    <ChoiceCard {...card} actions={<CardActionButtons btns={['distribute']} handleAction={distribute} />}>
      <AiNumberHead number={number} isSet={Boolean(isPlatform ? companies : seats)} />
      {isPlatform && companies > 0 && (
        <View style={styles.counts}>
          <Txt size={12} color="c6" style={styles.count}>
            分配公司：{companies}
          </Txt>
          <Txt size={12} color="c6" style={styles.count}>
            分配人员：{seats}
          </Txt>
        </View>
      )}
      {!isPlatform && seats > 0 && (
        <View style={styles.seats}>
          <AvatarStack photos={Array.from({ length: seats }, () => '')} maxLength={3} showOmit />
          <Txt size={12} color="c6">
            共分配了{seats}坐席
          </Txt>
        </View>
      )}
    </ChoiceCard>
  );
}

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', borderWidth: 1, borderColor: colors.ce, borderRadius: 8 },
  count: { flex: 1, lineHeight: 34, textAlign: 'center' },
  seats: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
