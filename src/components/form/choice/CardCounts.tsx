/*
 * Shows a "|"-joined string of numbers as one text with units, and changes it through a picker or
 * through preset tags. Both ways end in `report`, but only the picker's goes through `choose`,
 * which closes the sheet first. Units are matched by position, so `counts` has to stand in the
 * order of the stored parts.
 */
import { type Count, CountsPicker } from '@/components/picker/CountsPicker';
import { ChoiceRow } from '../ChoiceRow';
import { notChosen } from '../checks';
import { type FieldProps, isLocked, type Lockable } from '../FieldProps';
import { type Preset, PresetTags } from '../PresetTags';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';

interface CountsKeys {
  /** Common values. */
  options?: readonly Preset<string>[];
}

export type CardCountsProps = CountsKeys & Lockable & FieldProps<string>;

/** Small numbers that belong together, joined by "|". */
export function CardCounts({ counts, ...props }: CardCountsProps & { counts: readonly Count[] }) {
  const { value, label, options } = props;
  const locked = isLocked(props);
  const { hint, report } = useField(props, (numbers) => notChosen(props, numbers));
  const [open, setOpen] = useOpenPicker(props.label);
  // With the units 室, 厅 and 卫, "3|2|1" splits into three parts and reads 3室2厅1卫. A part beyond the
  // last count is shown without a unit.
  const numbers = value ? value.split('|') : [];
  const choose = (chosen: string) => {
    setOpen(false);
    report(chosen);
  };
  return (
    <>
      <ChoiceRow
        {...props}
        hint={hint}
        disabled={locked}
        text={value ? numbers.map((number, i) => `${number}${counts[i]?.unit ?? ''}`).join('') : undefined}
        onPress={() => setOpen(true)}
      >
        {options && <PresetTags options={options} disabled={locked} onPress={report} />}
      </ChoiceRow>
      {open !== undefined && (
        <CountsPicker
          visible={open}
          title={label}
          counts={counts}
          value={value ?? ''}
          onChange={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
