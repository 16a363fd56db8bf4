/*
 * Explains automatic targeting in a dialog whose text is fixed in the code. The caller owns
 * visibility: the close mark, the overlay and the button at the foot share one onClose, and
 * nothing here hides the dialog by itself. The intro and the two abilities scroll between a title
 * and a button that stay in place.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { Overlay } from '@/components/ui/dialog/Overlay';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';

const intro =
  '使用自动定向后，系统会基于您单元内的创意和落地页为您自动定向到与您业务相关的搜索用户。如果您添加了创意并设置了访问网址，即使您未添加关键词，自动定向也可生效为您定向到业务相关的搜索用户。如果计划未使用oCPC二阶出价策略，自动定向会使用单元的出价。自动定向会使用单元的出价。';
/**
 * Each text also serves as the React key of its paragraph, so no two entries may be the same.
 */
const abilities = [
  '1）扩展关键词匹配：自动识别对已购买的关键词有显著兴趣/转化意图的用户，当这些用户搜索时，匹配规则拓展到智能匹配。该部分展现仍会披露在您的关键词上，搜索词报告中触发模式为“智能匹配（自动定向）”',
  '2）自动定向：根据您的落地页、创意、单元内的关键词，自动学习，当转化预期较高的用户搜索时，且搜索词无法智能匹配到当前客户已购买的关键词，关键词报告中以“～自动定向”披露，搜索词报告触发模式为“自动定向”',
];

/** What automatic targeting does. */
export function AutoTargetingDialog({ visible, onClose }: { visible: boolean; onClose(): void }) {
  // The hook renders again when the window changes, for example on rotation, so the card keeps its
  // share of it: a 400 by 800 window gives a width of 320 and a height of at most 640.
  const { width, height } = useWindowDimensions();
  return (
    <Overlay visible={visible} onClose={onClose}>
      <View style={[styles.card, { width: width * 0.8, maxHeight: height * 0.8 }]}>
        <CloseMark onPress={onClose} />
        <Txt size={16} bold style={styles.title}>
          自动定向
        </Txt>
        <ScrollView contentContainerStyle={styles.text}>
          <Txt color="c6" style={styles.paragraph}>
            {intro}
          </Txt>
          <Txt bold>自动定向包含2部分能力：</Txt>
          {abilities.map((ability) => (
            <Txt key={ability} color="c6" style={styles.paragraph}>
              {ability}
            </Txt>
          ))}
        </ScrollView>
        <Touch style={styles.button} onPress={onClose}>
          <Txt color="primary">我知道了</Txt>
        </Touch>
      </View>
    </Overlay>
  );
}

/**
 * Clipping the overflow keeps the scrolled text and the button's top border inside the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 20, borderRadius: radii.sheet, backgroundColor: colors.cf, overflow: 'hidden' },
  title: { textAlign: 'center', marginBottom: 12 },
  text: { gap: 10, paddingHorizontal: 20, paddingBottom: 16 },
  paragraph: { lineHeight: 22 },
  button: { height: 46, alignItems: 'center', justifyContent: 'center', borderTopWidth: 1, borderColor: colors.cf6 },
});
