/*
 * Draws one customer as a narrow card with the avatar across its top edge. Name and sex come out
 * of the JSON in `contactsBase`, the rest from the record itself. As each field may be missing,
 * texts fall back to a dash and absent tags are left out.
 */
import { StyleSheet, View } from 'react-native';
import type { ContactBase, CustomerRecord } from '@/api/record/customer/customer';
import { readJson } from '@/api/value/readJson';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, radii } from '@/components/ui/theme';
import { useTimeAgo } from '@/components/ui/time/useTimeAgo';

interface CalledCustomerProps {
  customer: Partial<CustomerRecord> & { statusName?: string };
  onPress(): void;
}

/** A customer whom a robot calls. */
export function CalledCustomer({ customer, onPress }: CalledCustomerProps) {
  const { name, sex } = readJson<ContactBase>(customer.contactsBase);
  const { intentionKvName, statusName, entrustDate, followDate } = customer;
  const followed = useTimeAgo(followDate);
  // `flatMap` drops an empty tag, since an empty list adds nothing. With no intention known, two
  // tags remain.
  const tags = [intentionKvName, statusName, '本公司客户'].flatMap((tag) => tag || []);
  return (
    <Touch style={styles.place} onPress={onPress}>
      <View style={styles.card}>
        <Txt bold numberOfLines={1}>
          {name || '—'}
        </Txt>
        <TagList tint small wrap bgColor={colors.bg3} color={colors.primary} tags={tags} />
        <Txt size={12} color="c9">
          委托：{entrustDate?.split(' ')[0] || '—'}
        </Txt>
        <Txt size={12} color="c9">
          跟进：{followed}
        </Txt>
      </View>
      <Avatar size={avatarSize} photo={customer.customerAvatar} sex={sex} style={styles.avatar} />
    </Touch>
  );
}

/**
 * The component above reads this only when it renders, but `styles` reads it while the module
 * loads, so it must stay before `styles`.
 */
const avatarSize = 40;

/**
 * The padding of 20 in `place` lowers the card by half the avatar, which is pinned to the top and
 * so covers the card's upper edge. Inside the card 20 + 6 = 26 keeps the name clear of the lower
 * half.
 */
const styles = StyleSheet.create({
  place: { width: 180, paddingTop: avatarSize / 2 },
  card: {
    flex: 1,
    gap: 6,
    paddingTop: avatarSize / 2 + 6,
    paddingHorizontal: 10,
    paddingBottom: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  avatar: { position: 'absolute', top: 0, left: 10 },
});
