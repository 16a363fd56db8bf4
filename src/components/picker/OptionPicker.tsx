/*
 * Offers options in a popup and reports the choice when the user confirms. What is turned or
 * ticked is first held as a draft inside the popup, so closing it leaves the caller's value alone.
 * The wheel and the checklist both take and give a string, which for several ids is joined by "|".
 * Ids that are chosen but no longer offered are added to the options before either is drawn.
 */
import { StyleSheet } from 'react-native';
import type { OptionItem } from '@/api/record/option';
import { EmptyLine } from '@/components/list/EmptyLine';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';
import { Wheel } from './Wheel';
import { WheelRow } from './WheelRow';

interface ChoiceProps {
  options?: readonly OptionItem[];
  /** The chosen id, or with `multiple` the chosen ids joined by "|". */
  value?: string;
  multiple?: boolean;
  /** Something must be chosen: there is no "不限". */
  required?: boolean;
  /** Ids that stay as they are. */
  disabledOptions?: readonly string[];
  /** Gets the choice in the form of `value`, "none" for "不限", and nothing when there was nothing to choose. */
  onChange(value?: string): void;
  /** The caller hides the picker. */
  onClose(): void;
}

interface OptionPickerProps extends ChoiceProps {
  visible: boolean;
  title?: string;
}

/** The choice of no restriction. */
const none: OptionItem = { id: 'none', name: '不限' };

/** One of some options on a wheel, or several on a checklist. */
export function OptionPicker({ visible, title, ...choice }: OptionPickerProps) {
  // The key follows the caller's value, so a new value mounts the choice afresh.
  return (
    <Popup visible={visible} title={title} onClose={choice.onClose}>
      <Choice key={choice.value} {...choice} />
    </Popup>
  );
}

function Choice({ value, multiple, required, disabledOptions = [], onChange, onClose, ...props }: ChoiceProps) {
  // Undefined until the user changes something. An empty string is different: it means that the
  // last tick was removed.
  const [touched, setTouched] = useKeptState<string | undefined>('touched', undefined);
  // A single value isn't split. A missing one becomes an empty id, which `withLost` ignores.
  const before = multiple ? value?.split('|') : [value ?? ''];
  const options = props.options?.length ? withLost(props.options, before) : [];
  // The draft wins, even when empty, so removed ticks don't come back from `value`. Without
  // either, a wheel starts on the first real option: with a and b it is a, though "不限" stands
  // above it. A checklist starts with nothing, which blocks confirming if a choice is required.
  const chosen = touched ?? (value || (multiple ? undefined : options[0]?.id));

  return (
    <>
      {!options.length && <EmptyLine room={60} text="暂无可选数据" />}
      {options.length > 0 && multiple && (
        <Checklist options={options} disabled={disabledOptions} value={chosen} onChange={setTouched} />
      )}
      {options.length > 0 && !multiple && (
        <OptionWheel options={required ? options : [none, ...options]} value={chosen} onChange={setTouched} />
      )}
      <BottomActions onLeft={onClose} disabled={required && !chosen} onRight={() => onChange(chosen)} />
    </>
  );
}

/** What was chosen before stays a choice though it is no option any more. */
function withLost(options: readonly OptionItem[], chosen: readonly string[] = []): readonly OptionItem[] {
  // With "a|x" chosen and a and b on offer, x is lost and the list becomes x, a, b. "none" is left
  // out because the wheel adds that row itself.
  const lost = chosen.filter((id) => id && id !== none.id && !options.some((option) => option.id === id));
  return [...lost.map((id) => ({ id, name: '—' })), ...options];
}

interface OptionsProps {
  options: readonly OptionItem[];
  value?: string;
  onChange(value: string): void;
}

function OptionWheel({ options, value, onChange }: OptionsProps) {
  // An id that isn't found gives -1, which is raised to the first row.
  const at = Math.max(
    0,
    options.findIndex(({ id }) => id === value),
  );
  return (
    <WheelRow>
      <Wheel items={options.map(({ name }) => name)} at={at} onChange={(to) => onChange(options[to]?.id ?? '')} />
    </WheelRow>
  );
}

function Checklist({ options, disabled, value, onChange }: OptionsProps & { disabled: readonly string[] }) {
  // Splitting an empty string would give one empty id, hence the check.
  const ids = value ? value.split('|') : [];
  // From "a|b", a tap on a gives "b" and a tap on c gives "a|b|c": new ids go to the end, whatever
  // the order of the rows.
  const toggle = (id: string) =>
    onChange((ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]).join('|'));
  return (
    <ScrollView style={styles.list}>
      {options.map(({ id, name }) => {
        const ticked = ids.includes(id);
        // A fixed row can't be tapped, but its id stays in the string while others are toggled.
        const fixed = disabled.includes(id);
        return (
          <Touch
            key={id}
            style={[styles.row, fixed && styles.fixed]}
            disabled={fixed}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: ticked, disabled: fixed }}
            onPress={() => toggle(id)}
          >
            <Txt numberOfLines={2} style={styles.name}>
              {name}
            </Txt>
            <SelectMark isActive={ticked} color={fixed ? colors.cc : undefined} />
          </Touch>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { maxHeight: 300 },
  row: { flexDirection: 'row', alignItems: 'center', height: 46, paddingHorizontal: spacings.page, gap: 12 },
  fixed: { opacity: 0.5 },
  name: { flex: 1 },
});
