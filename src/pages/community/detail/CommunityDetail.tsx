/*
 * Puts the page of a community together from three sources: its record, its popularity rank and
 * its buildings. The record fills the header, the photos and the action bar; all three go to
 * `communitySections`, which supplies the sections once the record is there. Until then the list
 * of sections is empty. The share sheet lies beside the page and is opened through a ref, and
 * everything is identified by the id from the route.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Trees from 'lucide-react-native/icons/trees';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCommunityBuildings } from '@/components/record/house/building/useCommunityBuildings';
import { HouseDetailPage } from '@/components/record/house/detail/HouseDetailPage';
import { HouseMediaHeader, mediaHeight } from '@/components/record/house/detail/media/HouseMediaHeader';
import { useHouseLinks } from '@/components/record/house/detail/useHouseLinks';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import { ShareSheet, type ShareSheetHandle } from '@/components/share/ShareSheet';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import type { ScreenProps } from '@/components/ui/screen/route';
import { spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CommunityActionBar } from './CommunityActionBar';
import { communitySections, communityTabs } from './communitySections';

/**
 * Fields of the record that hold codes to be translated; the results arrive as `names`. Being
 * outside the component, the array stays the same object on every render.
 */
const translateKeys = [
  'customerTag',
  'level',
  'propertyType',
  'cityCode',
  'areaCode',
  'businessCode',
  'buildHeight',
  'ownershipCode',
];
/** The padding of the card at the head of the page. */
const inset = spacings.card;

/** The one page on which a community is read and completed. */
export function CommunityDetail({ route, navigation, title }: ScreenProps<'CommunityDetail'>) {
  const { id } = route.params;
  // Sharing is a call on the sheet's handle rather than a state of the page; the handle is null
  // until the sheet is mounted.
  const sheet = useRef<ShareSheetHandle>(null);
  const record = useRecord({
    fetchName: 'communityDetail',
    params: { residentialQuarterNo: id, collectFlag: true },
    translateKeys,
  });
  const { data, names } = record;
  // Takes the same id as the record, but under the name `quarterNo`.
  const rank = useRecord({ fetchName: 'highPopularRank', params: { quarterNo: id } });
  const built = useCommunityBuildings(id);
  // Gets the whole record rather than its data, so it can be called before anything is loaded.
  const { openMap, openOnSite } = useHouseLinks('community', record);

  // Reloads the record and the rank together, both when the page asks for it and on the
  // "community" signal. The buildings come from their own hook and aren't reloaded here.
  const refresh = () => {
    record.refresh();
    rank.refresh();
  };
  useRefreshListener('community', refresh);
  // Gets the same two records that `refresh` reloads, along with the way back; the action bar
  // calls `deleted` after a successful deletion. A further record on this page would have to be
  // considered in both places.
  const { deleted } = useDeleted(navigation.goBack, record, rank);

  // The place of the name is calculated from the layout: from the left, the page margin plus the
  // card's padding; from the top, the height of the media, the gap of one card spacing and the
  // same padding. A change to the head of the page has to keep these in step.
  return (
    <>
      <HouseDetailPage
        title={title}
        record={record}
        reload={refresh}
        goBack={navigation.goBack}
        name={data?.residentialQuartersName}
        namePlace={{ left: spacings.page + inset, top: mediaHeight + spacings.card + inset }}
        right={(color) => <HeaderIcons color={color} />}
        photos={<HouseMediaHeader residentialQuarterNo={id} photoInfo={data?.photoInfo} videoInfo={data?.videoInfo} />}
        sections={
          data ? communitySections({ residentialQuarterNo: id, community: data, names, built, rank: rank.data }) : []
        }
        tabOrder={communityTabs}
        openMap={openMap}
      >
        <CommunityActionBar
          residentialQuarterNo={id}
          isCollect={data?.isCollect}
          view={openOnSite}
          share={() => sheet.current?.share(id)}
          onDeleted={deleted}
        />
      </HouseDetailPage>
      <ShareSheet ref={sheet} />
    </>
  );
}

/**
 * The color comes from the page through `right`, so that all three icons change together.
 */
const HeaderIcons = ({ color }: { color: string }) => (
  <View style={styles.icons}>
    <Building2 size={16} color={color} />
    <Trees size={16} color={color} />
    <LearnGuideButton type="community" color={color} paddingL={0} paddingR={0} />
  </View>
);

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', alignItems: 'center', gap: 14 },
});
