import CirclePlay from 'lucide-react-native/icons/circle-play';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { CustomerScoreRulesModal } from './CustomerScoreRulesModal';
import { ScoreItemCard } from './ScoreItemCard';

/** How the score of a customer comes about, by an example. */
export function CustomerScoreInfo({ navigation }: ScreenProps<'CustomerScoreInfo'>) {
  const [rules, setRules] = useState(false);
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="分值计算项"
        goBack={navigation.goBack}
        right={
          <View style={styles.right}>
            <View style={styles.action}>
              <CirclePlay size={14} color={colors.c6} />
              <Txt size={12} color="c6">
                视频讲解
              </Txt>
            </View>
            <Touch hitSlop={8} style={styles.action} onPress={() => setRules(true)}>
              <ScrollText size={14} color={colors.c6} />
              <Txt size={12} color="c6">
                规则
              </Txt>
            </Touch>
          </View>
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Txt size={10} color="primary" style={styles.banner}>
          客户总分值:100分(100%)=客户完善分30%+客户通话跟踪70%。
        </Txt>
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

const styles = StyleSheet.create({
  right: { flexDirection: 'row', gap: 12 },
  action: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  content: { gap: 10, padding: spacings.page },
  banner: { padding: 10, borderRadius: radii.card, backgroundColor: colors.bg3, overflow: 'hidden' },
});
