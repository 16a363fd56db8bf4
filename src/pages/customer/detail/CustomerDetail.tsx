/*
 * Loads a customer by id and lays out the page: summary cards, a tab bar that stays pinned, and
 * the sections of the active tab, with bars and buttons floating above. The page component holds
 * what these parts share, namely the active tab, a pending automatic call, the measured heights
 * and the scroll value. Layout feeds back into it: the height of the head tells where a chosen tab
 * scrolls to, and the height of the scroll area sets the least height of the sections. A lock by a
 * colleague covers the page and keeps the contacts from being mounted.
 */
import { useEffect, useRef, useState } from 'react';
import { type Animated, type ScrollViewInstance, View, type ViewStyle } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import type { ContactBase } from '@/api/record/customer/customer';
import { readJson } from '@/api/value/readJson';
import { NetError } from '@/components/list/NetError';
import { usePull } from '@/components/record/detail/usePull';
import { AnimatedHeaderScrollView, Pinned } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { useAppInfo } from '@/store/useAppInfo';
import { CopyCustomerButton } from './actions/CopyCustomerButton';
import { CustomerActionBar } from './actions/CustomerActionBar';
import { LockedCustomerPage } from './actions/LockedCustomerPage';
import { CustomerDetailTabBar, tabBarHeight } from './CustomerDetailTabBar';
import { CustomerSections } from './CustomerSections';
import { CallAnalysisRow, CustomerCallStats } from './head/CustomerCallStats';
import { CustomerDetailHeaderBar, headerHeight } from './head/CustomerDetailHeaderBar';
import { CustomerHeadCard } from './head/CustomerHeadCard';
import { CustomerStateTiles } from './head/CustomerStateTiles';
import { FootprintSummary } from './head/FootprintSummary';
import { LeadStagePanel } from './head/LeadStagePanel';
import { ContactSection } from './sections/ContactSection';
import { useCustomer } from './useCustomer';

/** The one page on which a customer is read and worked on. */
export const CustomerDetail = (props: ScreenProps<'CustomerDetail'>) => (
  // Another customer gets a fresh page, without the state of the one before.
  <CustomerPage key={props.route.params?.id} {...props} />
);

