/*
 * Lays out the page of a Douyin account: a header to link the account, a row of filters and
 * figures, and a two-column list of posts. The posts come from `samplePosts`, and the figures and
 * counters are fixed text, so the filters have no effect on what is shown here. The one path
 * through the page starts at a card: its tap pushes the detail screen with the id and cover of the
 * post. Linking only calls the Douyin SDK and keeps nothing in this page.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import Eye from 'lucide-react-native/icons/eye';
import Heart from 'lucide-react-native/icons/heart';
import Link from 'lucide-react-native/icons/link';
import Star from 'lucide-react-native/icons/star';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { douyinSdk } from '@/components/share/douyinSdk';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { Navigation, ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii, spacings } from '@/components/ui/theme';
import { DouyinStatsFilter } from './DouyinStatsFilter';
import { defaultCover, samplePosts, sampleText, sampleTopics } from './samplePosts';

/**
 * The labels also serve as React keys, so no two may be the same.
 */
const figures = ['发布数', '点赞数', '收藏数', '曝光率'];

/** What the linked Douyin account has posted. */
export function DouyinDynamic({ navigation }: ScreenProps<'DouyinDynamic'>) {
  // Half of the window less the list's side padding of 10 on both sides is one column: a window of
  // 375 gives (375 - 20) / 2 = 177.5. The hook redraws the cards when the window changes its size.
  // A post without a cover, such as the one with id 3, gets `defaultCover` while it is drawn, so
  // the detail screen gets that cover too.
  const { width } = useWindowDimensions();
  return (
    <Page backgroundColor={colors.bg}>
      <LinearGradient colors={[colors.bg4, colors.bg]} style={styles.ground} />
      <Header hiddenTitle backgroundColor="transparent" goBack={navigation.goBack} />
      <DouyinAccountHeader />
      <View style={styles.stats}>
        <DouyinStatsFilter />
        <View style={styles.figures}>
          {figures.map((label) => (
            <View key={label} style={styles.figure}>
              <Txt bold>0</Txt>
              <Txt size={12} color="c6">
                {label}
              </Txt>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.posts}>
        <StaticRecyclerList
          halfWidth
          infos={samplePosts}
          height={280}
          renderItem={({ id, cover = defaultCover }) => (
            <DouyinPostCard id={id} cover={cover} width={(width - 20) / 2} push={navigation.push} />
          )}
        />
      </View>
    </Page>
  );
}

/** Links a Douyin account. The app can't store the link yet, so it always shows none. */
const DouyinAccountHeader = () => (
  <View style={styles.account}>
    <Avatar size={50} />
    <View style={styles.names}>
      <Txt size={16} bold>
        未关联账号
      </Txt>
      <Txt size={12} color="c9">
        点击关联抖音账号
      </Txt>
    </View>
    <Touch style={styles.link} hitSlop={10} onPress={() => douyinSdk.auth('user_info')}>
      <Link size={14} color={colors.primary} />
      <Txt size={12} color="primary">
        关联账号
      </Txt>
    </Touch>
  </View>
);

interface DouyinPostCardProps {
  /**
   * Names the card for screen readers, tells the image which post it shows, and goes to the detail
   * screen.
   */
  id: number;
  /**
   * The number that `require` gives for a bundled image, not an address. It can be passed as a
   * route param and used there as the poster.
   */
  cover: number;
  /**
   * The width of the whole column, from which the card takes off its own margins.
   */
  width: number;
  push: Navigation['push'];
}

/**
 * The margins of 6 on both sides are taken off the column: 177.5 becomes 165.5. List cells are
 * reused while scrolling, and `recyclingKey` keeps the picture of the former post from showing in
 * a reused cell. The cover is handed on with the id, so the detail screen has a poster without
 * looking the post up.
 */
const DouyinPostCard = ({ id, cover, width, push }: DouyinPostCardProps) => (
  <Touch
    accessibilityLabel={`动态${id}`}
    style={[styles.post, { width: width - 12 }]}
    onPress={() => push('DouyinDynamicDetail', { id, poster: cover })}
  >
    <Image source={cover} contentFit="cover" recyclingKey={String(id)} style={styles.cover} />
    <Txt size={12} numberOfLines={2} style={styles.caption}>
      {sampleTopics} {sampleText}
    </Txt>
    <View style={styles.counters}>
      {[Heart, Star, Eye].map((Icon, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the counters never move
        <View key={i} style={styles.counter}>
          <Icon size={14} color={colors.c9} />
          <Txt size={10} color="c9">
            99+
          </Txt>
        </View>
      ))}
    </View>
  </Touch>
);

/**
 * `ground` is absolute and comes first in the page, so it lies behind the header and the account.
 * In a card the cover takes 180 and the caption at least 46 of the minimum of 270, which leaves
 * the counters up to 44. Two caption lines of 18 with 8 above them need 44, so captions of one and
 * two lines get the same height. The list gives a row 280, 10 more than the card's minimum.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: 300 },
  account: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: spacings.page, paddingTop: 6 },
  names: { flex: 1, gap: 4 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stats: {
    padding: spacings.card,
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.cf,
  },
  figures: { flexDirection: 'row', gap: 8 },
  figure: {
    flex: 1,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.ce,
  },
  posts: { flex: 1, paddingHorizontal: 10, backgroundColor: colors.cf },
  post: {
    minHeight: 270,
    marginHorizontal: 6,
    borderRadius: radii.card,
    backgroundColor: colors.cf9,
    overflow: 'hidden',
  },
  cover: { height: 180 },
  caption: { minHeight: 46, padding: 8, paddingBottom: 0, lineHeight: 18 },
  counters: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
  counter: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
