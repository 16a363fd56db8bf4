/*
 * Shows a community's facts as a column of cards that share one loaded record. The page loads the
 * detail and the contributions separately, bundles them into one set of props and spreads that
 * over the cards, so they all see the same state. When a change to a community is announced, both
 * sources are reloaded together.
 */
import { StyleSheet } from 'react-native';
import { useContributions } from '@/components/record/community/useContributions';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { AddressInfoCard } from './card/AddressInfoCard';
import { BasicInfoCard } from './card/BasicInfoCard';
import { BuildingInfoCard } from './card/BuildingInfoCard';
import { EstateInfoCard } from './card/EstateInfoCard';
import type { CommunityFacts } from './card/FactsCard';
import { FeeInfoCard } from './card/FeeInfoCard';
import { ParkingInfoCard } from './card/ParkingInfoCard';

/**
 * The coded fields whose names the cards show. A card that displays another coded field needs its
 * key added here.
 */
const translateKeys = [
  'propertyType',
  'ownershipCode',
  'level',
  'cityCode',
  'areaCode',
  'businessCode',
  'decorateType',
  'buildHeight',
  'buildPropertyRight',
  'buildStructure',
  'exteriorWall',
  'electricType',
  'supplyType',
];

/** Every plain fact of a community, edited card by card. */
export function CommunityBasicInfo({ route, navigation }: ScreenProps<'CommunityBasicInfo'>) {
  const { residentialQuarterNo } = route.params;
  const record = useRecord({ fetchName: 'communityDetail', params: { residentialQuarterNo }, translateKeys });
  const { limitedData, refresh } = useContributions({ residentialQuarterNo });
  // Both have to be refreshed: the facts and the limits on them come from different requests, and
  // renewing one alone could leave the cards with a mix of old and new.
  useRefreshListener('community', () => {
    record.refresh();
    refresh();
  });
  // Undefined until the record has data, which keeps the cards from being drawn without it. During
  // a reload that keeps the earlier data, isStale is true, so cards can tell that what they show
  // may be outdated.
  const facts: CommunityFacts | undefined = record.data && {
    residentialQuarterNo,
    detailInfo: record.data,
    limitedData,
    isStale: record.loading,
  };
  // The estate card also receives record.names, which isn't part of the shared props.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title="基础信息" goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        {facts && (
          <ScrollView contentContainerStyle={styles.content}>
            <Sections>
              <BasicInfoCard {...facts} />
              <AddressInfoCard {...facts} />
              <SubwayInfoCard />
              <EstateInfoCard {...facts} names={record.names} />
              <BuildingInfoCard {...facts} />
              <ParkingInfoCard {...facts} />
              <FeeInfoCard {...facts} />
            </Sections>
          </ScrollView>
        )}
      </WhenLoaded>
    </Page>
  );
}

/**
 * Takes no facts, as its content is fixed text; 查看更多 is plain text here and not a link.
 */
const SubwayInfoCard = () => (
  <DetailCard
    title="地铁信息"
    right={
      <Txt size={12} color="cc">
        查看更多
      </Txt>
    }
  >
    <Txt color="c9">地铁信息展示</Txt>
  </DetailCard>
);

const styles = StyleSheet.create({ content: { paddingBottom: 24 } });
