/*
 * Draws one remembered account as a touchable row with portrait, name, company and up to two tags.
 * Two separate states block the tap: an expired record strikes its texts through, while the
 * parent's disabled flag dims the row.
 */
import { StyleSheet, View } from 'react-native';
import { soloCompanyId } from '@/api/appConfig';
import type { LoginRecordEntry } from '@/api/record/app/signIn';
import type { NameRecord } from '@/api/record/names';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

/**
 * One flat object, which LoginHistory merges from a record and the name entry of the same employee
 * id.
 */
export type RememberedAccount = LoginRecordEntry & NameRecord & { companyName?: string };

interface LoginHistoryRowProps {
  account: RememberedAccount;
  /**
   * LoginHistory passes its signingIn here for each row, so no second account can be tapped while
   * one is signing in.
   */
  disabled: boolean;
  onPress(): void;
}

export function LoginHistoryRow({ account, disabled, onPress }: LoginHistoryRowProps) {
  const { name, companyName, companyId, photo, gender } = account;
  // The flag goes through Number first because the text "0" is truthy by itself: "0" gives false
  // and "1" gives true. A missing flag becomes NaN, which also counts as not expired.
  const expired = Boolean(Number(account.loginFlag));
  const struck = expired ? styles.struck : undefined;
  return (
    <Touch style={[styles.row, disabled && styles.waiting]} disabled={disabled || expired} onPress={onPress}>
      <Avatar size={36} photo={photo} sex={gender} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Txt numberOfLines={1} style={[styles.name, struck]}>
            {name}
          </Txt>
          {Boolean(expired) && <Tag label="已失效" color={colors.c9} ground={colors.cf6} />}
          {companyId === soloCompanyId && <Tag label="个人" color={colors.primary} ground={colors.bg3} />}
        </View>
        <Txt size={12} color="c9" style={struck}>
          {companyName}
        </Txt>
      </View>
    </Touch>
  );
}

const Tag = ({ label, color, ground }: { label: string; color: string; ground: string }) => (
  <Txt size={10} style={[styles.tag, { color, backgroundColor: ground }]}>
    {label}
  </Txt>
);

/**
 * Only the name may shrink on its line, so a long one is cut and the tags beside it stay whole.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  waiting: { opacity: 0.5 },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  struck: { color: colors.caf, textDecorationLine: 'line-through' },
  tag: { flexShrink: 0, paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
});
