/*
 * Edits a two-level set of ticks in which the stored data lists what is closed, so a missing entry
 * means allowed. Taps on a group or an option build a new group value, and both go through change,
 * which stores it and works out the limit flag again.
 */
import { StyleSheet, View } from 'react-native';
import type { ClosedGroups, LimitConfig } from '@/api/record/organization/dataScope';
import { Tick } from '../Tick';
import type { LimitEditorProps } from './LimitEditorProps';
import { limitBox } from './limitBox';

type Group = NonNullable<LimitConfig['options']>[number];

/** Allows or closes options that stand in groups; a closed group closes all its options. */
export function GroupedOptionLimitEditor({ config, data, changeData }: LimitEditorProps<7>) {
  const groups = data?.value ?? {};
  // The flag is computed from the new value, not from data, which still holds the state before the
  // tap.
  const change = (key: string, group: ClosedGroups[string]) => {
    const value = { ...groups, [key]: group };
    changeData({ value, limit: Object.values(value).some(isClosed) });
  };
  const toggleGroup = ({ key = '', children = [] }: Group) => {
    // A group without an entry is open, so its first tap closes it.
    const close = !groups[key]?.close;
    const all = Object.fromEntries(children.map((child) => [child.key, { close: true }]));
    // Closing marks each child as closed too, so that their ticks go out; opening drops all the
    // marks.
    change(key, { close, value: close ? all : null });
  };
  const toggleChild = (key: string, child: string) => {
    const options = groups[key]?.value ?? {};
    // Touching a child opens its group but leaves the siblings alone. In a closed group with a and
    // b, a tap on a opens the group and a, while b stays closed and the limit stays on.
    change(key, { close: false, value: { ...options, [child]: { close: !options[child]?.close } } });
  };

  return (
    <View style={styles.groups}>
      {(config.options ?? []).map((group) => {
        const { key = '', label, tips, children = [] } = group;
        return (
          <View key={key} style={limitBox}>
            <Tick label={label} tips={tips} checked={!groups[key]?.close} onPress={() => toggleGroup(group)} />
            <View style={styles.children}>
              {children.map(({ key: child = '', ...option }) => (
                <Tick
                  key={child}
                  label={option.label}
                  tips={option.tips}
                  checked={!groups[key]?.value?.[child]?.close}
                  onPress={() => toggleChild(key, child)}
                />
              ))}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * One closed option is enough to count the group as limited, and a missing or null group counts as
 * open.
 */
const isClosed = (group: ClosedGroups[string]) =>
  Boolean(group?.close) || Object.values(group?.value ?? {}).some((option) => option?.close);

const styles = StyleSheet.create({
  groups: { gap: 10 },
  children: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, paddingLeft: 24 },
});
