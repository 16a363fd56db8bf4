/*
 * Shows in a popup who earned points for one thing, when, and what they added. The modal keeps
 * visible, label and onClose for the popup and hands the rest to Contributions, which loads the
 * entries through useRecord and chooses between a spinner, an empty or failed state, and the list.
 * Each entry is drawn by Contribution, which picks the person to name and asks addedValue for the
 * text of what was added. The names loaded with the record travel down the same way, as addedValue
 * needs them to translate codes.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ScoreContribution } from '@/api/record/community/communityScore';
import type { Names } from '@/api/record/names';
import type { ParamsOf } from '@/api/table/operations';
import { Empty } from '@/components/list/Empty';
import { Popup } from '@/components/ui/dialog/Popup';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { Tip } from '@/components/ui/tip/Tip';
import { useColleague } from '../../organization/useColleague';
import { useRecord } from '../../useRecord';

type ScoreDetail = 'communityPointDetail' | 'newHouseScoreDetail';

/**
 * Name ties the two fields together: params are checked against the very fetch that fetchName
 * chooses.
 */
interface ContributionsProps<Name extends ScoreDetail> {
  fetchName: Name;
  params: ParamsOf<Name>;
  /** How points are earned. */
  tips?: string;
  /** What was added, where the record's own text tells nothing: "一张效果图". */
  added?: string;
  /** Those who work for other companies stay unnamed. */
  colleaguesOnly?: boolean;
}

interface ScoreDetailModalProps<Name extends ScoreDetail> extends ContributionsProps<Name> {
  visible: boolean;
  /** What the points are for. */
  label: string;
  /**
   * Takes the literal false, so a boolean state setter can be passed as it is.
   */
  onClose(visible: false): void;
}

/** Who has earned the points of one thing in the record of a house, and with what. */
export const ScoreDetailModal = <Name extends ScoreDetail>({
  visible,
  label,
  onClose,
  ...contributions
}: ScoreDetailModalProps<Name>) => (
  <Popup visible={visible} title={label} onClose={onClose}>
    <Contributions {...contributions} />
  </Popup>
);

/**
 * told gathers added and colleaguesOnly, which go unchanged to each entry.
 */
function Contributions<Name extends ScoreDetail>({ fetchName, params, tips, ...told }: ContributionsProps<Name>) {
  const { data, names, loading, error, refresh } = useRecord({ fetchName, params, translateKeys: ['createId'] });
  // Missing data counts as no entries. Once loading is over, the error decides whether the empty
  // state says that nothing was earned or offers to load again.
  const entries = (data ?? []) as readonly ScoreContribution[];
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      <Txt size={12} color="c9">
        {tips ? `*${tips}` : '暂无说明信息'}
      </Txt>
      {loading && (
        <View style={styles.loading}>
          <ActivityIndicator color={colors.primary} />
          <Txt color="c9">加载中...</Txt>
        </View>
      )}
      {!loading && !entries.length && (
        <Empty
          tips={error === undefined ? '暂无得分信息~' : '得分信息加载失败'}
          showBtn={error !== undefined}
          btnText="重新加载"
          onRefresh={refresh}
        />
      )}
      {!loading && entries.map((entry) => <Contribution key={entry.id} entry={entry} names={names} {...told} />)}
    </ScrollView>
  );
}

interface ContributionProps extends Pick<ContributionsProps<ScoreDetail>, 'added' | 'colleaguesOnly'> {
  entry: ScoreContribution;
  names: Names;
}

function Contribution({ entry, names, added, colleaguesOnly }: ContributionProps) {
  const { createIdInfo, score, remarks, createTime } = entry;
  // Called even if colleaguesOnly is unset, since hooks have to run in the same order on each
  // render.
  const colleague = useColleague(createIdInfo);
  // Someone left unnamed becomes an empty object, so the name and company below fall back to a
  // dash instead of failing on undefined.
  const writer = (colleaguesOnly ? colleague : createIdInfo) ?? {};
  return (
    <View style={styles.entry}>
      <Avatar size={40} photo={writer.photo} sex={writer.gender} />
      <View style={styles.body}>
        <View style={styles.row}>
          <Txt numberOfLines={1} style={styles.name}>
            {writer.name || '—'}
          </Txt>
          <Txt bold color="primary">
            +{score || 0}
          </Txt>
          {remarks && <Tip message={remarks} />}
        </View>
        <View style={styles.row}>
          <Txt size={12} color="c9" numberOfLines={1} style={styles.name}>
            {[writer.companyAlias, writer.departmentName].filter(Boolean).join(' | ') || '—'}
          </Txt>
          <Txt size={12} color="c9">
            {createTime?.slice(0, 10)}
          </Txt>
        </View>
        <Txt size={12} color="c6" style={styles.value}>
          增加：{addedValue(entry, names, added)}
        </Txt>
      </View>
    </View>
  );
}

function addedValue({ currentValue }: ScoreContribution, names: Names, added?: string) {
  // A missing value becomes empty text, while a 0 is kept as "0".
  const value = String(currentValue ?? '');
  // Codes come first, even when added is given: a value starting with KV shows its name, or 未知 if
  // names has none for it.
  if (value.startsWith('KV')) return names[value]?.name || '未知';
  // Replaces whatever plain value is there. Even an empty added does so, as ?? passes over just
  // null and undefined.
  return added ?? value;
}

/**
 * The list grows with its entries up to a height of 500 and scrolls beyond that.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 500 },
  content: { paddingHorizontal: spacings.page, paddingBottom: 24 },
  loading: { alignItems: 'center', gap: 10, paddingVertical: 40 },
  entry: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.cf6,
  },
  body: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  value: { lineHeight: 18 },
});
