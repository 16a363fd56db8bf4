/*
 * Loads one listing by the route's `id` and puts its page together from media header, sections and
 * action bar. The raw record goes through `toldListing` first, and what follows works on that
 * result, which is undefined until the data is there. `isSelf`, whether the listing belongs to the
 * user's company, is handed to the sections and decides what contacting does. The share sheet and
 * the agents' popup lie beside the page and are opened by a ref and by state.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import Contact from 'lucide-react-native/icons/contact';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { secondHouseDetailTranslateKeys } from '@/api/record/secondHouse/secondHouseDetail';
import { Toast } from '@/api/toast';
import { HouseDetailPage } from '@/components/record/house/detail/HouseDetailPage';
import { HouseMediaHeader } from '@/components/record/house/detail/media/HouseMediaHeader';
import { useRecord } from '@/components/record/useRecord';
import { listingPage, listingShare } from '@/components/share/listingShare';
import { ShareSheet, type ShareSheetHandle } from '@/components/share/ShareSheet';
import { useOpenWebPage } from '@/components/share/useOpenWebPage';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Popup } from '@/components/ui/dialog/Popup';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { emitRefresh } from '@/store/emitRefresh';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { headOverlap } from './head/SecondHouseHeaderCard';
import { BelongerList } from './people/BelongerList';
import { SecondHouseActionBar } from './SecondHouseActionBar';
import { secondHouseSections } from './secondHouseSections';
import { toldListing } from './toldListing';

/** Reloads by the signal, so that sections with data of their own reload too. */
const reload = () => emitRefresh('secondHouse', { detailOnly: true });

/** The page of a listing, from which each of its sections is edited. */
export function SecondHouseDetail({ route, navigation, title }: ScreenProps<'SecondHouseDetail'>) {
  const { id } = route.params;
  const companyId = useAppInfo((info) => info.cId);
  const employeeId = useAppInfo((info) => info.eId);
  const openWebPage = useOpenWebPage();
  const sheet = useRef<ShareSheetHandle>(null);
  const [belongersShown, setBelongersShown] = useState(false);
  const record = useRecord({
    fetchName: id ? 'secondHouseDetail' : undefined,
    params: { shNo: id },
    translateKeys: secondHouseDetailTranslateKeys,
  });
  // The counterpart of `reload`, which only emits the signal: without this listener the listing
  // itself would stay as it was. Signals of the same name from elsewhere reload it too.
  useRefreshListener('secondHouse', record.refresh);
  // `secondHouseNo` is put after the spread, so the number from the route holds whatever the
  // record brings along.
  const listing = record.data && toldListing({ ...record.data, secondHouseNo: id }, record.names);
  // Until the listing is there this compares with undefined, so for a user with a known company it
  // starts as false.
  const isSelf = listing?.companyId === companyId;

  const view = () => {
    // There is no address without a loaded listing, and `listingPage` may give none either; both
    // cases end in the message.
    const address = listing && listingPage(listing, listing.ts);
    if (address) void openWebPage(address);
    else Toast.show('数据异常，无法跳转');
  };
  // Does nothing until the listing is loaded. The user's own `employeeId` goes into what is
  // shared, for one listing as for all.
  const share = (isAll: boolean) =>
    listing && sheet.current?.share(id, listingShare(listing, listing.ts, { employeeId, isAll }));
  // Only the company that keeps the listing calls the owner; others see whom of its agents to ask.
  const contact = () => (isSelf ? navigation.push('SecondHouseContacts', { id }) : setBelongersShown(true));

  return (
    <>
      <HouseDetailPage
        title={title}
        record={record}
        reload={reload}
        goBack={navigation.goBack}
        right={(color) => <HeaderIcons color={color} isComplete={listing?.bsFlag} />}
        photos={
          <HouseMediaHeader
            secondHouseNo={id}
            photoInfo={listing?.photoInfo}
            videoInfo={listing?.videoInfo}
            covered={headOverlap}
          />
        }
        sections={listing ? secondHouseSections(listing, isSelf) : []}
      >
        <SecondHouseActionBar secondHouseNo={id} view={view} contact={contact} share={share} />
      </HouseDetailPage>
      <ShareSheet ref={sheet} />
      <Popup visible={belongersShown} title="归属人信息" onClose={setBelongersShown}>
        <ScrollView contentContainerStyle={styles.belongers}>
          {listing && <BelongerList listing={listing} />}
        </ScrollView>
      </Popup>
    </>
  );
}

/**
 * `color` comes from the page's header and tints the guide and building icons; the mark keeps a
 * fixed blue, as it brings its own background. The mark is missing while `isComplete` is
 * undefined, as it is during loading.
 */
const HeaderIcons = ({ color, isComplete }: { color: string; isComplete?: boolean }) => (
  <View style={styles.icons}>
    {isComplete && (
      <View accessibilityLabel="房号和业主已录入" style={styles.mark}>
        <Contact size={20} color="#004CFF" />
      </View>
    )}
    <LearnGuideButton type="secondHouse" color={color} paddingL={0} paddingR={0} />
    <Building2 size={16} color={color} />
  </View>
);

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  /** The light background keeps the icons readable on photos. */
  mark: { padding: 3, borderRadius: 6, backgroundColor: colors.cf },
  belongers: { paddingHorizontal: spacings.page, paddingBottom: 32 },
});
