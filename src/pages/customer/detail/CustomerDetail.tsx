import { useRef, useState } from 'react';
import type { Animated, ScrollView, ViewStyle } from 'react-native';
import { platformCompanyId } from '@/api/appConfig';
import type { ContactBase } from '@/api/record/customer/customer';
import { readJson } from '@/api/value/readJson';
import { NetError } from '@/components/list/NetError';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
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
  // What the page of one customer holds means nothing to that of another.
  <CustomerPage key={props.route.params?.id} {...props} />
);

function CustomerPage({ route, navigation, title }: ScreenProps<'CustomerDetail'>) {
  const { id, initActive = 'basic', ...params } = route.params ?? {};
  const companyId = useAppInfo((info) => info.cId);
  const employeeId = useAppInfo((info) => info.eId);
  const isAdmin = useAppInfo((info) => info.isAdmin);
  const barHeight = useAppInfo((info) => info.barHeight);
  const [activeTab, setActiveTab] = useState(initActive);
  const { customer, calls, footprints, reload } = useCustomer(id, activeTab);
  const { data, names, loading, error } = customer;

  /** Of the scroll area, once it is drawn. */
  const [height, setHeight] = useState(0);
  const page = useRef<ScrollView>(null);
  const sectionsTop = useRef(0);
  const [scrolled, setScrolled] = useState<Animated.Value>();
  const [pulled, setPulled] = useState(false);
  if (pulled && !loading) setPulled(false);
  // Stays for as long as the page is open, whoever unlocks the customer meanwhile.
  const [locked, setLocked] = useState(false);
  if (!locked && !isAdmin && data?.lockingId && data.lockingId !== employeeId) setLocked(true);

  const call = useRef(params.autoCallParams);
  const takeCall = () => {
    const target = call.current;
    call.current = undefined;
    return target;
  };
  const openTab = (tab: string) => {
    setActiveTab(tab);
    page.current?.scrollTo({ y: sectionsTop.current - tabBarHeight });
  };
  const pull = () => {
    setPulled(true);
    reload();
  };

  if (error !== undefined)
    return (
      <Page>
        <Header title={title} goBack={navigation.goBack} />
        <NetError message={error} refresh={reload} busy={loading} />
      </Page>
    );
  const editable = data?.companyId === companyId;
  const top = barHeight + headerHeight;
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
            stickyHeaderIndices={[6]}
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            getAnim={setScrolled}
            refreshing={pulled}
            onRefresh={pull}
          >
            <CustomerHeadCard customer={data} editable={editable} />
            <CustomerCallStats calls={calls} />
            <CallAnalysisRow customer={data} />
            <FootprintSummary myCustomerNo={id} count={footprints} />
            <CustomerStateTiles customer={data} names={names} editable={editable} />
            <LeadStagePanel customer={data} editable={editable} />
            <CustomerDetailTabBar activeTab={activeTab} setActiveTab={openTab} />
            <CustomerSections
              {...{ activeTab, names, editable }}
              customer={data}
              minHeight={height - top - tabBarHeight}
              onLayout={({ nativeEvent }) => {
                sectionsTop.current = nativeEvent.layout.y;
              }}
              contacts={
                !locked && (
                  <ContactSection
                    myCustomerNo={id}
                    editable={editable}
                    cantSeeFullPhone={params.cantSeeFullPhone}
                    autoGet={params.autoGetContacts ?? true}
                    takeCall={takeCall}
                    openBasics={() => openTab('basic')}
                  />
                )
              }
            />
          </AnimatedHeaderScrollView>
          <CustomerActionBar
            myCustomerNo={id}
            editable={editable}
            lockingId={data.lockingId}
            refresh={customer.refresh}
          />
          {scrolled && (
            <CustomerDetailHeaderBar
              scrolled={scrolled}
              name={readJson<ContactBase>(data.contactsBase).name}
              perfectPoint={data.perfectPoint}
            />
          )}
          {data.companyId === platformCompanyId && !editable && <CopyCustomerButton myCustomerNo={id} />}
          {locked && <LockedCustomerPage name={data.lockingIdName} />}
        </>
      )}
    </Page>
  );
}

/** Browsers would follow what is pushed down while a tab loads, away from its start. Phones don't. */
const steady = { overflowAnchor: 'none' } as ViewStyle;
