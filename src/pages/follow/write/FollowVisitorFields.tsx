/*
 * Asks how many visitors came and shows a name and a relation for each. The number decides only
 * how many entries are visible, while `infos` keeps the details by position. Both are parts of one
 * value, so each change copies the other part along.
 */
import { StyleSheet, View } from 'react-native';
import type { VisitorInfo } from '@/api/record/follow/followUp';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { colors, radii } from '@/components/ui/theme';

/**
 * Ids '1' to '10' with names '1个' to '10个'. The list also supplies the visitor rows, so ten is the
 * limit for both.
 */
const counts = Array.from({ length: 10 }, (_, i) => ({ id: String(i + 1), name: `${i + 1}个` }));

/** The fields for who came to the viewing. A smaller number hides visitors, but keeps what was entered about them. */
export function FollowVisitorFields({ value, changeValue }: FieldProps<VisitorInfo>) {
  // `count` is the id of an option, hence text; missing or not a number, it shows no visitors.
  const { count, infos = [] } = value ?? {};
  const changeVisitor = (i: number, changed: { name?: string; related?: string }) => {
    // Fills gaps with empty objects: with one known visitor and i = 2, the length is max(1, 3) = 3
    // and places 0 to 2 all exist. Entries beyond the chosen number are copied too.
    const places = Array.from({ length: Math.max(infos.length, i + 1) }, (_, place) => infos[place] ?? {});
    places[i] = { ...places[i], ...changed };
    changeValue({ ...value, infos: places });
  };
  return (
    <FieldFrame hiddenHeader>
      <CardSelect
        label="来访人数"
        hiddenCard
        hiddenNone
        options={counts}
        value={count}
        changeValue={(chosen) => changeValue({ ...value, count: chosen })}
      />
      {counts.slice(0, Number(count) || 0).map(({ id }, i) => (
        <View key={id} style={styles.visitor}>
          <CardTextInput
            label="来访人名"
            hiddenCard
            underLine
            value={infos[i]?.name}
            changeValue={(name) => changeVisitor(i, { name })}
          />
          <CardTextInput
            label="关系"
            hiddenCard
            value={infos[i]?.related}
            changeValue={(related) => changeVisitor(i, { related })}
          />
        </View>
      ))}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  visitor: { marginHorizontal: 12, marginBottom: 12, borderRadius: radii.card, backgroundColor: colors.cf9 },
});
