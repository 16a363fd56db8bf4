/*
 * Edits one value, the employee's numbers together with the login number, through a list and a
 * picker. Neither keeps state: each action passes the current value through a function of
 * `employeePhones` and hands the result to `changeValue`. The picker's options are worked out from
 * the same value, so they follow the list as numbers are added, changed or deleted.
 */
import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { OptionItem } from '@/api/record/option';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { FieldInput } from '@/components/form/FieldInput';
import type { FieldProps } from '@/components/form/FieldProps';
import { bareNumber } from '@/components/form/text/phoneRow';
import { withinLength } from '@/components/form/text/withinLength';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';
import {
  addPhone,
  chooseLogin,
  deletePhone,
  type EmployeePhoneEntry,
  type EmployeePhones,
  editPhone,
  hasRoomForWork,
  loginOption,
  loginOptions,
  noPhones,
  type PhoneChange,
} from './employeePhones';

/** An employee's numbers, and which of them signs in. */
export function EmployeePhoneFields({ value, changeValue }: FieldProps<EmployeePhones>) {
  // An unset field counts as having no numbers, so the first tap on 新增 has something to add to.
  const phones = value ?? noPhones;
  return (
    <>
      <PhoneListEditor
        phones={phones.entries}
        addPhone={() => changeValue(addPhone(phones))}
        editPhone={(change) => changeValue(editPhone(phones, change))}
        deletePhone={(key) => changeValue(deletePhone(phones, key))}
      />
      <LoginPhonePicker
        options={loginOptions(phones)}
        value={loginOption(phones)?.id}
        changeValue={(id) => changeValue(chooseLogin(phones, id))}
      />
    </>
  );
}

interface PhoneListEditorProps {
  phones: readonly EmployeePhoneEntry[];
  addPhone(): void;
  /**
   * Carries the key and only what changes, either `number` or `type`.
   */
  editPhone(change: PhoneChange): void;
  /**
   * Takes the entry's key, not its position, which shifts when an earlier row is deleted.
   */
  deletePhone(key: number): void;
}

/**
 * Typed text passes through `bareNumber` and then `withinLength`, which also gets the number so
 * far and the limit of 11. Spoken labels count from 1 by position, so after a deletion the rows
 * are renumbered while their keys stay.
 */
function PhoneListEditor({ phones, addPhone, editPhone, deletePhone }: PhoneListEditorProps) {
  // Worked out once for the whole list. Without room, private rows can't be turned into work
  // numbers, but a work row can still become private, which may make room again.
  const hasRoom = hasRoomForWork(phones);
  return (
    <FieldFrame
      required
      label="电话号码"
      right={<FieldAction icon={Plus} label="新增" accessibilityLabel="新增电话号码" onPress={addPhone} />}
    >
      {phones.map(({ key, number, type }, i) => (
        <View key={key} style={styles.entry}>
          <FieldInput
            accessibilityLabel={`电话号码${i + 1}`}
            keyboardType="numeric"
            value={number}
            onChangeText={(typed) => editPhone({ key, number: withinLength(bareNumber(typed), number, 11) })}
            style={styles.number}
          />
          <TypeMark label="私人号" chosen={type === 'private'} onPress={() => editPhone({ key, type: 'private' })} />
          <TypeMark
            label="工作号"
            chosen={type === 'work'}
            disabled={!hasRoom}
            onPress={() => editPhone({ key, type: 'work' })}
          />
          <Touch hitSlop={10} accessibilityLabel={`删除电话号码${i + 1}`} onPress={() => deletePhone(key)}>
            <Trash size={16} color={colors.c9} />
          </Touch>
        </View>
      ))}
    </FieldFrame>
  );
}

interface TypeMarkProps {
  label: string;
  chosen: boolean;
  /**
   * Says that this type can't be taken now. It greys the label only while the mark isn't chosen,
   * so an entry that is already a work number keeps its normal colour.
   */
  disabled?: boolean;
  onPress(): void;
}

/**
 * A chosen mark ignores presses, as with any radio button; the way to leave it is to press the
 * other one. The touch area grows only upwards and downwards, so the two neighbours don't reach
 * into each other.
 */
const TypeMark = ({ label, chosen, disabled, onPress }: TypeMarkProps) => (
  <Touch
    accessibilityRole="radio"
    accessibilityState={{ checked: chosen }}
    disabled={chosen || disabled}
    hitSlop={{ top: 10, bottom: 10 }}
    style={styles.type}
    onPress={onPress}
  >
    <SelectMark size={16} isActive={chosen} />
    <Txt size={12} color={disabled && !chosen ? 'cc' : 'c6'}>
      {label}
    </Txt>
  </Touch>
);

interface LoginPhonePickerProps {
  options: readonly OptionItem[];
  value?: string;
  changeValue(id: string): void;
}

/**
 * The value is undefined while `loginOption` finds no login number, and the card then has nothing
 * selected.
 */
const LoginPhonePicker = (props: LoginPhonePickerProps) => <CardSelect required label="登录手机号" {...props} />;

/**
 * The number takes the width that the marks and the bin leave.
 */
const styles = StyleSheet.create({
  entry: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
  number: { flex: 1, minHeight: 40 },
  type: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
