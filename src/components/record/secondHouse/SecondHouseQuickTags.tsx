import { StyleSheet } from 'react-native';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors } from '@/components/ui/theme';
import { quickTags, type SecondHouseValues } from './secondHouseFilters';

interface SecondHouseQuickTagsProps {
  /** The chosen tags, in the order of choosing. */
  infos?: readonly number[];
  changeInfos(change: Pick<SecondHouseValues, 'extra'>): void;
}

/** Conditions of one tap each. */
export const SecondHouseQuickTags = ({ infos = [], changeInfos }: SecondHouseQuickTagsProps) => (
  <TabStrip
    tabs={quickTags}
    gutter={3}
    changeTab={({ key, condition }) => {
      if (condition) changeInfos({ extra: infos.includes(key) ? infos.filter((one) => one !== key) : [...infos, key] });
      else notYet();
    }}
    renderItem={({ label, key }) => {
      const isOn = infos.includes(key);
      return (
        <Txt size={12} color={isOn ? 'primary' : 'c6'} style={[styles.tag, isOn && styles.on]}>
          {label}
        </Txt>
      );
    }}
  />
);

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 8,
    lineHeight: 22,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: '#e5e5e5',
    overflow: 'hidden',
  },
  on: { borderColor: 'transparent', backgroundColor: colors.bg3 },
});
