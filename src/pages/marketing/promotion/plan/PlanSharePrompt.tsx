/*
 * Draws a card with a fixed text about sharing, a tip on how the price is worked out, and two
 * buttons. It doesn't hide itself: declining calls `onClose`, and the parent decides what follows.
 * Accepting calls `notYet`, and this component sends no request.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { Tip } from '@/components/ui/tip/Tip';

/** Offers to share the costs of plans with other firms. Its figures are examples: nothing tells yet what can be shared. */
export const PlanSharePrompt = ({ onClose }: { onClose(): void }) => (
  <Card apart style={styles.card}>
    <View style={styles.row}>
      <Txt style={styles.text}>示例：新上架12个计划，共100个楼盘是否共享？</Txt>
      <Tip message="共享后，价格计算方式：每日单个楼盘推广费/（每个楼盘参与人数）=每日需要支付价格" />
    </View>
    <Txt size={12} color="c9" style={styles.text}>
      * 当前已有30个楼盘有5家，60个楼盘有12家。
    </Txt>
    <View style={styles.buttons}>
      <Button label="暂不共享" kind="light" size="small" onPress={onClose} />
      <Button label="一键共享" size="small" onPress={notYet} />
    </View>
  </Card>
);

/**
 * `flexShrink` makes the sentence wrap within its row, which leaves room for the tip beside it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, lineHeight: 18 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
});
