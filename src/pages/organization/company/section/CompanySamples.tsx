/*
 * Draws cards with fixed content: CompanyStory shows the same story cut to three lines, and
 * SampleBox an empty box with the title in it. Neither reads a company; the caller supplies just
 * the title and, for the box, the height.
 */
import { StyleSheet, View } from 'react-native';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { notYet } from '@/components/ui/notYet';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

// Sample content: companies can't enter these things yet.

const story =
  '公司成立于2012年，从一间社区门店起步，多年来专注于住宅买卖与租赁服务，如今门店遍布全市各区。' +
  '我们坚持真实房源、透明收费，为每一位客户配备专属顾问，陪伴客户从看房、签约到交房的每一步，' +
  '并持续投入经纪人培训与数字化建设，让找房这件事更省心。';

/** The first lines of what a company writes about itself. */
export const CompanyStory = ({ title }: { title: string }) => (
  <DetailCard title={title}>
    <Txt color="c6" numberOfLines={3} style={styles.text}>
      {story}
    </Txt>
    <View style={styles.more}>
      <MoreLink label="查看更多" onPress={notYet} />
    </View>
  </DetailCard>
);

/**
 * The title appears twice, as the card's heading and inside the box. The height is the caller's,
 * so that boxes of different sizes can share one style.
 */
export const SampleBox = ({ title, height }: { title: string; height: number }) => (
  <DetailCard title={title}>
    <View style={[styles.box, { height }]}>
      <Txt color="c9">{title}</Txt>
    </View>
  </DetailCard>
);

/**
 * Three lines at a height of 22 give the story 66 points.
 */
const styles = StyleSheet.create({
  text: { lineHeight: 22 },
  more: { alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: colors.ce },
});
