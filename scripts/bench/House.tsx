/*
 * Puts the detail page of a house through awkward content: a section that grows after a delay, one
 * that throws while rendering and one with no element. The record is fetched for a fixed number,
 * and its name and refresh function go to the page. The sections hold placeholders of set heights
 * instead of real data, so positions on the page are known in advance.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { type DetailSection, HouseDetailPage } from '@/components/record/house/detail/HouseDetailPage';
import { useRecord } from '@/components/record/useRecord';
import { Button } from '@/components/ui/button/Button';
import { ToastHost } from '@/components/ui/dialog/ToastHost';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';

/**
 * Used for the photo area and for the name's place, 22 below it, so both move together.
 */
const photosHeight = 272;

/** A section that is as high as told, and higher once its rows are there. */
function Section({ title, height = 300, grown = height }: { title: string; height?: number; grown?: number }) {
  // Starts at `height` and switches to `grown` after 200 ms. Without `grown` both are equal and
  // nothing moves.
  const [loaded, setLoaded] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLoaded(true), 200);
    // Stops the timer if the section goes away before it fires.
    return () => clearTimeout(timer);
  }, []);
  return (
    <DetailCard title={title}>
      <View style={{ height: loaded ? grown : height }} />
    </DetailCard>
  );
}

/**
 * Reading `length` of undefined throws when the component renders, not when the list of sections
 * is built. The cast is only there to get it past the type checker.
 */
const Broken = () => <Txt>{(undefined as unknown as string).length}</Txt>;

/** The frame of a house's page around sections that load late, have no tab, can't be drawn or end the page. */
export default function House() {
  const record = useRecord({
    fetchName: 'communityDetail',
    params: { residentialQuarterNo: 'RD170000000000000100' },
  });
  // Undefined as long as the record has no data.
  const name = record.data?.residentialQuartersName;
  // Only `late` changes height, from 20 to 600, which pushes down whatever follows it. `head` and
  // `nothing` have no tab and so are missing from `tabOrder`, which also differs from the order
  // here: `buildings` comes before `late` there, and `broken` is last.
  const sections: DetailSection[] = [
    {
      key: 'head',
      element: (
        <DetailCard title="">
          <Button label="重新加载" size="small" onPress={record.refresh} />
        </DetailCard>
      ),
    },
    { key: 'basic', tab: '基础信息', element: <Section title="基础" /> },
    { key: 'late', tab: '户型信息', element: <Section title="户型" height={20} grown={600} /> },
    { key: 'broken', tab: '周边配套', element: <Broken /> },
    { key: 'nothing', element: null },
    { key: 'buildings', tab: '楼栋信息', element: <Section title="楼栋" height={500} /> },
    { key: 'price', tab: '备案价', element: <Section title="价格" height={40} /> },
    { key: 'seo', tab: 'SEO配置', element: <Section title="配置" height={40} /> },
  ];
  return (
    <>
      <HouseDetailPage
        title="小区详情"
        record={record}
        reload={record.refresh}
        goBack={() => {}}
        name={name}
        namePlace={{ left: 26, top: photosHeight + 22 }}
        photos={<View style={styles.photos} />}
        sections={sections}
        tabOrder={['basic', 'buildings', 'late', 'price', 'seo', 'broken']}
        openMap={() => {}}
      />
      <ToastHost />
    </>
  );
}

const styles = StyleSheet.create({ photos: { height: photosHeight, backgroundColor: colors.bg1 } });
