/*
 * Shows a card with three equal agent rows, marked as an example by its subtitle. It takes no
 * props and loads nothing: names and figures are fixed texts, and the numbers in `agents` only set
 * how many rows there are and serve as their keys. The link for more calls `notYet` instead of
 * opening a page.
 */
import { StyleSheet, View } from 'react-native';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';

// Sample data: the backend doesn't rank agents by their houses yet.
const agents = [1, 2, 3];

/** The agents with the most listings in the community. */
export const AgentHouseRankSection = () => (
  <DetailCard
    title="经纪人房源榜"
    subTitle="示例"
    beside={<SectionGuide type="communityRank" />}
    right={<MoreLink label="查看更多" onPress={notYet} />}
  >
    <Txt size={12} color="c9">
      平台房源数量：152
    </Txt>
    {agents.map((agent) => (
      <View key={agent} style={styles.row}>
        <Avatar size={40} />
        <View style={styles.texts}>
          <Txt bold>经纪人</Txt>
          <Txt size={12} color="c9">
            销售1部 | 负责房源数：30套
          </Txt>
        </View>
      </View>
    ))}
  </DetailCard>
);

/**
 * The avatar keeps its width, and `flex: 1` gives the texts the rest of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 4 },
});
