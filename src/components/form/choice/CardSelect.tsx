import { OptionPicker } from '@/components/picker/OptionPicker';
import { ChoiceRow } from '../ChoiceRow';
import { notChosen } from '../checks';
import { type FieldProps, isEmpty, isLocked, type Lockable, listOf } from '../FieldProps';
import { useField } from '../useField';
import { useOpenPicker } from '../useOpenPicker';
import { type OptionSource, useSelectOptions } from './useSelectOptions';

interface SelectKeys extends OptionSource {
  /** Several choices, joined by "|". */
  multiple?: boolean;
  /** No "不限", though the field may stay empty. */
  hiddenNone?: boolean;
  /** Stands for a value that is none of the options. */
  unknown?: string;
}

/** One or several of some options. */
export function CardSelect(props: SelectKeys & Lockable & FieldProps<string>) {
  const { value, label, multiple, required, hiddenNone, unknown = '—' } = props;
  const { options, reload } = useSelectOptions(props);
  const { hint, report } = useField(props, (ids) => notChosen(props, ids));
  const [open, setOpen] = useOpenPicker(props.label);

  const locked = multiple ? Boolean(props.disabled) : isLocked(props);
  const ids = isEmpty(value) ? [] : String(value).split('|');
  const names = options.flatMap(({ id, name }) => (ids.includes(String(id)) && name) || []);
  // What was chosen may have left its dictionary since.
  const text = names.join('、') || (options.length ? unknown : '');
  const ask = () => {
    if (!options.length) reload();
    setOpen(true);
  };
  const choose = (chosen = '') => {
    setOpen(false);
    report(chosen === 'none' ? '' : chosen);
  };

  return (
    <>
      <ChoiceRow {...props} hint={hint} disabled={locked} text={ids.length ? text : undefined} onPress={ask} />
      {open !== undefined && (
        <OptionPicker
          visible={open}
          title={label}
          options={options}
          multiple={multiple}
          required={required || hiddenNone}
          disabledOptions={multiple ? lockedIds(props) : undefined}
          value={ids.join('|')}
          onChange={choose}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

/** The stored ids that must stay: each of several choices is locked by itself. */
function lockedIds({ limitedInfo, initData }: Lockable): string[] {
  if (isEmpty(limitedInfo) || isEmpty(initData)) return [];
  return String(initData)
    .split('|')
    .filter((id) => !listOf(limitedInfo).includes(id));
}
