/*
 * Heads a follow-up with its customer: avatar, name, time since the last follow-up and a few tags.
 * All of it comes from the customer info inside the record, so nothing is loaded here, and a press
 * opens the customer's page.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { type ContactBase, customerAttributes } from '@/api/record/customer/customer';
import type { FollowUpRecord } from '@/api/record/follow/followUp';
import { readJson } from '@/api/value/readJson';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { useTimeAgo } from '@/components/ui/time/useTimeAgo';

/** Whom a follow-up is about. */
export function FollowCustomer({ info }: { info: FollowUpRecord }) {
  const { myCustomerNo = '', myCustomerNoInfo: customer } = info;
  const navigation = useNavigation<Navigation>();
  // Must stay above the early return, as React needs the same hooks in the same order on each
  // render. That is why the customer is still optional here.
  const followed = useTimeAgo(customer?.followDate);
  if (!customer) return null;
  // `contactsBase` is JSON text, parsed below for the name alone; an empty or missing name reads
  // 未知.
  const { contactsBase, customerAvatar, attributeId, intentionKvName, statusName } = customer;
  // The attribute is turned into a number before the strict comparison. Whatever isn't the private
  // one reads 公客, even a missing attribute, which becomes NaN. The other two may be empty and are
  // dropped when the list is rendered.
  const tags = [Number(attributeId) === customerAttributes.private ? '私客' : '公客', intentionKvName, statusName];
  return (
    <Touch style={styles.row} onPress={() => navigation.push('CustomerDetail', { id: myCustomerNo })}>
      <Avatar size={40} photo={customerAvatar} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Txt bold numberOfLines={1} style={styles.name}>
            {readJson<ContactBase>(contactsBase).name || '未知'}
          </Txt>
          <Txt size={12} color="c9">
            跟进：{followed}
          </Txt>
        </View>
        <TagList tint small tags={tags.flatMap((tag) => tag || [])} />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingBottom: 10, borderBottomWidth: 1, borderColor: colors.cf6 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
