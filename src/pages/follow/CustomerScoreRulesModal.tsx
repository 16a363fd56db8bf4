/*
 * Shows a popup with the formula of the customer score and, below it, a table of the rules behind
 * it. The table is drawn from scoreRules: a category becomes a row, its items fill the right-hand
 * cell, and a line of an item is a run of pairs of rule and points, parted by '；'. Nothing is
 * calculated here, and the formula is fixed text, so a change of the weights has to be made in it
 * as well as in scoreRules. The component keeps no state; the parent owns visible.
 */
import { StyleSheet, View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { scoreRules } from './scoreRules';

interface CustomerScoreRulesModalProps {
  visible: boolean;
  /**
   * The argument can only be false, so a parent may pass the setter of its boolean state directly.
   */
  onClose(visible: false): void;
}

/** Everything that earns points. */
export const CustomerScoreRulesModal = ({ visible, onClose }: CustomerScoreRulesModalProps) => (
  <Popup visible={visible} title="规则" onClose={onClose}>
    <ScrollView contentContainerStyle={styles.content}>
      <Txt>客户分=完善度*30%+通话跟踪*70%</Txt>
      <Txt color="c6">分值计算详细规则</Txt>
      <View style={styles.table}>
        <View style={[styles.row, styles.head]}>
          <Txt size={12} color="c6" style={styles.category}>
            类别
          </Txt>
          <Txt size={12} color="c6" style={styles.rule}>
            判断
          </Txt>
        </View>
        {scoreRules.map(({ category, weight, items }, group) => (
          <View key={category} style={styles.row}>
            <View style={[styles.category, styles.name]}>
              {[...category].map((letter) => (
                <Txt key={letter} bold>
                  {letter}
                </Txt>
              ))}
              <Txt size={12} color="c6">
                ({weight})
              </Txt>
            </View>
            <View style={styles.items}>
              {items.map(({ name, lines }, i) => (
                <View key={name} style={[styles.item, { backgroundColor: (group + i) % 2 ? colors.cf9 : colors.bg3 }]}>
                  <Txt bold>{name}</Txt>
                  {lines.map((line) => (
                    <Txt key={line[0]?.[0]} size={12} color="c6" style={styles.line}>
                      {line.map(([rule, points], place) => (
                        <Txt key={rule} size={12} color="c6">
                          {place > 0 && '；'}
                          {rule}
                          {'\u00a0'}
                          <Txt size={12} color="primary">
                            +{points}分
                          </Txt>
                        </Txt>
                      ))}
                    </Txt>
                  ))}
                </View>
              ))}
            </View>
          </View>
        ))}
      </View>
    </ScrollView>
  </Popup>
);

/**
 * The cells of the heading and of the categories share the width of 46, which lines up the two
 * columns. In the heading row, head stands after row in the style array, so its zero top border
 * wins and the table's own border isn't doubled.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: spacings.page, paddingBottom: 24 },
  table: { borderWidth: 1, borderColor: colors.bg4, borderRadius: radii.card, overflow: 'hidden' },
  row: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.bg4 },
  head: { borderTopWidth: 0, paddingVertical: 8 },
  category: { width: 46, textAlign: 'center' },
  name: { alignItems: 'center', justifyContent: 'center', gap: 2 },
  items: { flex: 1 },
  item: { gap: 4, paddingVertical: 10, paddingHorizontal: 8 },
  rule: { paddingHorizontal: 8 },
  line: { lineHeight: 18 },
});
