/*
 * Renders the card where a form's seat value is switched between the random and the choosing mode,
 * and where chosen seats are listed and removed. It keeps no state of its own: the value comes in
 * through `value`, and each change leaves as a whole new value through `changeValue`, which the
 * next render then shows. Steps that would drop the whole list at once first wait for an answer
 * from `useConfirm`. On saving, `newEmployee` turns the mode and the list into the fields that are
 * sent.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Headset from 'lucide-react-native/icons/headset';
import Shuffle from 'lucide-react-native/icons/shuffle';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { FieldProps } from '@/components/form/FieldProps';
import { Empty } from '@/components/list/Empty';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useConfirm } from '@/store/useConfirm';
import { anySeat, type EmployeeSeats, type SeatChoice } from './employeeValues';

/** Whether the backend finds a call seat for the new employee, or the user chooses seats. */
export function SeatChooser({ value, changeValue }: FieldProps<EmployeeSeats>) {
  // A form without a seat value is shown as random with an empty list. The default is only read
  // here, not written back; `newEmployee` falls back to the same constant, so an untouched card is
  // also saved as random.
  const { type, seats } = value ?? anySeat;
  const confirm = useConfirm();
  const count = seats.length;

  const toRandom = async () => {
    // With no seats there is nothing to lose, so the switch happens without a question. With two
    // chosen, the message names 2, and a refusal leaves the value as it was.
    if (!count) return changeValue(anySeat);
    const message = `当前已经选择了${count}个坐席，切换位随机生成模式将会清空当前所选坐席。是否确认切换？`;
    if (await confirm({ title: '切换模式', message, okText: '确认切换' })) changeValue(anySeat);
  };
  const clear = async () => {
    const message = '确认把当前选择的坐席全部清除？';
    // The mode is kept, so the card stays on choosing with an empty list instead of falling back
    // to random.
    if (await confirm({ title: '清空所选坐席', message, okText: '确认清空' })) changeValue({ type, seats: [] });
  };

  // At most one of the three blocks below the modes is drawn. The list tests `count > 0` because a
  // bare `count &&` would yield 0, which React Native doesn't accept outside a text. Removing a
  // seat compares ids, so two seats must not share one.
  return (
    <Card apart style={styles.card}>
      <View style={styles.head}>
        <Txt style={styles.title}>选择坐席</Txt>
        <Txt size={12} color="c9">
          点击切换
        </Txt>
        {type === 'choose' && <ChevronRight size={16} color={colors.caf} />}
      </View>
      <View style={styles.modes}>
        <Mode icon={Shuffle} label="随机生成" chosen={type === 'random'} onPress={toRandom} />
        <Mode
          icon={Headset}
          label="选择坐席"
          chosen={type === 'choose'}
          onPress={() => changeValue({ type: 'choose', seats })}
        />
      </View>
      {type === 'random' && (
        <Txt size={12} color="c6" style={styles.note}>
          您已选择随机生成，保存后，将自动为您生成坐席。
        </Txt>
      )}
      {type === 'choose' && !count && <Empty showBtn tips="暂未选择坐席~" btnText="立即选择" onRefresh={notYet} />}
      {type === 'choose' && count > 0 && (
        <>
          {seats.map((seat) => (
            <SeatRow
              key={seat.id}
              seat={seat}
              remove={() => changeValue({ type, seats: seats.filter(({ id }) => id !== seat.id) })}
            />
          ))}
          <Touch hitSlop={4} style={styles.clear} onPress={clear}>
            <Txt size={12} color="primary">
              清空已选坐席
            </Txt>
          </Touch>
        </>
      )}
    </Card>
  );
}

interface ModeProps {
  /**
   * The type of one icon stands for them all, so that `Shuffle` fits as well.
   */
  icon: typeof Headset;
  label: string;
  chosen: boolean;
  onPress(): void;
}

/**
 * The chosen mode is disabled, so a press can only ask for the other one. `icon` is renamed to
 * `Icon` because JSX takes a lower-case tag for a built-in element.
 */
const Mode = ({ icon: Icon, label, chosen, onPress }: ModeProps) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: chosen }}
    disabled={chosen}
    style={[styles.mode, chosen && styles.chosen]}
    onPress={onPress}
  >
    <Icon size={18} color={chosen ? colors.primary : colors.c9} />
    <Txt color={chosen ? 'primary' : 'c6'}>{label}</Txt>
  </Touch>
);

/**
 * `remove` takes no argument: the closure passed in already knows the seat's id.
 */
const SeatRow = ({ seat, remove }: { seat: SeatChoice; remove(): void }) => (
  <View style={styles.seat}>
    <View style={styles.texts}>
      <Txt>{seat.number}</Txt>
      <Txt size={12} color="c9">
        更新时间：2022-07-12 12:00:00
      </Txt>
    </View>
    <Touch hitSlop={10} accessibilityLabel={`删除${seat.number}`} onPress={remove}>
      <Trash size={16} color={colors.c9} />
    </Touch>
  </View>
);

/**
 * `mode` has a border even when it isn't chosen, so `chosen` changes colours only and nothing
 * shifts.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  title: { flex: 1 },
  modes: { flexDirection: 'row', gap: 12 },
  mode: {
    flex: 1,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: radii.card,
    borderWidth: 1,
    borderColor: colors.ce,
  },
  chosen: { borderColor: colors.primary, backgroundColor: colors.bg3 },
  note: { lineHeight: 18 },
  seat: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  clear: { alignSelf: 'center', paddingVertical: 6 },
});
