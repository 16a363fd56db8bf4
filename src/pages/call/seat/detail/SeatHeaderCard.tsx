/*
 * Heads the seat page with the seat's number and a tag that tells whether a firm has it. Below
 * that the view splits by isPlatform: the platform gets a box with the call centre's details,
 * others get the seat's counters inside this card.
 */
import Headset from 'lucide-react-native/icons/headset';
import { StyleSheet, View } from 'react-native';
import type { SeatDetail } from '@/api/record/call/seat';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { StateTag } from '../part/StateTag';
import { SeatResourceCounters } from './SeatResourceCounters';

/** The number of a seat; the platform also sees by what name the call centre knows it. */
export function SeatHeaderCard({ info }: { info: SeatDetail }) {
  // SeatDetail draws the same counters as a separate block for the platform, so changing the
  // branch in one place alone would show them twice or not at all.
  const isPlatform = useAppInfo((one) => one.isPlatform);
  return (
    <Card style={styles.card}>
      <View style={styles.line}>
        <Headset size={16} color={colors.primary} />
        <Txt size={16} bold style={styles.half}>
          Tesmora坐席：{info.seatNo || '—'}
        </Txt>
        <StateTag isSet={Boolean(info.distributeCompanyId)} />
      </View>
      {isPlatform ? (
        <View style={styles.box}>
          <Txt color="c6">阿里坐席号：{info.aliNo || '—'}</Txt>
          <View style={styles.line}>
            <Txt color="c6" style={styles.half}>
              登录名称：—
            </Txt>
            <Txt color="c6" style={styles.half}>
              用户名称：—
            </Txt>
          </View>
        </View>
      ) : (
        <SeatResourceCounters info={info} bordered />
      )}
    </Card>
  );
}

/**
 * In the heading, half lets the title take the free width and push the tag to the end; in the box,
 * two halves share the row equally.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  half: { flex: 1 },
  box: { gap: 8, padding: 10, borderRadius: 8, backgroundColor: colors.cf6 },
});
