/*
 * Lets the user pick the customer of a viewing and shows the chosen one as a small card. The
 * picked record goes into the viewing through `change`, with the name taken out of its JSON
 * contact data, and comes back as the `customer` that the card renders. Until there is one, only
 * the button is shown.
 */
import Copy from 'lucide-react-native/icons/copy';
import UserRoundSearch from 'lucide-react-native/icons/user-round-search';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ContactBase, type CustomerRecord, customerAttributes } from '@/api/record/customer/customer';
import { Toast } from '@/api/toast';
import { dayOf } from '@/api/value/format';
import { readJson } from '@/api/value/readJson';
import { FieldAction } from '@/components/form/FieldAction';
import { FieldFrame } from '@/components/form/FieldFrame';
import { CustomerPickerModal } from '@/components/record/customer/CustomerPickerModal';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import type { TakeCustomer } from '../routes';
import type { SectionProps } from './newViewing';

/** For whom the viewing is made. */
export function AddTakeCustomerSection({ viewing: { customer }, change }: SectionProps) {
  const [choosing, setChoosing] = useState(false);
  // The picker hands over a list, of which only the first record counts. An empty list changes
  // nothing, so an earlier choice stays.
  const choose = ([chosen]: CustomerRecord[]) => {
    // `name` is written after the spread so that it wins over a `name` of the record itself.
    if (chosen) change({ customer: { ...chosen, name: readJson<ContactBase>(chosen.contactsBase).name } });
  };
  return (
    <FieldFrame
      required
      label="客源信息"
      right={
        <FieldAction
          icon={UserRoundSearch}
          label={customer ? '更改客户' : '选择客户'}
          onPress={() => setChoosing(true)}
        />
      }
    >
      {customer && <ChosenCustomer customer={customer} />}
      <CustomerPickerModal visible={choosing} title="选择客户" onClose={() => setChoosing(false)} onConfirm={choose} />
    </FieldFrame>
  );
}

/**
 * Reads the flat `TakeCustomer`, so it also works for a customer that was given with the route and
 * not picked here.
 */
function ChosenCustomer({ customer }: { customer: TakeCustomer }) {
  const { name, customerAvatar, intentionKvName, attributeId, statusIdName, myCustomerNo } = customer;
  // `Number` lets an id that arrives as a numeric string match the constant too.
  const isPrivate = Number(attributeId) === customerAttributes.private;
  // An id other than the private one gives the tag 公客, but a missing id gives no tag. Such gaps
  // are filtered out below, and with no tags left the list gets 无标签 as its text.
  const tags = [intentionKvName, attributeId && (isPrivate ? '私客' : '公客'), statusIdName];
  // Copies the customer number, the same value that is sent as `customerId` when the viewing is
  // created.
  const copy = () => {
    copyText(myCustomerNo);
    Toast.show('复制成功');
  };
  return (
    <View style={styles.customer}>
      <View style={styles.person}>
        <Avatar size={40} photo={customerAvatar} />
        <View style={styles.texts}>
          <Txt bold numberOfLines={2}>
            {name || '—'}
          </Txt>
          <TagList tint small wrap text="无标签" tags={tags.filter((tag): tag is string => Boolean(tag))} />
        </View>
        <FieldAction icon={Copy} label="复制客户编号" onPress={copy} />
      </View>
      <View style={styles.days}>
        <Txt size={12} color="c9">
          委托日期：{dayOf(customer.entrustDate) || '—'}
        </Txt>
        <Txt size={12} color="c9">
          最新跟进日期：{dayOf(customer.followDate) || '—'}
        </Txt>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  customer: { gap: 10, paddingHorizontal: 12, paddingBottom: 12 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 6 },
  days: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 6,
    paddingTop: 10,
    borderTopWidth: 1,
    borderColor: colors.cf6,
  },
});
