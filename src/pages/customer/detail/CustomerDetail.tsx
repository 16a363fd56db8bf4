import { useRef, useState } from 'react';
import type { Animated } from 'react-native';
import { platformCompanyId } from '../../../api/appConfig';
import type { ContactBase } from '../../../api/record/customer/customer';
import { readJson } from '../../../api/value/readJson';
import { NetError } from '../../../components/list/NetError';
import { useRecord } from '../../../components/record/useRecord';
import { AnimatedHeaderScrollView } from '../../../components/ui/screen/AnimatedHeaderScrollView';
import { Page } from '../../../components/ui/screen/Page';
import type { ScreenProps } from '../../../components/ui/screen/route';
import { useAppInfo } from '../../../store/useAppInfo';
import { useRefreshListener } from '../../../store/useRefreshListener';
import { CopyCustomerButton } from './actions/CopyCustomerButton';
import { CustomerActionBar } from './actions/CustomerActionBar';
import { LockedCustomerPage } from './actions/LockedCustomerPage';
import { CustomerDetailTabBar } from './CustomerDetailTabBar';
import { CustomerSections } from './CustomerSections';
import { ContactSection } from './contact/ContactSection';
import { CallAnalysisRow, CustomerCallStats } from './head/CustomerCallStats';
import { CustomerDetailHeaderBar, headerHeight } from './head/CustomerDetailHeaderBar';
import { CustomerHeadCard } from './head/CustomerHeadCard';
import { CustomerStateTiles } from './head/CustomerStateTiles';
import { FootprintSummary } from './head/FootprintSummary';
import { LeadStagePanel } from './head/LeadStagePanel';

const translateKeys = [
  ...['intentionKv', 'statusId', 'levelId', 'decorateType', 'sourceKv', 'createId', 'updateId', 'propertyType'],
  ...['trafficPreference', 'downPayment', 'handingOverHouse', 'reasonsBuyingHouse', 'peripheralPreferences'],
  ...['payMethod', 'rentalRequirements', 'entryId', 'topEmployeeId', 'followEmployee', 'lockingId'],
];

/** The one page on which a customer is read and worked on. */
export function CustomerDetail({ route }: ScreenProps<'CustomerDetail'>) {
  // What the page of one customer holds means nothing to that of another.
  return <CustomerPage key={route.params?.id} {...route.params} />;
}

function CustomerPage({ id, initActive = 'basic', ...params }: ScreenProps<'CustomerDetail'>['route']['params']) {
  const companyId = useAppInfo((info) => info.cId);
  const employeeId = useAppInfo((info) => info.eId);
  const isAdmin = useAppInfo((info) => info.isAdmin);
  const barHeight = useAppInfo((info) => info.barHeight);
  const { data, names, loading, error, refresh } = useRecord({
    fetchName: id ? 'customerDetail' : undefined,
    params: { myCustomerNo: id, platformFlag: true },
    translateKeys,
  });
  useRefreshListener('customer', refresh);

  const [activeTab, setActiveTab] = useState(initActive);
  const [laidOut, setLaidOut] = useState(false);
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
  const pull = () => {
    setPulled(true);
    refresh();
  };

  if (error !== undefined)
    return (
      <Page>
        <NetError message={error} refresh={refresh} busy={loading} />
      </Page>
    );
  const editable = data?.companyId === companyId;
  return (
    <Page immersion avoidPad showLoad={!laidOut}>
      {data && (
        <>
          <AnimatedHeaderScrollView
            gradient
            extraHeight={headerHeight}
            paddingTop={barHeight + headerHeight}
            stickyHeaderIndices={[6]}
            onLayout={() => setLaidOut(true)}
            getAnim={setScrolled}
            refreshing={pulled}
            onRefresh={pull}
          >
            <CustomerHeadCard customer={data} editable={editable} />
            <CustomerCallStats myCustomerNo={id} />
            <CallAnalysisRow customer={data} />
            <FootprintSummary myCustomerNo={id} />
            <CustomerStateTiles customer={data} names={names} editable={editable} />
            <LeadStagePanel customer={data} editable={editable} />
            <CustomerDetailTabBar activeTab={activeTab} setActiveTab={setActiveTab} />
            <CustomerSections
              {...{ activeTab, names, editable }}
              customer={data}
              contacts={
                !locked && (
                  <ContactSection
                    myCustomerNo={id}
                    editable={editable}
                    cantSeeFullPhone={params.cantSeeFullPhone}
                    autoGet={params.autoGetContacts ?? true}
                    takeCall={takeCall}
                    openBasics={() => setActiveTab('basic')}
                  />
                )
              }
            />
          </AnimatedHeaderScrollView>
          <CustomerActionBar myCustomerNo={id} editable={editable} lockingId={data.lockingId} refresh={refresh} />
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
