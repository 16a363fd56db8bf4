/*
 * Shows the collected numbers in two columns, with ways to remove one, clear all or add more
 * through a sheet. The list belongs to the parent and is replaced as a whole with each change.
 * Numbers are told apart by their masked text alone, which is why added ones are merged without
 * duplicates before they go up.
 */
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { AddIssuePhoneSheet } from './AddIssuePhoneSheet';

interface IssuePhoneListProps {
  /** Phone numbers with four stars in the middle. */
  phones: readonly string[];
  /**
   * Gets the whole new list, also after removing a single number; clearing passes an empty one.
   */
  onChange(phones: readonly string[]): void;
}

/** The phone numbers of the leads that the company will get. */
export function IssuePhoneList({ phones, onChange }: IssuePhoneListProps) {
  // The sheet stays mounted and is only shown or hidden by this flag.
  const [adding, setAdding] = useState(false);
  // The masked number is both the key of its cell and what removal compares with, so each may
  // occur only once in the list. The count and the grid are left out while there are no numbers.
  return (
    <Card apart style={styles.card}>
      <View style={styles.line}>
        <Txt size={16} bold>
          下发号码
        </Txt>
        <Touch hitSlop={10} accessibilityLabel="新增下发号码" onPress={() => setAdding(true)}>
          <Plus size={20} color={colors.primary} />
        </Touch>
      </View>
      {phones.length > 0 && (
        <>
          <View style={[styles.line, styles.count]}>
            <Txt size={12} color="c6">
              已添加{phones.length}个号码
            </Txt>
            <Touch hitSlop={10} onPress={() => onChange([])}>
              <Txt size={12} color="primary">
                清空
              </Txt>
            </Touch>
          </View>
          <Grid
            columns={2}
            items={phones.map((phone) => (
              <View key={phone} style={[styles.line, styles.phone]}>
                <Txt>{phone}</Txt>
                <Touch
                  hitSlop={10}
                  accessibilityLabel={`移除${phone}`}
                  onPress={() => onChange(phones.filter((one) => one !== phone))}
                >
                  <X size={14} color={colors.c9} />
                </Touch>
              </View>
            ))}
          />
        </>
      )}
      <AddIssuePhoneSheet
        visible={adding}
        onClose={() => setAdding(false)}
        onAdd={(added) => {
          // The sheet has no closing of its own after adding, so it is hidden here.
          setAdding(false);
          // The set keeps the order of first appearance: adding 138****5678 and 139****1111 to a
          // list that holds 138****5678 already gives two numbers, the old one first. Two numbers
          // that differ only in the covered digits count as one.
          onChange([...new Set([...phones, ...added])]);
        }}
      />
    </Card>
  );
}

/**
 * The same line style serves the title, the count and the single numbers; the latter two add their
 * own padding and background.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  count: { padding: 8, borderRadius: 6, backgroundColor: colors.cf6 },
  phone: { height: 36, paddingHorizontal: 10, borderRadius: radii.card, backgroundColor: colors.bg3 },
});
