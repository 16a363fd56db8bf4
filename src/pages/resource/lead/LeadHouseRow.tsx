/*
 * Draws the kind and name of a house on a tinted block, with a line of its details beside it. Both
 * parts are read from the lead, the kind being derived from the house number, unless the card
 * passes its own `kind` or `name`.
 */
import { StyleSheet, View } from 'react-native';
import { houseKindNames, houseKindOf } from '@/api/record/house/houseKind';
import type { LeadDetail } from '@/api/record/resource/lead';
import { Txt } from '@/components/ui/Txt';
import { useTextScale } from '@/components/ui/textScale';
import { colors } from '@/components/ui/theme';
import { leadHouseLine, unbroken } from './leadTexts';

interface LeadHouseRowProps {
  lead: LeadDetail;
  /** Shown in place of the house's own name. */
  name?: string;
  /** Shown in place of the kind of house. */
  kind?: string;
}

/** The house that a lead is about, from edge to edge of its card; nothing without one. */
export function LeadHouseRow({ lead, name, kind }: LeadHouseRowProps) {
  const { houseNo, houseNoInfo, areaCodeName, businessCodeName } = lead;
  // Five characters of size 12 are 60 wide, which grows with the text scale. The hook has to run
  // before the early return, since React needs the same hooks in the same order on each render.
  const fiveCharacters = 60 * useTextScale();
  if (!houseNo) return null;
  // A number of no known kind reads "未知". An empty `kind` would still be shown because of `??`,
  // while an empty `name` falls through to the house's own.
  const known = houseKindOf(houseNo);
  return (
    <View style={styles.row}>
      <View style={styles.house}>
        <Txt size={12} color="primary">
          {kind ?? (known ? houseKindNames[known] : '未知')}
        </Txt>
        <View style={styles.divider} />
        <Txt size={12} color="primary" numberOfLines={2} style={{ maxWidth: fiveCharacters }}>
          {name || houseNoInfo?.residentialQuartersName || houseNoInfo?.name || '—'}
        </Txt>
      </View>
      <Txt size={10} color="c9" numberOfLines={2} style={styles.line}>
        {unbroken(leadHouseLine({ ...houseNoInfo, areaCodeName, businessCodeName }))}
      </Txt>
    </View>
  );
}

/**
 * The margin of -10 cancels the padding of the card's body, so that the row begins at the card's
 * edge; the `paddingLeft` of 10 brings the text back in line with the rest.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginLeft: -10,
    paddingRight: 8,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: colors.bg4,
    borderTopRightRadius: 6,
    borderBottomRightRadius: 6,
    overflow: 'hidden',
  },
  house: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 10,
    paddingRight: 8,
    paddingVertical: 5,
    backgroundColor: colors.bg3,
  },
  divider: { width: 1, height: 10, backgroundColor: colors.bg2 },
  line: { flex: 1 },
});
