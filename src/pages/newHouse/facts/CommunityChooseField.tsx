/*
 * A form field whose value is a whole community record. The row and the card of the chosen
 * community both open the same picker, and confirming there hands the choice to the form through
 * `changeValue`. The field itself remembers just whether the picker is open; the choice lives in
 * the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CommunityRecord } from '@/api/record/community/community';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import type { FieldProps } from '@/components/form/FieldProps';
import { CommunityPickerModal } from '@/components/record/community/CommunityPickerModal';
import { HouseCover } from '@/components/record/house/HouseCover';
import { aliasLine } from '@/components/record/house/houseFacts';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';

/** The community of a new project: one that has none yet. */
export function CommunityChooseField({ value, changeValue, ...look }: FieldProps<CommunityRecord>) {
  // Confirming takes the first community of the picked list. An empty list leaves the former value
  // as it was. The record is spread into a new object, so the form holds a shallow copy, not the
  // picker's own object.
  const [picking, setPicking] = useState(false);
  const pick = () => setPicking(true);
  return (
    <>
      <ChoiceRow {...look} text={value ? '' : undefined} onPress={pick}>
        {value && <ChosenCommunity community={value} onPress={pick} />}
      </ChoiceRow>
      <CommunityPickerModal
        visible={picking}
        title="选择小区"
        extraParams={{ newHouseFlag: 0 }}
        onClose={() => setPicking(false)}
        onConfirm={([community]) => community && changeValue({ ...community })}
      />
    </>
  );
}

function ChosenCommunity({ community, onPress }: { community: CommunityRecord; onPress(): void }) {
  // Tags arrive as one text joined by '、': "A、B" becomes two tags. A missing or empty text becomes
  // the single tag '暂无标签', since splitting an empty string would give one blank tag.
  const { homePage, residentialQuartersName, alias, customerTagName } = community;
  return (
    <Touch style={styles.community} onPress={onPress}>
      <HouseCover url={homePage} />
      <View style={styles.texts}>
        <Txt size={16} bold numberOfLines={2}>
          {residentialQuartersName || '—'}
        </Txt>
        <Txt size={12} color="c9" numberOfLines={1}>
          {aliasLine(alias)}
        </Txt>
        <TagList tint tags={customerTagName ? customerTagName.split('、') : ['暂无标签']} />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  community: { flexDirection: 'row', gap: 10, padding: 12, paddingTop: 0 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 6 },
});
