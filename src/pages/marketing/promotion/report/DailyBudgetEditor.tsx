/*
 * Edits the daily budget in a sheet with two radio choices: a limit of the user's own, with an
 * amount, or none. EditorSheet holds the edited Ceiling and passes it to the form and to save,
 * which checks the amount before it writes. In the record, no limit is stored as 0, so opening and
 * saving translate between that and isLimited.
 */
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import { Toast } from '@/api/toast';
import { typedAmount } from '@/api/value/knownAmount';
import { EditorSheet, type EditorWrite } from '@/components/form/editor/EditorSheet';
import { FieldInput } from '@/components/form/FieldInput';
import { checkTextInput } from '@/components/form/text/textChecks';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';

interface DailyBudgetEditorProps {
  visible: boolean;
  /** The present daily budget; 0 or missing for no limit. */
  budget?: Amount;
  onClose(): void;
}

/**
 * save gets this as a Partial: a missing isLimited counts as no limit, a missing amount as empty.
 */
interface Ceiling {
  isLimited: boolean;
  amount: string;
}

/** Limits what the firm's promotion may cost a day, or lifts the limit. */
export function DailyBudgetEditor({ budget, ...sheet }: DailyBudgetEditorProps) {
  // Number(undefined) is NaN, and NaN > 0 is false, so a missing budget opens on 不限定 just as 0
  // does. This is the state at opening; the isLimited inside save and the form shadows it with the
  // edited one.
  const isLimited = Number(budget) > 0;
  const save = ({ isLimited, amount = '' }: Partial<Ceiling>, write: EditorWrite) => {
    // Comes before the check for whole numbers, so that an empty field gets its own message. Both
    // checks return before write is called, and both are skipped without a limit, when a leftover
    // amount doesn't matter.
    if (isLimited && !amount) return Toast.show('请输入预算');
    if (isLimited && checkTextInput({ isInt: true }, amount)) return Toast.show('请输入合法的预算');
    // The 0 for no limit is what the comparison above reads back as unlimited.
    write({
      fetchName: 'setMarketingBudget',
      params: { baiduBudget: isLimited ? amount : 0 },
      // The card behind the sheet shows the new budget.
      success() {},
    });
  };
  return (
    <EditorSheet<Ceiling>
      {...sheet}
      title="每日最高预算设置"
      about="company"
      opened={{ isLimited, amount: typedAmount(budget) }}
      save={save}
    >
      {({ isLimited, amount }, change) => (
        <>
          <View style={styles.row}>
            <Choice label="自定义" isOn={Boolean(isLimited)} onPress={() => change({ isLimited: true })} />
            {isLimited && (
              <View style={styles.amount}>
                <Txt>￥</Txt>
                <FieldInput
                  accessibilityLabel="每日最高预算"
                  value={amount}
                  onChangeText={(typed) => change({ amount: typed })}
                  keyboardType="numeric"
                  placeholder="请输入"
                  style={styles.input}
                />
                <Txt>元</Txt>
              </View>
            )}
          </View>
          <View style={styles.row}>
            <Choice label="不限定" isOn={!isLimited} onPress={() => change({ isLimited: false })} />
          </View>
        </>
      )}
    </EditorSheet>
  );
}

/**
 * The choice that is on is disabled, so a second tap can't clear it; picking the other one is the
 * way to change.
 */
const Choice = ({ label, isOn, onPress }: { label: string; isOn: boolean; onPress(): void }) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: isOn }}
    disabled={isOn}
    style={styles.choice}
    onPress={onPress}
  >
    <SelectMark isActive={isOn} />
    <Txt>{label}</Txt>
  </Touch>
);

/**
 * The fixed row height of 60 exceeds the input's 40, so the form doesn't jump when the amount
 * appears or goes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 60, paddingHorizontal: spacings.page },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: '100%' },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  input: { width: 102, height: 40, borderRadius: 6, textAlign: 'center', backgroundColor: colors.cf6 },
});