function CustomerPage({ route, navigation, title }: ScreenProps<'CustomerDetail'>) {
  const { id, initActive = 'basic', autoGetContacts = true, cantSeeFullPhone, autoCallParams } = route.params ?? {};
  const companyId = useAppInfo((info) => info.cId);
  const barHeight = useAppInfo((info) => info.barHeight);
  // initActive and autoCallParams are start values only: new route params with the same id change
  // neither the tab nor the pending call.
  const [activeTab, setActiveTab] = useState(initActive);
  // ContactSection clears this through onAutoCall. The section is unmounted whenever another tab
  // is open, so params left here would be handed to it again on the next visit.
  const [call, setCall] = useState(autoCallParams);
  const { customer, calls, footprints, reload } = useCustomer(id);
  const { data, names, loading, error } = customer;
  const isLocked = useIsLocked(data?.lockingId);

  const page = useRef<ScrollViewInstance>(null);
  // A ref and not state, because it is read only when a tab is opened, and a new measurement
  // needn't redraw the page.
  const headHeight = useRef(0);
  /** The height of the scroll area, once it is drawn. */
  const [height, setHeight] = useState(0);
  // Undefined until the scroll view hands over its value through getAnim; the header bar that
  // depends on it is drawn from then on.
  const [scrolled, setScrolled] = useState<Animated.Value>();
  const { refreshing, pull } = usePull(loading, customer.refresh);

  // Scrolling by the height of the head brings the tab bar to its pinned place with the new
  // section starting right below: a head of 620 scrolls to 620. The contacts use this too, to lead
  // to the basic tab.
  const openTab = (tab: string) => {
    setActiveTab(tab);
    page.current?.scrollTo({ y: headHeight.current });
  };

  // The error takes over the page only while there is no data, so a failed refresh leaves the
  // customer on screen. This return must stay below all hooks, since React needs the same hooks on
  // every render.
  if (!data && error !== undefined)
    return (
      <Page>
        <Header title={title} goBack={navigation.goBack} />
        <NetError message={error} refresh={reload} busy={loading} />
      </Page>
    );
  // Only the customer's own company may edit. Being an admin plays no part here, unlike in the
  // check for a lock.
  const editable = data?.companyId === companyId;
  // The space that the floating header takes. It pads the content and is taken off the sections'
  // least height: a scroll area of 800, a top of 90 and a tab bar of 50 leave 660.
  const top = barHeight + headerHeight;
  // The height stays 0 until data has arrived and the scroll view is laid out, so the loading
  // state covers both waits. While the page is locked, contacts is false, so ContactSection can't
  // load or call anything beneath the lock page. The copy button is for users of other companies
  // who look at a customer of the platform.
  return (
    <Page immersion avoidPad showLoad={!height}>
      {data && (
        <>
          <AnimatedHeaderScrollView
            ref={page}
            gradient
            style={steady}
            extraHeight={headerHeight}
            paddingTop={top}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            getAnim={setScrolled}
            refreshing={refreshing}
            onRefresh={pull}
          >
            <View
              onLayout={({ nativeEvent }) => {
                // Runs again whenever the head changes its size, for example when calls or
                // footprints arrive, so openTab scrolls by the current height.
                headHeight.current = nativeEvent.layout.height;
              }}
            >
              <Sections>
                <CustomerHeadCard customer={data} editable={editable} />
                <CustomerCallStats calls={calls} />
                <CallAnalysisRow customer={data} />
                <FootprintSummary myCustomerNo={id} count={footprints} />
                <CustomerStateTiles customer={data} names={names} editable={editable} />
                <LeadStagePanel customer={data} editable={editable} />
              </Sections>
            </View>
            <Pinned>
              <CustomerDetailTabBar activeTab={activeTab} setActiveTab={openTab} />
            </Pinned>
            <CustomerSections
              activeTab={activeTab}
              customer={data}
              names={names}
              editable={editable}
              minHeight={height - top - tabBarHeight}
              contacts={
                !isLocked && (
                  <ContactSection
                    myCustomerNo={id}
                    editable={editable}
                    cantSeeFullPhone={cantSeeFullPhone}
                    autoGet={autoGetContacts}
                    autoCall={call}
                    onAutoCall={() => setCall(undefined)}
                    openBasics={() => openTab('basic')}
                  />
                )
              }
            />
          </AnimatedHeaderScrollView>
          <CustomerActionBar myCustomerNo={id} editable={editable} lockingId={data.lockingId} />
          {scrolled && (
            <CustomerDetailHeaderBar
              scrolled={scrolled}
              name={readJson<ContactBase>(data.contactsBase).name}
              perfectPoint={data.perfectPoint}
            />
          )}
          {data.companyId === platformCompanyId && !editable && <CopyCustomerButton myCustomerNo={id} />}
          {isLocked && <LockedCustomerPage name={data.lockingIdName} />}
        </>
      )}
    </Page>
  );
}

/** Whether a colleague has locked the customer. A page that was locked stays so until it is opened again. */
function useIsLocked(lockingId?: string) {
  const employeeId = useAppInfo((info) => info.eId);
  const isAdmin = useAppInfo((info) => info.isAdmin);
  // Takes a lock, held by somebody else, and a user who isn't an admin. With a lock by A, employee
  // B is locked out, while A and every admin are not.
  const isLockedOut = Boolean(lockingId) && lockingId !== employeeId && !isAdmin;
  const [wasLockedOut, setWasLockedOut] = useState(false);
  // Only ever sets the flag to true, so a refresh that no longer reports the lock doesn't open the
  // page. A new mount starts over with false.
  useEffect(() => {
    if (isLockedOut) setWasLockedOut(true);
  }, [isLockedOut]);
  // The effect runs after rendering, so the flag alone would be one render late and the contacts
  // would be mounted briefly on a locked page.
  return isLockedOut || wasLockedOut;
}

/** When content above grows while a tab loads, browsers scroll to keep what is below it in place. Phones don't. */
const steady = { overflowAnchor: 'none' } as ViewStyle;
