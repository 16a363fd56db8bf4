/*
 * Shows the chosen regions as chips in a form frame and opens a picker to choose more. The list
 * lives with the caller: removing a chip and choosing in the picker both go through the `report`
 * function that `useField` returns, so the field keeps no copy of its own. A required field with
 * nothing chosen uses one message both as its validation problem and as the hint in the frame.
 */
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { PromotionRegion } from '@/api/record/marketing/promotion';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { FieldProps } from '@/components/form/FieldProps';
import { useField } from '@/components/form/useField';
import { useOpenPicker } from '@/components/form/useOpenPicker';
import type { LoadedRecord } from '@/components/record/useRecord';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { CityGridPicker } from './CityGridPicker';
import type { ChosenRegion } from './regionNames';

interface RegionFieldProps extends FieldProps<ChosenRegion[]> {
  /** What there is to choose from, as the screen has loaded it. */
  regions: LoadedRecord<PromotionRegion[]>;
}

/** The regions in which a campaign is shown. */
export function RegionField({ regions, ...props }: RegionFieldProps) {
  const { value, label = '推广地域', required } = props;
  // A missing value counts as an empty list, so the code below can take its length and filter it.
  const chosen = value ?? [];
  // With the default label an empty required field reads 推广地域不得为空; otherwise this is an empty
  // string, which also leaves the hint empty.
  const missing = required && !chosen.length ? `${label}不得为空` : '';
  const { report } = useField(props, () => (missing ? { message: missing, hint: missing } : undefined));
  // The picker is mounted unless `picking` is undefined; closing sets false, which leaves it
  // mounted but not visible.
  const [picking, setPicking] = useOpenPicker(label);

  // Removing a chip compares objects, not codes, which works because the tapped region comes from
  // this same `chosen` array.
  return (
    <FieldFrame
      {...props}
      label={label}
      subLabel="可多选"
      hint={missing && `（${missing}）`}
      right={
        <FieldAction icon={Plus} label="选择" accessibilityLabel={`选择${label}`} onPress={() => setPicking(true)} />
      }
    >
      {chosen.length > 0 && (
        <View style={styles.chips}>
          {chosen.map((region) => (
            <Touch
              key={region.cityCode}
              accessibilityLabel={`移除${region.city}`}
              style={styles.chip}
              onPress={() => report(chosen.filter((one) => one !== region))}
            >
              <Txt size={12} color="primary" style={styles.name}>
                {region.city}
              </Txt>
              <X size={12} color={colors.primary} />
            </Touch>
          ))}
        </View>
      )}
      {picking !== undefined && (
        <CityGridPicker
          visible={picking}
          regions={regions}
          value={chosen}
          onChange={report}
          onClose={() => setPicking(false)}
        />
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 12, paddingBottom: 12 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    maxWidth: '100%',
    minHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
  name: { flexShrink: 1 },
});
