/*
 * Shows one contact as a card and holds the state its rows and sheets share. Each stored number
 * becomes a row whose presses come back here, where they start a look-up, a verification, a
 * report, a block or a call. Looked-up numbers live outside the card in the store behind
 * usePhoneLookup, so a row gets its unmasked text through fullOf on the next render. Verification
 * and payment run through two sheets that stay mounted and open when their data is set.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CallTarget, CustomerContact } from '@/api/record/customer/contact';
import { Toast } from '@/api/toast';
import { SexMark } from '@/components/record/SexMark';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, spacings } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import { setting } from '@/platform/settings';
import { useAppInfo } from '@/store/useAppInfo';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';
import { ContactInfoPanel } from './ContactInfoPanel';
import { ContactPhoneRow } from './ContactPhoneRow';
import { ContactVerifyModal } from './ContactVerifyModal';
import { type ContactPhone, contactPhones } from './contactPhones';
import { contactReport } from './contactReport';
import { PaidLookupModal } from './PaidLookupModal';
import { type LookupSource, usePhoneLookup } from './usePhoneLookup';

/**
 * Taken from the route's own parameters, so the names accepted by the card can't drift from what
 * the editor screen takes.
 */
type EditorParams = ReactNavigation.RootParamList['CustomerContactInfo'];

/**
 * LookupSource decides how numbers are unmasked; the three picked names only travel on to the
 * editor screen.
 */
interface ContactCardProps
  extends LookupSource,
    Pick<EditorParams, 'detailFetchName' | 'addFetchName' | 'editFetchName'> {
  info: CustomerContact;
  /** Usually opens the sheet with the ways to call. */
  call(target: CallTarget): void;
  /** The contact may be edited and its numbers looked up. */
  editable?: boolean;
  /**
   * Blocks look-ups even when the card is editable; the edit button doesn't depend on it.
   */
  cantSeeFullPhone?: boolean;
  /** The card stands directly on a screen, without a frame around it. */
  needPad?: boolean;
}

/** A contact of a customer or of a listing's owner, with its numbers, which are masked until somebody looks them up. */
export function ContactCard({ info, call, editable, cantSeeFullPhone, needPad, ...sources }: ContactCardProps) {
  // These defaults suit a customer's own contact; another kind of contact has to pass its own
  // names.
  const { detailFetchName = 'customerContactDetail', addFetchName = 'addCustomerContact' } = sources;
  // fetchName and numberKey get no default here: passed on as undefined, they pick up the defaults
  // inside usePhoneLookup.
  const { editFetchName = 'editCustomerContact', fetchName, numberKey } = sources;
  const navigation = useNavigation<Navigation>();
  const user = useAppInfo((app) => app.userInfo);
  // The rest object collects payment, pay and dropPayment, which go to the payment sheet together.
  const { lookUp, lookingUp, fullOf, ...paying } = usePhoneLookup(info, { fetchName, numberKey });
  const { write } = useWrite();
  const confirm = useConfirm();
  // The whole phone is kept, not just its text: the sheet needs the masked number and the request
  // needs the type. Undefined means that the sheet is closed.
  const [verified, setVerified] = useState<ContactPhone>();
  const [unfolded, setUnfolded] = useState(false);
  // Whole entries are compared, so with "12,34" employee 34 is exempt and employee 3 is not.
  // Entries aren't trimmed, so a space after a comma would stop a match.
  const isExempt = setting('LOOKUP_EXEMPT_EMPLOYEES').split(',').includes(String(user.employeeId));
  // lookingUp covers both numbers of the contact, so one pending request disables the look-up in
  // both rows. Each row adds its own conditions: not unmasked yet, and not flagged unless the
  // employee is exempt.
  const mayLookUp = Boolean(editable) && !cantSeeFullPhone && !lookingUp;
  // The capital letter matters: JSX would take a lowercase name for a built-in element, not for
  // this variable.
  const Arrow = unfolded ? ChevronUp : ChevronDown;

  const edit = () =>
    navigation.push('CustomerContactInfo', {
      contactsId: info.contactsId,
      detailFetchName,
      addFetchName,
      editFetchName,
    });
  // Built from the contact record and not from fullOf, so the copied text keeps the stored numbers
  // even after a look-up. With no spare number its line is left out.
  const report = () => {
    copyText(contactReport(info, user));
    Toast.show('复制成功');
  };
  const block = async () => {
    if (await confirm({ message: '确认要把该号码拉入黑名单？', okText: '拉黑' })) notYet();
  };
  // Receives the complete number put together by the sheet, with the user's digits in the gap.
  const verify = (phone: string) => {
    if (!verified) return;
    // Closes the sheet before the request starts. The type can still be read below, because this
    // closure keeps the value of verified from its render.
    setVerified(undefined);
    write({
      fetchName: 'verifyPhone',
      params: { contactNo: info.contactsId, myCustomerNo: info.number, phone, phoneType: verified.type },
      success: () => Toast.show('验证成功'),
    });
  };

  // handleLookup wraps lookUp so that the press event can't land in its second parameter, which
  // stands for consent to pay. The phone type can serve as key because a contact has at most one
  // number of each type.
  return (
    <Card style={[styles.card, needPad && styles.apart]}>
      <View style={styles.header}>
        <Avatar size={40} photo={info.avatar} />
        <Txt size={16} bold numberOfLines={1} style={styles.shrink}>
          {info.name || '—'}
        </Txt>
        <SexMark sex={info.sex} />
        <MessageCircle size={14} color="#2DC100" />
        <Txt size={12} color="c6" numberOfLines={1} style={styles.wechat}>
          {info.wechatNumber || '—'}
        </Txt>
        <Touch disabled={!editable} hitSlop={10} onPress={edit} accessibilityLabel="编辑联系人">
          <SquarePen size={18} color={editable ? colors.primary : colors.cc} />
        </Touch>
      </View>
      {contactPhones(info).map((phone) => (
        <ContactPhoneRow
          key={phone.type}
          phone={phone}
          full={fullOf(phone)}
          canLookUp={mayLookUp && !fullOf(phone) && (isExempt || !phone.isFlagged)}
          handleLookup={() => lookUp(phone)}
          handleVerify={() => setVerified(phone)}
          handleReport={report}
          handleBlock={block}
          handleCall={() => call({ contactNo: info.contactsId, phoneType: phone.type, sourceNumber: info.number })}
        />
      ))}
      <Touch style={styles.toggle} onPress={() => setUnfolded(!unfolded)}>
        <Txt size={12} color="c9">
          {unfolded ? '收起' : '展开'}
        </Txt>
        <Arrow size={14} color={colors.c9} />
      </Touch>
      {unfolded && <ContactInfoPanel info={info} />}
      <PaidLookupModal payment={paying.payment} onClose={paying.dropPayment} onConfirm={paying.pay} />
      <ContactVerifyModal stored={verified?.stored} onClose={() => setVerified(undefined)} onConfirm={verify} />
    </Card>
  );
}

/**
 * The name may shrink while the field after it takes the remaining width, which keeps the edit
 * button at the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 10, padding: 12 },
  apart: { marginHorizontal: spacings.page, marginTop: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrink: { flexShrink: 1 },
  wechat: { flex: 1, minWidth: 40 },
  toggle: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 16,
    height: 24,
  },
});
