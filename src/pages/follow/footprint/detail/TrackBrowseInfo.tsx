/*
 * Lays out one footprint record as two cards of label and value pairs, the first about the visit
 * and the second about the search behind it. Values are prepared here, so that a missing field
 * reaches `InfoList` as an empty value and not as a half-built text such as a lone unit.
 */
import dayjs from 'dayjs';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet } from 'react-native';
import type { FootprintRecord } from '@/api/record/follow/footprint';
import { platformName } from '@/api/value/platformName';
import { readJson } from '@/api/value/readJson';
import { InfoList } from '@/components/list/InfoList';
import { Card } from '@/components/ui/Card';
import { SectionCard } from '@/components/ui/SectionCard';
import { colors } from '@/components/ui/theme';
import { identityLabels } from '../footprintTexts';
import { PageLink } from '../PageLink';

interface TrackBrowseInfoProps {
  info: FootprintRecord;
  /**
   * Goes to `identityLabels`, which makes the text about the visitor's ids from it.
   */
  existId?: string;
}

/** What the visitor looked at and searched for, and through which link they came. */
export function TrackBrowseInfo({ info, existId }: TrackBrowseInfoProps) {
  const { browseContent, browseDuration, createTime } = info;
  // The entry needs a site: with site A and alias B it reads A-B, without an alias just A. When
  // the site has no name, the alias isn't shown either.
  const site = platformName(info.application);
  // The alias comes out of the JSON text in `extend`.
  const { alias1: alias } = readJson<{ alias1: string }>(info.extend);
  // A duration of 35 becomes 35s, while 0 or none gives no value. The time is formatted only if
  // there is one, because dayjs(undefined) would print the current moment. Fields with a width of
  // 50% come in a pair to share a line.
  return (
    <>
      <Card style={styles.card}>
        <InfoList
          infos={[
            { key: 'content', label: '浏览内容', value: browseContent, numberOfLines: 3 },
            { key: 'time', label: '浏览时长', width: '50%', value: browseDuration ? `${browseDuration}s` : undefined },
            {
              key: 'promotion',
              label: '推广渠道',
              width: '50%',
              renderValue: <Megaphone size={14} color={colors.primary} style={styles.icon} />,
            },
            { key: 'url', label: '进入入口', renderValue: <PageLink url={info.url} /> },
            { key: 'entry', label: '进入端口', value: site && [site, alias].filter(Boolean).join('-') },
            { key: 'ids', label: '用户ID信息', value: identityLabels(existId), numberOfLines: 2 },
            {
              key: 'seen',
              label: '查看时间',
              value: createTime && dayjs(createTime).format('YYYY年MM月DD日 HH:mm:ss'),
            },
          ]}
        />
      </Card>
      <SectionCard title="搜索条件">
        <InfoList
          infos={[
            { key: 'word', label: '搜索关键词', value: info.searchKeyword, numberOfLines: 3 },
            {
              key: 'search',
              label: '搜索入口',
              renderValue: <Search size={14} color={colors.primary} style={styles.icon} />,
            },
          ]}
        />
      </SectionCard>
    </>
  );
}

/**
 * The card's own padding is removed, which leaves the spacing to the list inside.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  icon: { alignSelf: 'center' },
});
