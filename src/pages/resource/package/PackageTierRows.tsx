/*
 * Edits the offers of a scope as a list of cards with three amounts each. The rows belong to the
 * parent: each edit, removal or addition builds a new array and hands it to `onChange`. Removed
 * rows that are stored stay in the array but aren't drawn, so positions always refer to the full
 * `rows`, not to what is on screen.
 */
import Plus from 'lucide-react-native/icons/plus';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { AmountRow } from '../AmountRow';
import { DiscountTag } from './DiscountTag';
import { newRow, type PackageRow, typedDiscount } from './packageChanges';

interface PackageTierRowsProps {
  rows: readonly PackageRow[];
  /**
   * Only the ids matter: they tell which rows exist beyond this form and so have to be marked
   * rather than dropped.
   */
  stored?: readonly Pick<PackageRow, 'id'>[];
  /** The first offer can't be removed. */
  needsFirst: boolean;
  onChange(rows: PackageRow[]): void;
}

/**
 * Counts only rows that aren't marked as deleted. With three stored offers and one of them
 * removed, two are left, so another can be added and `rows` grows to four.
 */
const most = 3;

/**
 * `as const` keeps the keys as literal types, so that `row[key]` is known to be a field of the
 * row.
 */
const amounts = [
  { key: 'resourceNum', label: '资源数量' },
  { key: 'price', label: '现价' },
  { key: 'originPrice', label: '原价' },
] as const;

/** The offers of a scope. One that is stored stays in `rows`, marked as deleted, until all are saved. */
export function PackageTierRows({ rows, stored = [], needsFirst, onChange }: PackageTierRowsProps) {
  // Copies the changed row and leaves the others as they are; nothing in `rows` is altered in
  // place.
  const edit = (at: number, change: Partial<PackageRow>) =>
    onChange(rows.map((row, i) => (i === at ? { ...row, ...change } : row)));
  const remove = (at: number) => {
    // A row that was added here and never saved can simply leave the array. A stored one has to
    // stay with its flag, or the save would have nothing that tells of the deletion.
    if (stored.some(({ id }) => id === rows[at]?.id)) edit(at, { deleteFlag: true });
    else onChange(rows.filter((_, i) => i !== at));
  };

  return (
    <>
      {rows.map((row, at) => {
        // Skipped here and not filtered out before, so that `at` stays right for `edit` and
        // `remove`. The titles follow it too: with the first of two rows deleted, the other is
        // still number 2.
        if (row.deleteFlag) return null;
        // The needed row gets a red star in place of its delete button. It can't be removed, so it
        // keeps position 0.
        const isNeeded = needsFirst && at === 0;
        return (
          <Card key={row.id} apart style={styles.card}>
            <View style={styles.title}>
              <Txt bold>
                {isNeeded && <Txt color="red">*</Txt>}
                资源包{at + 1}
              </Txt>
              {!isNeeded && (
                <Touch hitSlop={10} accessibilityLabel={`删除资源包${at + 1}`} onPress={() => remove(at)}>
                  <Trash2 size={16} color={colors.c9} />
                </Touch>
              )}
            </View>
            {amounts.map(({ key, label }) => (
              <AmountRow
                key={key}
                label={label}
                value={String(row[key])}
                onChange={(typed) => edit(at, { [key]: typed })}
              />
            ))}
            <DiscountTag discount={typedDiscount(row)} style={styles.discount} />
          </Card>
        );
      })}
      {!rows.length && <Empty />}
      {rows.filter(({ deleteFlag }) => !deleteFlag).length < most && (
        <Touch style={styles.add} onPress={() => onChange([...rows, newRow()])}>
          <Plus size={16} color={colors.primary} />
          <Txt color="primary">追加</Txt>
        </Touch>
      )}
    </>
  );
}

/**
 * The card has no padding of its own, so the line under the title runs from edge to edge; the
 * title and the discount tag bring their own spacing.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  discount: { margin: 12 },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 44,
    marginHorizontal: spacings.page,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: radii.card,
  },
});
