import MessageCircle from 'lucide-react-native/icons/message-circle';
import Monitor from 'lucide-react-native/icons/monitor';
import Smartphone from 'lucide-react-native/icons/smartphone';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustomerDetail } from '@/api/record/customer/customerDetail';
import type { Names } from '@/api/record/names';
import { Empty } from '@/components/list/Empty';
import { Sections } from '@/components/ui/screen/Sections';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { HouseSections } from './house/HouseSections';
import { AnalysisSection } from './sections/AnalysisSection';
import { CheckNoLogSection } from './sections/CheckNoLogSection';
import { CustomerActionRow } from './sections/CustomerActionRow';
import { CustomerInfoSection } from './sections/CustomerInfoSection';
import { CustomerPeople } from './sections/CustomerPeople';
import { TakeLookSection } from './sections/TakeLookSection';
import { TimeRow } from './sections/TimeRow';

interface CustomerSectionsProps {
  activeTab: string;
  customer: CustomerDetail;
  names: Names;
  editable: boolean;
  /** The height of the page below the tabs: with less, the tabs would jump when a short section is chosen. */
  minHeight: number;
  /** The section of contacts, which is a tab of its own. */
  contacts: ReactNode;
}

/** The sections of the active tab. A section that two tabs share keeps its state between them. */
export function CustomerSections({ activeTab, customer, names, editable, ...props }: CustomerSectionsProps) {
  const { myCustomerNo } = customer;
  const isSolo = useAppInfo((info) => info.isSolo);
  const isBasic = activeTab === 'basic';
  const isContact = activeTab === 'contact';
  const isRecommend = activeTab === 'recommend';
  return (
    <View style={[styles.sections, { minHeight: props.minHeight }]}>
      <Sections>
        {isBasic && <CustomerInfoSection customer={customer} editable={editable} />}
        {isBasic && !isSolo && <CustomerActionRow customer={customer} />}
        {isContact && props.contacts}
        {(isBasic || isContact) && <CheckNoLogSection myCustomerNo={myCustomerNo} />}
        {(isBasic || isRecommend) && <HouseSections customer={customer} editable={editable} recommend={isRecommend} />}
        {isBasic && !isSolo && <TakeLookSection customer={customer} />}
        {isBasic && !isSolo && <CustomerPeople customer={customer} names={names} editable={editable} />}
        {isBasic && <Times customer={customer} />}
        {activeTab === 'analysis' && <AnalysisSection />}
        {activeTab === 'synergy' && (
          // Colleagues can't work on a customer together yet.
          <View style={styles.empty}>
            <Empty />
          </View>
        )}
      </Sections>
    </View>
  );
}

const Times = ({ customer }: { customer: CustomerDetail }) => (
  <>
    <TimeRow
      label="创建时间"
      name={customer.createIdInfo?.name || '—'}
      time={customer.createTime}
      icons={[Smartphone, MessageCircle]}
    />
    <TimeRow label="最后修改" name={customer.updateIdInfo?.name || '—'} time={customer.updateTime} />
    <TimeRow label="最后跟进" name={customer.followEmployeeInfo?.name || '—'} time={customer.followDate} />
    {/* Sample data: the backend doesn't send this time yet. */}
    <TimeRow label="最后轨迹时间" time="示例：2020-01-04 16:40:43" icons={[Monitor]} />
  </>
);

const styles = StyleSheet.create({
  empty: { paddingTop: 60 },
  /** The background hides the page's coloured top; the padding leaves room for the buttons that float over the page. */
  sections: { paddingBottom: 100, backgroundColor: colors.bg },
});
