/*
 * Holds the number of one new house as a form value. While it is empty, the header offers a button
 * to add a house; afterwards the house is shown with buttons to delete or switch it. Adding and
 * switching open the same picker, whose choice replaces the value.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { NewHousePickerModal } from '@/components/record/newHouse/NewHousePickerModal';
import { Button } from '@/components/ui/button/Button';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { RecommendedHouse } from '../RecommendedHouse';

/** The field for a new house that the reminder recommends. */
export function RemindCompetitorField({ value, changeValue, ...look }: FieldProps<string>) {
  const [picking, setPicking] = useState(false);
  const pick = () => setPicking(true);
  // Deleting sets an empty text, which `sentReminder` turns into undefined, so that the number is
  // left out when the reminder is saved. The picker hands over a list of which the first house is
  // taken; an empty list changes nothing.
  return (
    <>
      <FieldFrame
        {...look}
        right={
          !value && (
            <Touch hitSlop={10} style={styles.add} accessibilityLabel="添加楼盘" onPress={pick}>
              <CirclePlus size={18} color={colors.primary} />
            </Touch>
          )
        }
      >
        {value && (
          <View style={styles.house}>
            <RecommendedHouse houseNo={value} />
            <View style={styles.buttons}>
              <Button
                label="删除"
                kind="outline"
                size="small"
                color={colors.red}
                style={[styles.button, styles.remove]}
                onPress={() => changeValue('')}
              />
              <Button label="切换楼盘" kind="light" size="small" style={styles.button} onPress={pick} />
            </View>
          </View>
        )}
      </FieldFrame>
      <NewHousePickerModal
        visible={picking}
        title="选择新房"
        onClose={() => setPicking(false)}
        onConfirm={([house]) => house && changeValue(house.newHouseNo)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  add: { marginLeft: 'auto' },
  house: { gap: 10, paddingHorizontal: 10, paddingBottom: 10 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
  remove: { borderColor: colors.red },
});
