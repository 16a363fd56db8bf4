/*
 * Loads a project with its community and spreads the result over the page: header, photos,
 * sections and action bar. The community sits inside the project's record, and its number in turn
 * leads to the buildings. Until the record arrives, house is undefined, so there are no sections
 * and no breadcrumb, while the tab order is already fixed. Sharing goes through a ref to a sheet
 * that lies beside the page.
 */
import Building2 from 'lucide-react-native/icons/building-2';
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
import { copyName } from './copyName';
import { NewHouseActionBar } from './NewHouseActionBar';
import { newHouseSections, newHouseTabs } from './newHouseSections';
import { RegionBreadcrumb, regionHeight } from './RegionBreadcrumb';

const ofProject = ['cityCode', 'areaCode', 'businessCode', 'ownPromotionStatus', 'sellStatus', 'customerTag'];
const ofCommunity = ['propertyType', 'decorateType', 'buildHeight', 'customerTag', 'ownershipCode'];
/**
 * Fields of the nested community are addressed by a path, so propertyType becomes
 * "hbResidentialQuarterBean|propertyType". The prefix also keeps the community's customerTag apart
 * from the project's own.
 */
const translateKeys = [
  ...ofProject,
  'createId',
  'updateId',
  ...ofCommunity.map((field) => `hbResidentialQuarterBean|${field}`),
];
/** The padding of the first card. */
const inset = spacings.card;

/** The page of a project, with the ways to everything about it. */
export function NewHouseDetail({ route, navigation, title }: ScreenProps<'NewHouseDetail'>) {
  const { id } = route.params;
  const sheet = useRef<ShareSheetHandle>(null);
  const record = useRecord({
    fetchName: 'newHouseDetail',
    params: { newHouseNo: id, rdFlag: true, collectFlag: true },
    translateKeys,
  });
  const { data: house, refresh } = record;
  const community = house?.hbResidentialQuarterBean;
  // Called before the number is known too, since hooks can't be skipped; it gets undefined until
  // the project has loaded.
  const built = useCommunityBuildings(community?.residentialQuarterNo);
  const { openMap, openOnSite } = useHouseLinks('loupan', record);

  useRefreshListener('newHouse', refresh);
  // The community's facts are part of the project's record, so a change to the community makes
  // this record stale as well.
  useRefreshListener('community', refresh);
  // The action bar calls deleted after a successful deletion; the hook gets the way back and the
  // record for it.
  const { deleted } = useDeleted(navigation.goBack, record);

  return (
    <>
      <HouseDetailPage
        title={title}
        record={record}
        reload={refresh}
        goBack={navigation.goBack}
        name={house?.residentialQuartersName}
        namePlace={{ left: spacings.page + inset, top: mediaHeight + regionHeight + spacings.card + inset }}
        onNamePress={() => copyName(house?.residentialQuartersName)}
        right={(color) => <HeaderIcons color={color} />}
        underTabs={house && <RegionBreadcrumb house={house} />}
        photos={
          <HouseMediaHeader
            disabled
            residentialQuarterNo={community?.residentialQuarterNo}
            photoInfo={community?.photoInfo}
            videoInfo={community?.videoInfo}
          />
        }
        sections={house ? newHouseSections({ newHouseNo: id, house, community, built }) : []}
        tabOrder={Object.keys(newHouseTabs)}
        openMap={openMap}
      >
        <NewHouseActionBar
          newHouseNo={id}
          isCollect={house?.isCollect}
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
 * Takes its colour from the page, which passes it to the function in right.
 */
const HeaderIcons = ({ color }: { color: string }) => (
  <View style={styles.icons}>
    <Building2 size={16} color={color} />
    <LearnGuideButton type="newhouse" color={color} paddingL={0} paddingR={0} />
  </View>
);

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', alignItems: 'center', gap: 14 },
});
