/*
 * Edits the percentages by which a site's fees are shared, switches sharing on and off, and adds,
 * changes or removes shares. Each action is a step, a function from the current rates to new ones.
 * For a draft the step is applied to `value` here and reported through `changeValue`; for a stored
 * site it is handed to `site.change`, which decides when to run it. One sheet serves both adding
 * and editing, told apart by the place it was opened for.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { Toggle } from '@/components/form/choice/Toggle';
import type { EditorWrite } from '@/components/form/editor/EditorSheet';
import { FormSheet } from '@/components/form/editor/FormSheet';
import type { Tried } from '@/components/form/editor/useSave';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';
import { type ShareChange, switchedOff, switchedOn, withoutLast, withShare } from './shareChanges';

interface FeeShareEditorProps {
  /** The percentages, the first of them always 100; empty while fees aren't shared. */
  value?: readonly string[] | null;
  changeValue?(rates: readonly string[]): void;
  /** A stored site, for which changes are sent at once with `write`, and switching asks first. */
  site?: { id: string; change(change: ShareChange, write?: EditorWrite): void };
}

interface Share {
  /**
   * Counted from 0, as the index in the rates.
   */
  place: number;
  rate: string;
}

/**
 * Whole numbers from 1 to 100 without leading zeros: "7" and "100" pass, while "0", "07", "101"
 * and an empty text don't.
 */
const isRate = (text: string) => /^(100|[1-9]\d?)$/.test(text);

/** How the fees of a site are shared: what the first company pays of them, the second one, and so on. */
export function FeeShareEditor({ value, changeValue, site }: FeeShareEditorProps) {
  const rates = value ?? [];
  // There is no separate flag: an empty list means that sharing is off.
  const isOn = rates.length > 0;
  const confirm = useConfirm();
  const editor = useSheet<number>();
  // The place that the sheet is open for. A place equal to the number of rates means a new share:
  // with two rates, 2 opens an empty field for the third company.
  const at = editor.about ?? 0;
  // A step may return nothing, in which case the draft keeps its rates.
  const change = site?.change ?? ((step: ShareChange) => changeValue?.(step(rates) ?? rates));

  const toggle = async () => {
    const question = isOn
      ? { title: '关闭配置', message: '确认关闭共享费用配置？', okText: '关闭' }
      : { title: '配置共享费用', message: '确认打开共享费用配置？', okText: '打开' };
    // A draft switches without a question, since nothing is stored until its form is saved.
    if (!site || (await confirm(question))) change(isOn ? switchedOff : switchedOn);
  };
  const save = ({ rate = '' }: Partial<Share>, write: EditorWrite, tried: Tried) => {
    if (!isRate(rate)) return Toast.show('请输入合法的比例1~100之间');
    change((now) => {
      // Rates carry no ids, so each is paired with its place before `tried` looks for one that an
      // earlier attempt has stored. If there is one, its place and the current rates are used;
      // otherwise the opened place and the rates on the screen.
      const own = tried(now.map((one, place): Share => ({ place, rate: one })));
      return withShare(own ? now : rates, own?.place ?? at, rate)(now);
    }, write);
    // A draft's change sends nothing through `write`, so the sheet is closed by hand.
    if (!site) editor.state.onClose();
  };

  return (
    <FieldFrame
      label="费用是否共享"
      right={
        <View style={styles.switch}>
          <Toggle label="费用是否共享" value={isOn} onChange={toggle} />
        </View>
      }
    >
      {isOn && (
        <View style={styles.rates}>
          {rates.map((rate, i) => (
            <Rate
              // biome-ignore lint/suspicious/noArrayIndexKey: a share is identified by its place
              key={i}
              place={i + 1}
              rate={rate}
              edit={i ? () => editor.open(i) : undefined}
              remove={i && i === rates.length - 1 ? () => change(withoutLast(rates)) : undefined}
            />
          ))}
          <FieldAction
            icon={Plus}
            label="新增"
            accessibilityLabel="新增费用共享"
            onPress={() => editor.open(rates.length)}
          />
        </View>
      )}
      <FormSheet<Share>
        {...editor.state}
        title={`${at < rates.length ? '编辑' : '新增'}费用共享`}
        about={[site?.id, String(at)]}
        opened={{ place: at, rate: rates[at] }}
        forms={[
          {
            type: 'cardTextInput',
            key: 'rate',
            label: `${at + 1}家公司（%）`,
            keyboardType: 'number-pad',
            maxLength: 3,
          },
        ]}
        isComplete={({ rate }) => Boolean(rate)}
        save={(share, write, _, tried) => save(share, write, tried)}
      />
    </FieldFrame>
  );
}

interface RateProps {
  /**
   * Counted from 1 for display, unlike the place in `Share`.
   */
  place: number;
  rate: string;
  /** Missing for the first share, which can't be changed. */
  edit?(): void;
  /**
   * Passed for the last share alone, and not if that is also the first. Of 100, 50 and 30 just the
   * 30 can go, so the shares before it keep their places.
   */
  remove?(): void;
}

const Rate = ({ place, rate, edit, remove }: RateProps) => (
  <View style={styles.row}>
    <Touch disabled={!edit} style={[styles.rate, !edit && styles.fixed]} onPress={edit}>
      <Txt color={edit ? 'c3' : 'c9'}>{`${place}家公司`}</Txt>
      <Txt color={edit ? 'c3' : 'c9'}>{`${rate}%`}</Txt>
    </Touch>
    {remove && (
      <Touch hitSlop={10} accessibilityLabel={`删除${place}家公司`} onPress={remove}>
        <CircleMinus size={18} color={colors.red} />
      </Touch>
    )}
  </View>
);

const styles = StyleSheet.create({
  switch: { marginLeft: 'auto' },
  rates: { gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  rate: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  fixed: { backgroundColor: colors.cf6 },
});
