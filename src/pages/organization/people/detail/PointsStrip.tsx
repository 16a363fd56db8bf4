/*
 * Draws fixed sample figures in columns of equal width, under a note that marks them as samples.
 * It takes no props, so the numbers are the same for whichever employee is shown.
 */
import { StyleSheet, View } from 'react-native';
import { FitTxt } from '@/components/ui/FitTxt';
import { Txt } from '@/components/ui/Txt';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { colors } from '@/components/ui/theme';

// Sample content: nothing counts points yet.
const columns = [
  { label: '今日总积分', figure: 126 },
  { label: '每日基础分', figure: 20, subLabel: '昨日', further: 20 },
  { label: '昨日总积分', figure: 98, subLabel: '可用', further: 60 },
  { label: '本月总积分', figure: 1860, subLabel: '应得分', further: 2000 },
];

/**
 * The label serves as the key and has to be unique. `further` is compared with undefined, so a 0
 * would still be printed. The second column reads `20/20` above `每日基础分/昨日`, the first just `126`.
 */
export const PointsStrip = () => (
  <View style={styles.strip}>
    <SampleNote />
    <View style={styles.columns}>
      {columns.map(({ label, figure, subLabel, further }) => (
        <View key={label} style={styles.column}>
          <FitTxt bold>
            {figure}
            {further !== undefined && (
              <Txt size={10} color="c9">
                /{further}
              </Txt>
            )}
          </FitTxt>
          <View style={styles.labels}>
            <Txt size={10} color="c9">
              {label}
            </Txt>
            {subLabel && (
              <Txt size={10} color="c9">
                /{subLabel}
              </Txt>
            )}
          </View>
        </View>
      ))}
    </View>
  </View>
);

/**
 * Labels may wrap, so a long pair breaks before its second part on a narrow column.
 */
const styles = StyleSheet.create({
  strip: { gap: 2, paddingTop: 6, borderTopWidth: 1, borderColor: colors.ce },
  columns: { flexDirection: 'row', gap: 6 },
  column: { flex: 1, alignItems: 'center', gap: 4 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
