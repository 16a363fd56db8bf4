/*
 * Draws the card at the top of a community's page from a community record that the caller has
 * already loaded; it fetches nothing itself. The completeness score and the edit button both push
 * a further screen, and each hands on residentialQuarterNo so that the screen knows which
 * community it serves. Alias, tags and level come straight from the record, while the strip of
 * principals gets just the number as its id.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { StyleSheet, View } from 'react-native';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { AliasLine } from '@/components/record/house/detail/AliasLine';
import { nameRow } from '@/components/record/house/detail/HouseDetailHeader';
import { HousePrincipalStrip } from '@/components/record/house/detail/HousePrincipalStrip';
import { PublishChannels } from '@/components/record/house/detail/PublishChannels';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, spacings } from '@/components/ui/theme';
import { headOf } from '../facts/headOf';

interface CommunityHeaderInfoProps {
  residentialQuarterNo: string;
  community: CommunityDetail;
}

/** Which community it is, how complete its record is, and who is responsible for it. */
export function CommunityHeaderInfo({ residentialQuarterNo, community }: CommunityHeaderInfoProps) {
  const navigation = useNavigation<Navigation>();
  const { alias, customerTagName, levelName } = community;
  // The editor starts from the values in the loaded record, so headOf(community) travels along in
  // the route params. It is spread after the number, so a field of the same name in it would win.
  const edit = () => navigation.push('EditCommunityHeaderInfo', { residentialQuarterNo, ...headOf(community) });

  // A missing score shows as 0. The tag names arrive as one string joined by "、": "甲、乙" becomes
  // the tags 甲 and 乙, while null or an empty string gives the single tag 暂无标签.
  return (
    <Card style={styles.card}>
      {/* The page's title lies over the start of this row. */}
      <View style={styles.titleRow}>
        <Touch
          hitSlop={10}
          style={styles.score}
          onPress={() => navigation.push('CommunityCompletePoint', { residentialQuarterNo })}
        >
          <Txt size={12} color="c6">
            完善度:{community.perfectPoint ?? 0}分
          </Txt>
          <ChevronRight size={14} color={colors.c9} />
        </Touch>
      </View>
      <AliasLine alias={alias} />
      <TagList tint wrap tags={customerTagName ? customerTagName.split('、') : ['暂无标签']} />
      <PublishChannels />
      <View style={styles.states}>
        <State color="#2C923A" text="推广中" />
        {levelName && <State color={colors.primary} text={levelName} />}
      </View>
      <HousePrincipalStrip id={residentialQuarterNo} />
      <Button
        square
        kind="light"
        size="large"
        label="编辑"
        icon={<SquarePen size={16} color={colors.primary} />}
        onPress={edit}
      />
    </Card>
  );
}

/**
 * The dot and the text share one colour, so a state needs no style of its own.
 */
const State = ({ color, text }: { color: string; text: string }) => (
  <View style={styles.state}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Txt size={12} style={{ color }}>
      {text}
    </Txt>
  </View>
);

/**
 * titleRow takes its height from nameRow of the house header and pushes the score to the right
 * end, which leaves the start of the row free for the title lying over it.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginHorizontal: spacings.page, marginTop: spacings.card },
  titleRow: { height: nameRow, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  score: { flexDirection: 'row', alignItems: 'center' },
  states: { flexDirection: 'row', gap: 40 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
