/*
 * Shows a dialog with a list of companies and reports the one confirmed. The owner opens it
 * through the ref by calling pick, which loads the list, marks the first entry and shows the
 * dialog. From there the user changes the mark and then confirms or cancels; only confirming calls
 * handleSelected.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

export interface CompanyChoice {
  companyId: string;
  name: string;
}

/**
 * The sole way to open the dialog, as visibility is not a prop.
 */
export interface CompanyPickerHandle {
  pick(companies: CompanyChoice[]): void;
}

interface CompanyPickerProps {
  ref: Ref<CompanyPickerHandle>;
  handleSelected(companyId: string): void;
}

/** Asks which company to enter when an account exists in several. */
export function CompanyPicker({ ref, handleSelected }: CompanyPickerProps) {
  const [visible, setVisible] = useState(false);
  const [companies, setCompanies] = useState<CompanyChoice[]>([]);
  const [selected, setSelected] = useState('');

  // Each call replaces the list and the mark of the call before, so nothing chosen earlier carries
  // over. The optional access keeps an empty list from throwing.
  useImperativeHandle(ref, () => ({
    pick(choices) {
      setCompanies(choices);
      setSelected(choices[0]?.companyId ?? '');
      setVisible(true);
    },
  }));
  // Closes without telling the owner, so code waiting for a choice gets no call.
  const cancel = () => {
    setSelected('');
    setVisible(false);
  };
  // Hides the dialog before handing over the id, so it is already closing while the owner carries
  // on with the sign-in.
  const confirm = () => {
    setVisible(false);
    handleSelected(selected);
  };

  // Touching a row only moves the mark. Confirming is a separate press, disabled while nothing is
  // selected.
  return (
    <Overlay visible={visible} modal>
      <View style={styles.card}>
        <Txt size={16} bold style={styles.title}>
          选择登录公司
        </Txt>
        <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
          {companies.map(({ companyId, name }) => {
            // Compared by id rather than by name, so two companies of the same name remain
            // distinct.
            const active = companyId === selected;
            return (
              <Touch
                key={companyId}
                accessibilityRole="radio"
                accessibilityState={{ checked: active }}
                style={[styles.row, active && styles.active]}
                onPress={() => setSelected(companyId)}
              >
                <Txt color={active ? 'primary' : 'c6'}>{name}</Txt>
              </Touch>
            );
          })}
        </ScrollView>
        <View style={styles.buttons}>
          <Button label="取消" kind="light" size="large" style={styles.button} onPress={cancel} />
          <Button label="确认登录" size="large" style={styles.button} disabled={!selected} onPress={confirm} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * A row of 44 and a gap of 10 make 54, so five rows take 270 of the 298 and the sixth shows its
 * upper 28. Changing the row height or the gap means working out maxHeight again.
 */
const styles = StyleSheet.create({
  card: { width: 300, borderRadius: radii.sheet, padding: 20, backgroundColor: colors.cf },
  title: { textAlign: 'center' },
  // This height cuts a row in two, which shows that there are more.
  list: { flexGrow: 0, maxHeight: 298, marginVertical: 20 },
  rows: { gap: 10 },
  row: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: colors.cf6,
    borderRadius: radii.card,
    backgroundColor: colors.cf9,
  },
  active: { borderColor: colors.bg1, backgroundColor: colors.bg3 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
