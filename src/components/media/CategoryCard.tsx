/*
 * A card with a title, groups of category buttons that scroll between the title and the foot, and
 * two buttons to cancel or confirm. It keeps no state: a press hands the category to `setActive`,
 * and the caller's `activeKey` decides which button is filled. Choosing doesn't confirm; that
 * takes a press on the lower button.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Grid } from '@/components/ui/Grid';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

interface Category {
  /**
   * Compared with `activeKey` across the groups, so a key that stands in two groups would be
   * filled in both.
   */
  key: string;
  label: string;
}

interface CategoryCardProps<Choice extends Category> {
  title: string;
  /** Under the title. */
  hint?: string;
  /**
   * The group's label is its React key and has to differ from those of the other groups.
   */
  groups: readonly { label: string; categories: readonly Choice[] }[];
  activeKey?: string;
  /**
   * Receives the whole category, while `activeKey` takes its key alone.
   */
  setActive(category: Choice): void;
  /** The choice is being carried out. */
  busy?: boolean;
  /**
   * Called by the close mark and by the cancel button; `busy` is passed to neither.
   */
  onClose(): void;
  onConfirm(): void;
}

/** Stands in an `Overlay` and asks what a file is, or becomes. */
export const CategoryCard = <Choice extends Category>({
  title,
  hint,
  groups,
  activeKey,
  setActive,
  busy,
  onClose,
  onConfirm,
}: CategoryCardProps<Choice>) => (
  <View style={styles.card}>
    <CloseMark onPress={onClose} />
    <Txt size={16} bold style={styles.middle}>
      {title}
    </Txt>
    {hint && (
      <Txt size={12} color="c9" style={styles.middle}>
        {hint}
      </Txt>
    )}
    <ScrollView style={styles.groups}>
      {groups.map(({ label, categories }) => (
        <Fragment key={label}>
          <Txt bold style={styles.heading}>
            {label}
          </Txt>
          <Grid
            items={categories.map((category) => (
              <Button
                key={category.key}
                label={category.label}
                size="small"
                kind={category.key === activeKey ? 'filled' : 'light'}
                disabled={busy}
                style={styles.chip}
                onPress={() => setActive(category)}
              />
            ))}
          />
        </Fragment>
      ))}
    </ScrollView>
    <View style={styles.buttons}>
      <Button label="取消" kind="light" color={colors.c6} style={styles.button} onPress={onClose} />
      <Button label="确认" busy={busy} style={styles.button} onPress={onConfirm} />
    </View>
  </View>
);

/**
 * The groups don't grow beyond their content, so a short list leaves the card low, while
 * `maxHeight` limits a long one.
 */
const styles = StyleSheet.create({
  card: { width: 300, maxHeight: '90%', padding: 16, borderRadius: radii.sheet, backgroundColor: colors.cf },
  middle: { textAlign: 'center', marginBottom: 6 },
  groups: { flexGrow: 0 },
  heading: { marginTop: 6, marginBottom: 10 },
  chip: { paddingHorizontal: 0 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 6 },
  button: { flex: 1, paddingHorizontal: 0 },
});
