/*
 * Renders a card with one section for cities and one for companies, plus the modal picker that
 * each section opens. The chosen targets are not kept here: they arrive as props, and a pick or
 * removal goes out through `onChange` with the one list that changed. The only state of its own is
 * which picker is open. City names are looked up from their codes, while a company's name is taken
 * from the picked record.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { OptionItem } from '@/api/record/option';
import type { CompanyRecord } from '@/api/record/organization/company';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { useNames } from '@/components/picker/useNames';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

/** The cities and companies that new offers are for. */
export interface Targets {
  /** `id` is the city's code. */
  cities: OptionItem[];
  companies: OptionItem[];
}

/**
 * `onChange` gets a partial, such as just `{ cities }`, so the owner must merge it into what it
 * holds. Replacing the whole value would drop the other list.
 */
interface ScopeTargetPickerProps {
  targets: Targets;
  onChange(changed: Partial<Targets>): void;
}

/**
 * The id alone decides whether a target is a duplicate. Picking 320500 twice hands back the same
 * array, so the list keeps one entry and its order.
 */
const added = (targets: OptionItem[], target: OptionItem) =>
  targets.some(({ id }) => id === target.id) ? targets : [...targets, target];

/** Collects the cities and the companies. */
export function ScopeTargetPicker({ targets: { cities, companies }, onChange }: ScopeTargetPickerProps) {
  // One state serves both pickers, so they can't be open together; undefined means that both are
  // closed.
  const [open, setOpen] = useState<'city' | 'company'>();
  // Keyed by city code. An entry may not be there yet, which is why the section below falls back
  // to the stored name.
  const names = useNames(cities.map(({ id }) => id));
  const close = () => setOpen(undefined);

  const addCity = (id: string) => {
    close();
    // It counts at once: a save needn't wait for its name.
    onChange({ cities: added(cities, { id, name: '' }) });
  };
  // Takes the first company of the confirmed list and ignores the rest. An empty list closes the
  // picker and changes nothing.
  const addCompany = ([company]: CompanyRecord[]) => {
    close();
    if (company) onChange({ companies: added(companies, { id: company.companyId, name: company.name }) });
  };

  return (
    <Card apart style={styles.card}>
      <Txt bold>
        <Txt color="red">*</Txt>适用类型
      </Txt>
      <Section
        label="适用城市"
        chosen={cities.map(({ id, name }) => ({ id, name: names[id]?.name || name }))}
        onPress={() => setOpen('city')}
        onRemove={(gone) => onChange({ cities: cities.filter(({ id }) => id !== gone) })}
      />
      <Section
        label="适用公司"
        chosen={companies}
        onPress={() => setOpen('company')}
        onRemove={(gone) => onChange({ companies: companies.filter(({ id }) => id !== gone) })}
      />
      <CityPicker visible={open === 'city'} title="选择城市" onChange={addCity} onClose={close} />
      <CompanyPickerModal visible={open === 'company'} title="选择公司" onConfirm={addCompany} onClose={close} />
    </Card>
  );
}

interface SectionProps {
  label: string;
  chosen: readonly OptionItem[];
  onPress(): void;
  onRemove(id: string): void;
}

/**
 * The header row opens the picker and each target below has its own remove button. Ids serve as
 * React keys, so they must be unique within `chosen`, which `added` ensures for picks. A target
 * without a name shows its id.
 */
const Section = ({ label, chosen, onPress, onRemove }: SectionProps) => (
  <View style={styles.section}>
    <Touch style={styles.row} accessibilityLabel={label} onPress={onPress}>
      <Txt style={styles.label}>{label}</Txt>
      <Txt color="c9">请选择</Txt>
      <ChevronRight size={16} color={colors.c9} />
    </Touch>
    {chosen.map(({ id, name }) => (
      <View key={id} style={styles.target}>
        <Txt style={styles.label}>{name || id}</Txt>
        <Touch hitSlop={10} accessibilityLabel={`移除${name || id}`} onPress={() => onRemove(id)}>
          <X size={16} color={colors.c9} />
        </Touch>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12 },
  section: { borderWidth: 1, borderColor: colors.cf6, borderRadius: radii.card, overflow: 'hidden' },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 12 },
  label: { flex: 1 },
  target: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: colors.cf9,
  },
});
