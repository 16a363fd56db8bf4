/*
 * Shows tabs for the kinds of content written about a new house, each with one entry and a button
 * to the rest, or an offer to write the first. A preview is mounted when its tab is first opened
 * and stays mounted, so a kind is requested only once it is wanted and keeps its data while
 * another tab is open. The previews share one set of actions and dialogs from the section, but
 * each loads its own record and refreshes on the signal of its kind.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { type ContentKind, contentKinds, houseParams } from '@/api/record/house/contentKinds';
import type { NewHouseDetail } from '@/api/record/newHouse/newHouseDetail';
import { Empty } from '@/components/list/Empty';
import type { ContentActions } from '@/components/record/comment/useContentActions';
import { useContentActions } from '@/components/record/comment/useContentActions';
import { LoadAgain } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { Button } from '@/components/ui/button/Button';
import type { Navigation } from '@/components/ui/screen/route';
import { TabCard } from '@/components/ui/tab/TabCard';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { ContentCard } from '../content/ContentCard';
import { contentPages, type WrittenAbout } from '../content/contentPages';
import { withLayout } from '../content/homeStory';

const tabs: { key: ContentKind; label: string }[] = [
  { key: 'dynamic', label: '楼盘动态' },
  { key: 'comment', label: '楼盘评论' },
  { key: 'buyshow', label: '买家秀' },
  { key: 'watchexp', label: '看房心得' },
];

/** What was written last about a project, one kind at a time. */
export function DynamicInfoSection({ house }: { house: NewHouseDetail }) {
  const [active, setActive] = useState<ContentKind>('dynamic');
  // The kinds opened so far. The list only grows, because dropping a kind would unmount its
  // preview and lose the data.
  const [opened, setOpened] = useState<ContentKind[]>([active]);
  const { actions, dialogs } = useContentActions();
  // `cityCode` joins whichever codes are there: "1" and "2" give "1|2", and "1" alone gives "1"
  // without a stray bar.
  const about = {
    houseNo: house.newHouseNo ?? '',
    rdId: house.residentialQuarterNo,
    cityCode: [house.cityCode, house.areaCode].filter(Boolean).join('|'),
  };
  const open = (kind: ContentKind) => {
    setActive(kind);
    setOpened((before) => [...new Set([...before, kind])]);
  };
  return (
    <TabCard tabs={tabs} activeKey={active} setActiveKey={open}>
      {tabs.map(
        ({ key, label }) =>
          opened.includes(key) && (
            <LatestContentPreview
              key={key}
              kind={key}
              title={label}
              about={about}
              actions={actions}
              isActive={key === active}
            />
          ),
      )}
      {dialogs}
    </TabCard>
  );
}

interface LatestContentPreviewProps {
  kind: ContentKind;
  title: string;
  about: WrittenAbout;
  actions: ContentActions;
  /** Its tab is open. A closed one draws nothing but keeps its data, and reloads when it opens again. */
  isActive: boolean;
}

function LatestContentPreview({ kind, title, about, actions, isActive }: LatestContentPreviewProps) {
  const navigation = useNavigation<Navigation>();
  const { list, signal } = contentKinds[kind];
  const { translateKeys, write, openAll } = contentPages[kind];
  // A page of one record is enough, as only `records[0]` is drawn.
  const { data, names, loading, refresh } = useRecord({
    fetchName: list,
    params: { ...houseParams(kind, about.houseNo), current: 1, size: 1 },
    translateKeys,
  });
  useRefreshListener(signal, refresh);
  // Starts with the present value, so that mounting an open tab doesn't count as opening it again.
  const wasActive = useRef(isActive);
  // Without a dependency list this runs after every render and so calls the current `refresh`.
  // Only the step from closed to open reloads; the ref is then true, and the renders that the
  // reload causes don't start another.
  useEffect(() => {
    if (isActive && !wasActive.current) refresh();
    wasActive.current = isActive;
  });

  // This has to stay below the hooks, which must run in the same order on every render, hidden or
  // not.
  if (!isActive) return null;
  const latest = data?.records?.[0];
  // The order of these checks matters. The spinner is only for a preview without data, so a reload
  // that keeps `data` leaves the card in place. No data and no loading offers another try, and
  // only data without a record counts as empty.
  if (!data && loading) return <ActivityIndicator color={colors.primary} style={styles.loading} />;
  if (!data) return <LoadAgain onPress={refresh} />;
  if (!latest)
    return <Empty tips={`暂无${title}~`} showBtn btnText="去创建" onRefresh={() => write(navigation, about)} />;
  return (
    <View style={styles.latest}>
      <ContentCard
        bordered
        transparent
        avoidMargin
        kind={kind}
        info={withLayout(latest, names)}
        rdId={about.rdId}
        actions={actions}
      />
      <Button label="更多" kind="light" size="small" style={styles.more} onPress={() => openAll(navigation, about)} />
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { marginVertical: 60 },
  latest: { alignItems: 'stretch' },
  more: { alignSelf: 'center', minWidth: 100 },
});
