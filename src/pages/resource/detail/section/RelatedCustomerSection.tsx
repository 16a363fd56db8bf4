/*
 * Shows what a lead was turned into, as one card holding a list. Each relation carries a number
 * and its details, and the number alone decides the row: when `houseKindOf` finds a house kind in
 * it, a `HouseBrief` is drawn, otherwise a customer card. The customer card unpacks the contact
 * from JSON, derives its tags and opens the customer's page on a tap. Nothing is loaded here, as
 * the caller hands in all relations.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { ContactBase } from '@/api/record/customer/customer';
import { houseKindOf } from '@/api/record/house/houseKind';
import { shortened } from '@/api/value/format';
import { readJson } from '@/api/value/readJson';
import { CustomerBadges } from '@/components/record/customer/CustomerBadges';
import { SexMark } from '@/components/record/SexMark';
import { Card } from '@/components/ui/Card';
import { SectionCard } from '@/components/ui/SectionCard';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { useTimeAgo } from '@/components/ui/time/useTimeAgo';
import type { LeadRelation, NamedCustomer } from '../leadInfo';
import { HouseBrief } from './HouseBrief';

/** The customers and listings that a lead was turned into. */
export function RelatedCustomerSection({ relations }: { relations: LeadRelation[] }) {
  // A lead with no relations gets no card at all, not an empty one with a title.
  if (!relations.length) return null;
  return (
    <SectionCard title="客源信息">
      <View style={styles.list}>
        {relations.map(({ number, info }) =>
          houseKindOf(number) ? (
            <HouseBrief key={number} houseNo={number} house={info} />
          ) : (
            <RelatedCustomerCard key={number} myCustomerNo={number} customer={info} />
          ),
        )}
      </View>
    </SectionCard>
  );
}

interface RelatedCustomerCardProps {
  myCustomerNo: string;
  customer: NamedCustomer;
}

/**
 * Limit handed to `shortened`. The name is held to one line besides, so a narrow screen may cut it
 * earlier.
 */
const longestName = 15;

/**
 * The order of the spread for `CustomerBadges` matters: an `id` inside `customer` would win over
 * `myCustomerNo`, while `myCustomerNo` and `statusIdName` come later and replace the customer's
 * own.
 */
function RelatedCustomerCard({ myCustomerNo, customer }: RelatedCustomerCardProps) {
  const navigation = useNavigation<Navigation>();
  const { statusName, followDate, entrustDate, intentionKvName, callNum } = customer;
  const { name = '', avatar, sex } = readJson<ContactBase>(customer.contactsBase);
  const followed = useTimeAgo(followDate);
  // Zero, missing and non-numeric call counts give no tag, since `Number` turns them into 0 or
  // NaN. An intention "A" with 3 calls gives ["A", "接通3次"]; with neither, the list is empty and
  // `TagList` gets "暂无" as its text.
  const tags = [...(intentionKvName ? [intentionKvName] : []), ...(Number(callNum) ? [`接通${callNum}次`] : [])];
  return (
    <Card style={styles.card} onPress={() => navigation.push('CustomerDetail', { id: myCustomerNo })}>
      <View style={[styles.row, styles.head]}>
        <CustomerBadges info={{ id: myCustomerNo, ...customer, myCustomerNo, statusIdName: statusName || '未知' }} />
        <Txt size={12} color="c6">
          跟进：{followed}
        </Txt>
      </View>
      <View style={styles.row}>
        <Avatar size={20} photo={avatar} sex={sex} />
        <Txt numberOfLines={1} style={styles.name}>
          {shortened(name, longestName) || '—'}
        </Txt>
        <SexMark sex={sex} />
        <Txt size={12} color="c9" style={styles.date}>
          委托：{entrustDate?.split(' ')[0] || '—'}
        </Txt>
      </View>
      <View style={styles.tags}>
        <TagList tint small tags={tags} text="暂无" />
      </View>
    </Card>
  );
}

/**
 * The 26 of `tags` is the avatar's 20 plus the row's gap of 6, so the tags start where the name
 * does. Change the three together.
 */
const styles = StyleSheet.create({
  list: { gap: 10, padding: 10 },
  card: { gap: 10, borderWidth: 1, borderColor: colors.ce },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  head: { paddingBottom: 10, borderBottomWidth: 1, borderColor: colors.cf6 },
  name: { flexShrink: 1 },
  date: { marginLeft: 'auto' },
  /** Below the name. */
  tags: { paddingLeft: 26 },
});
