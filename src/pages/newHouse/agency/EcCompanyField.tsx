/*
 * Offers two form fields for the company of an agency. EcCompanyField shows the chosen name and
 * opens the search popup, whose choice it reports to the form; KeptCompany shows the name in a
 * disabled frame and has no way to change it.
 */
import { StyleSheet } from 'react-native';
import type { EcCompanyOption } from '@/api/record/newHouse/ecSource';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { useField } from '@/components/form/useField';
import { useOpenPicker } from '@/components/form/useOpenPicker';
import { Txt } from '@/components/ui/Txt';
import { EcCompanySearch } from './EcCompanySearch';

/**
 * Partial, because a field may have no company yet or know only part of one.
 */
type Company = Partial<EcCompanyOption>;

/** Chooses the company when a new agency is added to a project. */
export function EcCompanyField(props: FieldProps<Company>) {
  const { value } = props;
  // A company counts as chosen once it has a name; the id is not looked at.
  const { hint, report } = useField(props, (company) =>
    company?.companyName ? undefined : { message: '请选择公司', hint: '请选择' },
  );
  // `open` is undefined until the picker is first used, so the search isn't mounted before that.
  // Closing sets false, which keeps it mounted and just hides it.
  const [open, setOpen] = useOpenPicker(props.label);
  const choose = (company: EcCompanyOption) => {
    setOpen(false);
    report(company);
  };
  return (
    <>
      <ChoiceRow {...props} hint={hint} text={value?.companyName} onPress={() => setOpen(true)} />
      {open !== undefined && <EcCompanySearch visible={open} onClose={() => setOpen(false)} onSelect={choose} />}
    </>
  );
}

/** The company of an agency that was added before: it can't be changed. */
export const KeptCompany = ({ value, label, required }: FieldProps<Company>) => (
  <FieldFrame
    disabled
    label={label}
    required={required}
    right={
      <Txt color="c9" style={styles.name}>
        {value?.companyName || '—'}
      </Txt>
    }
  />
);

const styles = StyleSheet.create({ name: { flex: 1, textAlign: 'right', lineHeight: 20 } });
