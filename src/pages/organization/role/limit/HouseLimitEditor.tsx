/*
 * Edits a list of houses that an action is limited to or barred from; the config type changes just
 * the label of the switch. A button per kind opens the matching picker, whose rows are reduced to
 * id and name and merged into the one list in value. The list mixes the kinds, so each chip gets a
 * badge worked out from the start of its id.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { limitTypes, type NamedId } from '@/api/record/organization/dataScope';
import { CommunityPickerModal } from '@/components/record/community/CommunityPickerModal';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { SecondHousePickerModal } from '@/components/record/secondHouse/SecondHousePickerModal';
import { Button } from '@/components/ui/button/Button';
import { Badge } from '@/components/ui/tag/Badge';
import { colors } from '@/components/ui/theme';
import { SwitchLine } from '../SwitchLine';
import { Chips } from './Chips';
import type { LimitEditorProps } from './LimitEditorProps';

/**
 * The keys serve as picker names and as possible limit fields, the values as labels.
 */
const kinds = { community: '小区', newHouse: '新房', secondHouse: '二手房' } as const;
type Kind = keyof typeof kinds;

/**
 * Narrows the field to Kind, so that it can be offered as the single button.
 */
const isKind = (field: string): field is Kind => field in kinds;

/** Limits an action to some houses, or excludes some. */
export function HouseLimitEditor({ field, config, data, changeData }: LimitEditorProps<3 | 9>) {
  const houses = data?.value ?? [];
  // Holds the kind whose picker is open, so at most one is visible at a time.
  const [picking, setPicking] = useState<Kind>();
  // The field 'newHouse' offers new houses alone; a field that names no kind offers all three.
  const offered = isKind(field) ? [field] : (Object.keys(kinds) as Kind[]);

  const add = (picked: NamedId[]) => {
    // Houses already in the list are skipped: with A stored, picking A and B adds just B.
    const fresh = picked.filter(({ id }) => !houses.some((house) => house.id === id));
    changeData({ value: [...houses, ...fresh] });
  };
  // Builds the props that the three pickers share, so that they differ in their rows and in
  // onConfirm.
  const picker = (kind: Kind) => ({
    visible: picking === kind,
    title: `选择${kinds[kind]}`,
    selectMode: 'multiple' as const,
    onClose: () => setPicking(undefined),
  });

  // Turning the switch either way empties the list, so switching off and on again starts without
  // houses.
  return (
    <>
      <SwitchLine
        label={`房源${config.type === limitTypes.house ? '限制' : '排除'}`}
        value={Boolean(data?.limit)}
        onChange={(limit) => changeData({ limit, value: [] })}
      />
      {data?.limit && (
        <>
          <View style={styles.kinds}>
            {offered.map((kind) => (
              <Button
                key={kind}
                square
                kind="light"
                size="small"
                icon={<Plus size={14} color={colors.primary} />}
                label={kinds[kind]}
                onPress={() => setPicking(kind)}
              />
            ))}
          </View>
          {houses.length > 0 && <Chips chosen={houses} badge={badgeOf} onChange={(value) => changeData({ value })} />}
        </>
      )}
      <CommunityPickerModal
        {...picker('community')}
        onConfirm={(rows) =>
          add(rows.map(({ residentialQuarterNo: id, residentialQuartersName: name }) => ({ id, name })))
        }
      />
      <NewHousePickerModal
        {...picker('newHouse')}
        onConfirm={(rows) => add(rows.map(({ newHouseNo: id, residentialQuartersName: name }) => ({ id, name })))}
      />
      <SecondHousePickerModal
        {...picker('secondHouse')}
        onConfirm={(rows) => add(rows.map(({ secondHouseNo: id, residentialQuartersName: name }) => ({ id, name })))}
      />
    </>
  );
}

/**
 * Also the fallback for ids with any prefix that badges lacks.
 */
const newHouse = { color: colors.primary, label: '新房', sign: '新' };
const badges = {
  RD: { color: colors.success, label: '小区', sign: '区' },
  SH: { color: colors.warning, label: '二手房', sign: '二' },
};

function badgeOf(id: string) {
  // An id starting with 'RD' gets '区' and one starting with 'SH' gets '二'. The sign is split off
  // because it is the badge's content, while color and label are props.
  const { sign, ...look } = badges[id.slice(0, 2) as keyof typeof badges] ?? newHouse;
  return <Badge {...look}>{sign}</Badge>;
}

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', gap: 10, paddingVertical: 6 },
});
