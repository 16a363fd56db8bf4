/*
 * Wraps the house behind a lead in a titled card, or draws nothing if the lead names neither a
 * house nor a community. For an appointment it also tells which company the lead was issued to,
 * when `companyName` is set.
 */
import { StyleSheet, View } from 'react-native';
import { SectionCard } from '@/components/ui/SectionCard';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import type { LeadInfo } from '../leadInfo';
import { HouseBrief } from './HouseBrief';

/** The house that a lead came from. */
export function HouseInfoSection({ type, lead }: { type: string; lead: LeadInfo }) {
  const { houseNoInfo, residentialQuarterNoInfo, companyName } = lead;
  // The house itself goes before its community. The `houseNo` passed on below follows the same
  // choice, or the row could show one thing and open another.
  const house = houseNoInfo ?? residentialQuarterNoInfo;
  // The area names are set after the spread of `house`, so the lead's own names win and the
  // community's fill the gaps.
  if (!house) return null;
  return (
    <SectionCard title="房源信息">
      <View style={styles.house}>
        <HouseBrief
          houseNo={houseNoInfo ? lead.houseNo : lead.residentialQuarterNo}
          house={{
            ...house,
            areaCodeName: lead.areaCodeName || residentialQuarterNoInfo?.areaName,
            businessCodeName: lead.businessCodeName || residentialQuarterNoInfo?.businessName,
          }}
        />
        {type !== 'resource' && <View style={styles.line} />}
        {type === 'subscribe' && companyName && (
          <Txt size={12} color="c9">
            下发至：{companyName}
          </Txt>
        )}
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  house: { gap: 10, padding: 10 },
  line: { height: 1, backgroundColor: colors.cf6 },
});
