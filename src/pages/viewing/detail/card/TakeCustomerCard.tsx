/*
 * Shows the customer of a viewing with tags and dates, opens the customer's page and copies the
 * customer's number. The facts come from `customerIdInfo` and from the JSON text in its
 * `contactsBase`. When `edit` is given, a link opens a picker, and the choice goes to `edit` as
 * the new `customerId`; the card keeps no copy of it and goes on drawing what `viewing` says.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import type { TakeLookDetail } from '@/api/record/viewing/takeLook';
import { Toast } from '@/api/toast';
import { dayOf } from '@/api/value/format';
import { readJson } from '@/api/value/readJson';
import { CustomerPickerModal } from '@/components/record/customer/CustomerPickerModal';
import { EditLink } from '@/components/ui/button/EditLink';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, spacings } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import type { EditViewing } from '../useViewingEdit';

interface TakeCustomerCardProps {
  viewing: TakeLookDetail;
  /** Missing while nothing can be changed. */
  edit?: EditViewing;
}

/** For whom a viewing was made. */
export function TakeCustomerCard({ viewing, edit }: TakeCustomerCardProps) {
  // An absent id becomes '', which disables the way to the customer's page. An absent customer
  // becomes an empty object, so that the reads below give undefined instead of throwing and the
  // card shows dashes.
  const { customerId = '', customerIdInfo: customer = {} } = viewing;
  const navigation = useNavigation<Navigation>();
  const [choosing, setChoosing] = useState(false);
  // The name has no other source than this text, while `avatar` is only used when the customer has
  // no `customerAvatar`.
  const { name, avatar } = readJson<ContactBase>(customer.contactsBase);
  // A missing name is dropped so that it leaves no blank tag: with only the status known the list
  // has one entry, with neither it is empty and 无标签 is passed along as the text.
  const tags = [customer.intentionKvName, customer.statusName].filter((tag) => tag !== undefined);

  // The card shows only the words 客户编号; what is copied is the id behind them.
  const copy = () => {
    copyText(customerId);
    Toast.show('复制成功');
  };

  // Without `edit` a plain arrow takes the link's place, and as nothing else sets `choosing` to
  // true, the picker stays closed. Of the picker's list only the first entry counts, and an empty
  // list changes nothing. The entry's `myCustomerNo` is what the viewing stores as `customerId`.
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <Touch
          accessibilityLabel="客户详情"
          disabled={!customerId}
          style={styles.person}
          onPress={() => navigation.push('CustomerDetail', { id: customerId })}
        >
          <Avatar size={40} photo={customer.customerAvatar || avatar} />
          <Txt size={16} bold numberOfLines={2} style={styles.name}>
            {name || '—'}
          </Txt>
        </Touch>
        <Touch hitSlop={10} style={styles.number} onPress={copy}>
          <Txt size={12} color="primary">
            客户编号
          </Txt>
        </Touch>
        <View style={styles.end}>
          {edit ? (
            <EditLink label="更换客户" onPress={() => setChoosing(true)} />
          ) : (
            <ChevronRight size={16} color={colors.cc} />
          )}
        </View>
      </View>
      <TagList tags={tags} text="无标签" tint small />
      <View style={styles.dates}>
        <Txt size={12} color="c9">
          委托日期：{dayOf(customer.entrustDate) || '—'}
        </Txt>
        <Txt size={12} color="c9">
          跟进日期：{dayOf(customer.followDate) || '—'}
        </Txt>
      </View>
      <CustomerPickerModal
        visible={choosing}
        title="选择客户"
        onClose={() => setChoosing(false)}
        onConfirm={([chosen]) => chosen && edit?.({ customerId: chosen.myCustomerNo })}
      />
    </Card>
  );
}

/**
 * `person` and `name` may shrink, so a long name wraps within its two lines before it pushes the
 * number or the link out of the row. `end` takes the room left over by a short name and keeps its
 * content at the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  dates: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  person: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
  number: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, backgroundColor: colors.bg3 },
  end: { flexGrow: 1, alignItems: 'flex-end' },
});
