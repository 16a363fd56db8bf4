/*
 * Shows the contacts of a listing as cards, with ways to add one, to call one or to set up an AI
 * call. A card's call goes through the ref to the one `CallMethodSheet` of the page, while the AI
 * call first has a number chosen in a popup and then opens the mission screen. Adding and editing
 * happen elsewhere; the list is loaded again through the 'contact' listener.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { callSources } from '@/api/record/customer/contact';
import { type CallMethodHandle, CallMethodSheet } from '@/components/call/CallMethodSheet';
import { ContactCard } from '@/components/call/contact/ContactCard';
import { ContactNumberPopup } from '@/components/call/contact/ContactNumberPopup';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Button } from '@/components/ui/button/Button';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { RecentLookupStrip } from './RecentLookupStrip';

/**
 * Goes both to the cards and to the screen that adds a contact, so the two work with the same
 * three requests.
 */
const operations = {
  detailFetchName: 'sHContactDetail',
  addFetchName: 'addSHContact',
  editFetchName: 'updateSHContactInfo',
} as const;

/** The owners of a home and their numbers; opened from the page of a listing of the user's own company. */
export function SecondHouseContacts({ route, navigation }: ScreenProps<'SecondHouseContacts'>) {
  const { id: secondHouseNo } = route.params;
  // Until the answer is there `contacts` is an empty array, which keeps the foot bar with the AI
  // call hidden.
  const record = useRecord({
    fetchName: 'getSHContacts',
    params: { secondHouseNo },
    translateKeys: ['bloodType', 'constellation', 'isMarriage', 'occupation', 'certificates'],
  });
  useRefreshListener('contact', record.refresh);
  const contacts = record.data ?? [];
  const callSheet = useRef<CallMethodHandle>(null);
  const [choosing, setChoosing] = useState(false);

  // Used by the header's button and by the empty list's button alike.
  const add = () => navigation.push('CustomerContactInfo', { secondHouseNo, ...operations });

  // The call sheet and the popup stand outside `WhenLoaded`, so they don't depend on what it shows
  // while the record loads again.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="业主信息"
        goBack={navigation.goBack}
        right={<HeaderAction hiddenLabel icon={Plus} label="新增联系人" onPress={add} />}
      />
      <RecentLookupStrip secondHouseNo={secondHouseNo} />
      <WhenLoaded record={record}>
        <ScrollView style={styles.page} contentContainerStyle={styles.content}>
          {contacts.map((contact) => (
            <ContactCard
              key={contact.contactsId}
              info={contact}
              {...operations}
              fetchName="getSHFullPhone"
              numberKey="secondHouseNo"
              editable
              needPad
              call={(target) => callSheet.current?.call(target)}
            />
          ))}
          {!contacts.length && <Empty showBtn btnText="立即录入" onRefresh={add} />}
        </ScrollView>
      </WhenLoaded>
      {contacts.length > 0 && (
        <FootBar style={styles.bar}>
          <Button square label="AI拨打" onPress={() => setChoosing(true)} />
        </FootBar>
      )}
      <CallMethodSheet ref={callSheet} sourceType={callSources.listing} />
      <ContactNumberPopup
        visible={choosing}
        contacts={contacts}
        okText="AI拨打"
        onClose={() => setChoosing(false)}
        onConfirm={({ contactNo, phoneType }) => {
          // The pushed screen lies over this one, which keeps its state, so a popup left open
          // would still be there on the way back. `appointContact` joins three parts in a fixed
          // order: listing SH1, contact C2 and phone type 1 give 'SH1-C2-1'.
          setChoosing(false);
          navigation.push('AddAIMission', {
            taskType: 2,
            appointContact: [secondHouseNo, contactNo, phoneType].join('-'),
            myCustomerNo: secondHouseNo,
          });
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 20 },
  bar: { paddingHorizontal: spacings.page, paddingVertical: 12 },
});
