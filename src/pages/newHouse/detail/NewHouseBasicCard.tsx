/*
 * Builds the first card of a project's page, from completeness score and tags down to extension
 * number and people in charge. It loads no project data itself: house and community come from the
 * page and are handed on to the figures and the facts. The facts and the arrow below them share
 * one handler that opens the full basic information.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { AliasLine } from '@/components/record/house/detail/AliasLine';
import { nameRow } from '@/components/record/house/detail/HouseDetailHeader';
import { HousePrincipalStrip } from '@/components/record/house/detail/HousePrincipalStrip';
import { PublishChannels } from '@/components/record/house/detail/PublishChannels';
import { PushStrip } from '@/components/record/newHouse/PushStrip';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, spacings } from '@/components/ui/theme';
import { copyName } from './copyName';
import { NewHouseFacts } from './NewHouseFacts';
import { NewHouseFigures } from './NewHouseFigures';

/**
 * Shared with NewHouseFacts, which this module imports in turn. The import there is type-only and
 * vanishes at build time, so the two don't depend on each other in a circle at run time; keep it
 * so.
 */
export interface NewHouseCardProps {
  newHouseNo: string;
  house: NewHouseDetail;
  /**
   * Undefined where the project's record holds no community; the parts below have to cope with
   * that.
   */
  community?: CommunityDetail;
}

/** Which project it is, what it costs and how it is sold. */
export function NewHouseBasicCard({ newHouseNo, house, community }: NewHouseCardProps) {
  const navigation = useNavigation<Navigation>();
  // Each may be missing. The tags are one string split at 、, so "A、B" gives two tags, and an empty
  // one gives the single tag 暂无标签. A missing score counts as 0, a missing extension number shows a
  // dash, and without a sale status its dot goes too.
  const { alias, customerTagName, sellStatusName, perfectPoint, extNo } = house;
  const openAll = () => navigation.push('NewHouseBasicInfo', { id: newHouseNo });

  return (
    <Card style={styles.card}>
      {/* The page's title lies over the start of this row. */}
      <View style={styles.titleRow}>
        <Touch
          hitSlop={10}
          style={styles.score}
          onPress={() => navigation.push('NewHouseCompletePoint', { newHouseNo })}
        >
          <Txt size={12} color="c6">
            完善度:{perfectPoint ?? 0}分
          </Txt>
          <ChevronRight size={14} color={colors.c9} />
        </Touch>
      </View>
      <AliasLine alias={alias} onPress={copyName} />
      <TagList tint wrap tags={customerTagName ? customerTagName.split('、') : ['暂无标签']} />
      <PublishChannels />
      <View style={styles.promotion}>
        <PushStrip />
        {sellStatusName && (
          <>
            <View style={styles.dot} />
            <Txt size={12} color="primary" numberOfLines={1} style={styles.text}>
              {sellStatusName}
            </Txt>
          </>
        )}
      </View>
      <NewHouseFigures newHouseNo={newHouseNo} house={house} community={community} />
      <View style={styles.rule} />
      <NewHouseFacts newHouseNo={newHouseNo} house={house} community={community} openAll={openAll} />
      <Touch accessibilityLabel="查看基础信息" hitSlop={8} style={styles.more} onPress={openAll}>
        <ChevronDown size={16} color={colors.c9} />
      </Touch>
      <View style={styles.rule} />
      <View style={styles.people}>
        <Txt size={12} color="c6">
          400分机号：{extNo || '—'}
        </Txt>
        <View style={styles.text}>
          <HousePrincipalStrip id={newHouseNo} type={2} />
        </View>
      </View>
    </Card>
  );
}

/**
 * The title row keeps the height nameRow even though only the score is in it, because the page
 * lays the project's name over its left part. The card has no bottom padding, since the last row
 * brings its own minimum height of 40. The dot is a circle because its radius of 3 is half its
 * size of 6.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginHorizontal: spacings.page, marginTop: spacings.card, paddingBottom: 0 },
  titleRow: { height: nameRow, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  score: { flexDirection: 'row', alignItems: 'center' },
  promotion: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 6, height: 6, marginLeft: 12, borderRadius: 3, backgroundColor: colors.primary },
  text: { flex: 1 },
  rule: { height: 1, backgroundColor: colors.cf6 },
  more: { alignSelf: 'center', paddingHorizontal: 20 },
  people: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 20 },
});
