/*
 * Draws one row of small chips for a viewing: its trade type, its look status and its approval
 * status. The trade labels are exported because the filter bar in takeLookFilters builds its
 * options from the same table.
 */
import { StyleSheet, View } from 'react-native';
import { type TakeLookRecord, tradeTypes } from '@/api/record/viewing/takeLook';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';

/**
 * A type added here turns up both as a chip and as a filter option.
 */
export const trades: Record<string, string> = {
  [tradeTypes.buy]: '求购',
  [tradeTypes.rent]: '求租',
  [tradeTypes.either]: '租购',
};

/** What a viewing is for, and how far it and its approval have come. */
export function ViewingTags({ info }: { info: TakeLookRecord }) {
  // A type outside `trades` gives undefined, which drops the chip, whereas a missing look status
  // is shown as a dash.
  const trade = trades[info.tradeType ?? ''];
  return (
    <View style={styles.row}>
      {trade && (
        <TagChip size={10} color="#F88325" bgColor="#FFEFE5">
          {trade}
        </TagChip>
      )}
      <TagChip size={10} color={colors.primary} bgColor={colors.bg3}>
        {info.lookStatusName || '—'}
      </TagChip>
      {info.approvalStatusName && (
        <TagChip size={10} color="#C775CE" bgColor="#F6F1FA">
          {info.approvalStatusName}
        </TagChip>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 6 } });
