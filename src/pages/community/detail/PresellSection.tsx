/*
 * Shows the first presale certificate out of the list stored as text in the community record, or a
 * notice when there is none. The community's buildings are turned into a lookup from stored name
 * to display label, used here for the certificate's tags and passed on to the page with all
 * certificates. That page also learns whether it may edit, which depends on whether tips was
 * given.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { BuildingRecord } from '@/api/record/community/building';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import type { PresaleCertificate } from '@/api/record/community/presaleCertificate';
import { readList } from '@/api/value/readJson';
import { toUri } from '@/api/value/toUri';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { buildingLabel } from '@/components/record/house/building/buildingNames';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii } from '@/components/ui/theme';

interface PresellSectionProps {
  detailInfo: Pick<CommunityDetail, 'residentialQuarterNo' | 'advanceSaleNumInfo'>;
  /** The community's buildings. */
  builds?: readonly BuildingRecord[];
  /** Says why the certificates can't be changed here, and where they can; it also locks the page with all of them. */
  tips?: string;
  /** Shows only the link to the certificates. */
  hiddenContent?: boolean;
}

/** The first presale certificate of a community, and the way to all. */
export function PresellSection({ detailInfo, builds = [], tips, hiddenContent }: PresellSectionProps) {
  const navigation = useNavigation<Navigation>();
  const { residentialQuarterNo, advanceSaleNumInfo } = detailInfo;
  // With an empty list, certificate is undefined and the notice takes its place.
  const [certificate] = readList<PresaleCertificate>(advanceSaleNumInfo);
  // Buildings without a name are dropped, as certificates refer to buildings by name and such an
  // entry could not be matched.
  const named = builds.flatMap((one) => (one.buildingName ? { id: one.buildingName, name: buildingLabel(one) } : []));
  // The same pairs in two forms: options keeps the list in order, translate maps id to label. If
  // two buildings share a name, both stay in options, but the later one's label wins in translate.
  const buildingInfo = { options: named, translate: Object.fromEntries(named.map(({ id, name }) => [id, name])) };
  const openAll = () => {
    const params = { buildingInfo, disabled: Boolean(tips) };
    // Without a community number the link does nothing, since the target page needs one.
    if (residentialQuarterNo) navigation.push('CommunityPresell', { ...params, residentialQuarterNo });
  };

  return (
    <DetailCard title="预售证号" tips={tips} right={<MoreLink label="查看更多" onPress={openAll} />}>
      {!hiddenContent && certificate && <Certificate info={certificate} buildings={buildingInfo.translate} />}
      {!hiddenContent && !certificate && <Empty tips="暂无预售证信息~" />}
    </DetailCard>
  );
}

interface CertificateProps {
  info: PresaleCertificate;
  /** What to show for each building, by its stored name. */
  buildings: Record<string, string | undefined>;
}

/**
 * The bound buildings are joined by "|". For bind "1|2" and a lookup that knows just "1" as "1栋",
 * the tags are 1栋 and 2: an unknown name is shown as stored, which also covers the time before the
 * buildings have loaded. An empty bind gives 无绑定楼栋.
 */
const Certificate = ({ info: { img, num, date, bind }, buildings }: CertificateProps) => (
  <View style={styles.certificate}>
    <Image source={img ? toUri(img) : require('@/asset/img/record/layout.svg')} style={styles.photo} />
    <View style={styles.text}>
      <Txt numberOfLines={2}>{num || '—'}</Txt>
      <Txt size={12} color="c9">
        {date || '未填写发证日期'}
      </Txt>
      <TagList tint wrap tags={bind ? bind.split('|').map((name) => buildings[name] ?? name) : ['无绑定楼栋']} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  certificate: { flexDirection: 'row', gap: 10 },
  photo: { width: 80, height: 70, borderRadius: radii.card, backgroundColor: colors.bg },
  text: { flex: 1, gap: 6 },
});
