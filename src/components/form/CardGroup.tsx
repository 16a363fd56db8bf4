/*
 * Draws a group of form rows on one card, with an optional header and a strip for locking at the
 * left edge. The values stay with the form: fields and strip read them from `form`, and the strip
 * writes back through `form.change`. The group itself only gathers the checks of its fields and
 * offers them through its ref as a single `validate`.
 */
import Lock from 'lucide-react-native/icons/lock';
import LockOpen from 'lucide-react-native/icons/lock-open';
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import { FormField, type FormState } from './FormField';
import type { AnyFieldRow, GroupRow } from './schema';
import { useFieldChecks } from './useFieldChecks';

interface CardGroupProps {
  /**
   * A list, where a single field answers with one text: several fields of the group can be wrong
   * at once.
   */
  ref?: Ref<{ validate(): string[] }>;
  info: GroupRow<AnyFieldRow, object>;
  form: FormState;
  /** At the top, above the fields. */
  slot?: ReactNode;
}

/** Fields on one card. */
export function CardGroup({ ref, info, form, slot }: CardGroupProps) {
  // `lock` only says that there is a strip. Whether it is closed is the form's value under the
  // fixed key `lock`, which all such groups of a form share.
  const { label, required, tips, bordered, hiddenCard, unLimited, lock, items } = info;
  const { register, validate } = useFieldChecks();
  useImperativeHandle(ref, () => ({ validate }));
  // Without `limitedData` no stored value is locked, so these fields stay open even where the rest
  // of the form is restricted.
  const shared = unLimited ? { ...form, limitedData: undefined } : form;
  // A hidden row isn't mounted at all. The others get `hiddenCard`, or each would draw a card
  // within this card.
  return (
    <Card style={[styles.card, bordered && styles.bordered, lock && styles.locked]}>
      {lock && <LockStrip closed={Boolean(form.values.lock)} change={(closed) => form.change('lock', closed)} />}
      {label && (
        <View style={styles.header}>
          <Txt size={16} bold>
            {required && <Txt color="red">*</Txt>}
            {label}
          </Txt>
          {tips && <Tip message={tips} />}
        </View>
      )}
      <View style={label && !hiddenCard && [styles.bordered, styles.box]}>
        {slot}
        {items.map((item) =>
          item.hidden?.(form.values) ? null : (
            <FormField key={item.key} info={{ ...item, hiddenCard: true }} form={shared} register={register} />
          ),
        )}
      </View>
    </Card>
  );
}

/** Along the left edge. What the lock means is up to the screen. */
const LockStrip = ({ closed, change }: { closed: boolean; change(closed: boolean): void }) => (
  <Touch
    style={[styles.strip, !closed && styles.open]}
    accessibilityRole="switch"
    accessibilityLabel="锁定"
    accessibilityState={{ checked: closed }}
    onPress={() => change(!closed)}
  >
    {closed ? <Lock size={14} color={colors.c9} /> : <LockOpen size={14} color={colors.warning} />}
  </Touch>
);

/**
 * The strip lies over the card and takes up no room, so the card's left padding must be just as
 * wide, or the fields would slide under it.
 */
const stripWidth = 26;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: 0,
    overflow: 'hidden',
  },
  bordered: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card },
  locked: { paddingLeft: stripWidth },
  header: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12, paddingVertical: 12 },
  box: { marginHorizontal: 12, marginBottom: 12 },
  strip: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    width: stripWidth,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.cf6,
  },
  open: { backgroundColor: colors.warningBg },
});
