/*
 * Shows a fixed sample of a customer's score: a banner with the formula, a card for each of the
 * two categories and a dialog with the rules. The numbers on the cards are written into the page,
 * not loaded. Each `ScoreItemCard` lays out its items as tiles, and `Item` decides from the points
 * and the handler whether a tile can be pressed.
 */
import CirclePlay from 'lucide-react-native/icons/circle-play';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Grid } from '@/components/ui/Grid';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { colors, radii, spacings } from '@/components/ui/theme';
import { CustomerScoreRulesModal } from './CustomerScoreRulesModal';

/** A sample that shows how a customer's score comes about. */
export function CustomerScoreInfo({ navigation }: ScreenProps<'CustomerScoreInfo'>) {
  // The dialog gets the setter itself as `onClose`, so the value it passes becomes the new
  // visibility.
  const [rules, setRules] = useState(false);
  // The cards' totals, 30 and 70, make up the 100 points in the banner's formula, so these three
  // places have to be changed together.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="分值计算项"
        goBack={navigation.goBack}
        right={
          <View style={styles.right}>
            <HeaderAction icon={CirclePlay} label="视频讲解" disabled />
            <HeaderAction icon={ScrollText} label="规则" onPress={() => setRules(true)} />
          </View>
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Txt size={10} color="primary" style={styles.banner}>
          客户总分值:100分(100%)=客户完善分30%+客户通话跟踪70%。
        </Txt>
        <SampleNote />
        <ScoreItemCard
          title="完善度"
          current={17}
          total={30}
          items={[
            { label: '带看楼盘', value: 9, handlePress: () => navigation.push('CustomerTakeLook') },
            { label: '写跟进', value: 0 },
            { label: '完善字段', value: 6 },
          ]}
        />
        <ScoreItemCard
          title="通话跟踪"
          current={56}
          total={70}
          items={[
            { label: '呼叫数量', value: 22 },
            { label: '3min内完成首通', value: 12 },
            { label: '3h内完成2通', value: 11 },
            { label: '6h内完成3通', value: 11 },
            { label: '24h内完成4通', value: 12 },
            { label: '48h内完成6通', value: 23 },
          ]}
        />
      </ScrollView>
      <CustomerScoreRulesModal visible={rules} onClose={setRules} />
    </Page>
  );
}

interface ScoreItem {
  /**
   * Also the React key of the tile, so labels must be unique within a card.
   */
  label: string;
  /**
   * Zero is a valid value: it is shown in red and keeps the tile from being a link.
   */
  value: number;
  /** Offered only where there are points. */
  handlePress?(): void;
}

/**
 * `current` and `total` are printed as given, as in '17/30'; the card works out neither from
 * `items`.
 */
interface ScoreItemCardProps {
  title: string;
  current: number;
  total: number;
  items: ScoreItem[];
}

/** The points of one category. */
const ScoreItemCard = ({ title, current, total, items }: ScoreItemCardProps) => (
  <Card style={styles.card}>
    <View style={styles.head}>
      <Txt size={16} bold>
        {title}
      </Txt>
      <Txt size={12} color="c6">
        当前总分:{current}/{total}
      </Txt>
    </View>
    <Grid items={items.map((item) => <Item key={item.label} item={item} />)} />
  </Card>
);

/**
 * The handler is passed on in any case, and `disabled` keeps it from running on a tile without
 * points. Only a link gets the button role and the underline, so screen readers don't announce the
 * other tiles as buttons.
 */
function Item({ item: { label, value, handlePress } }: { item: ScoreItem }) {
  // It takes both a handler and points: the tile with 9 points and a handler is a link, the one
  // with 6 points but no handler isn't. `Boolean` is needed because the bare expression could
  // yield a number or `undefined`.
  const isLink = Boolean(handlePress && value);
  return (
    <Touch
      disabled={!isLink}
      accessibilityRole={isLink ? 'button' : undefined}
      style={styles.item}
      onPress={handlePress}
    >
      <Txt size={18} bold color={value ? 'primary' : 'red'} style={isLink && styles.link}>
        +{value}分
      </Txt>
      <Txt size={12} color="c9" style={styles.label}>
        {label}
      </Txt>
    </Touch>
  );
}

/**
 * Can stand below the components that use it, because they read `styles` only when they render,
 * after the module has been evaluated.
 */
const styles = StyleSheet.create({
  right: { flexDirection: 'row', gap: 12 },
  content: { gap: 10, padding: spacings.page },
  banner: { padding: 10, borderRadius: radii.card, backgroundColor: colors.bg3, overflow: 'hidden' },
  card: { gap: 10, paddingBottom: 0 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  item: { alignItems: 'center', gap: 4, paddingVertical: 10, borderRadius: 8, backgroundColor: colors.cf9 },
  label: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
