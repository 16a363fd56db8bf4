/*
 * Loads the sign-in records that belong to this device's MAC address and lists them, so that a tap
 * on one sends it back as an encrypted sign-in. The request runs on mount and again when the
 * address changes; its answer sets the accounts and the failed flag, and these two decide between
 * the list, a retry line and the empty text. A tap has to pass a gate before its text is encrypted
 * and handed to the sign-in hook, whose company picker is rendered below the panel.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isApproval, platformCompanyId } from '@/api/appConfig';
import { type LoginRecordEntry, signInWays } from '@/api/record/app/signIn';
import { request } from '@/api/request';
import { rsaEncrypt } from '@/api/rsa';
import { randomText } from '@/api/value/randomText';
import { retryLine } from '@/components/ui/screen/LoadBoundary';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { hasAgreed } from '../steps/hasAgreed';
import { useSignIn } from '../steps/useSignIn';
import { useSignInGate } from '../steps/useSignInGate';
import { LoginHistoryRow, type RememberedAccount } from './LoginHistoryRow';

/** The accounts that have signed in on this device; a tap signs one in again. */
export function LoginHistory({ marginTop = 16 }: { marginTop?: number }) {
  const macAddress = useAppInfo(({ deviceInfo }) => deviceInfo.macAddress);
  const [accounts, setAccounts] = useState<RememberedAccount[]>([]);
  const [failed, setFailed] = useState(false);
  const { mayGo } = useSignInGate('any');
  const { signIn, signingIn, companyPicker } = useSignIn();

  // Without an address nothing is requested and the empty text shows; once the address arrives,
  // the callback changes and the effect below runs it again.
  const load = useCallback(() => {
    if (!macAddress) return;
    request({
      fetchName: 'loginRecord',
      params: { macAddress: rsaEncrypt(macAddress) },
      // The record is spread last, so its own fields win over those of the name entry; an employee
      // id without an entry spreads undefined, which adds nothing.
      success: (entries, names) => setAccounts(entries.map((entry) => ({ ...names[entry.employeeId], ...entry }))),
      fail: () => {},
      // A later success clears the flag, and a failure leaves accounts that are already listed in
      // place.
      final: (ok) => setFailed(!ok),
    });
  }, [macAddress]);
  useEffect(load, [load]);

  const enter = async ({ employeeId, companyId }: LoginRecordEntry) => {
    const inReview = isApproval && companyId === platformCompanyId;
    if (!(inReview ? hasAgreed() : await mayGo())) return;
    // Rounding gives 0, 1 or 2, so the length asked for is 6 to 8: a random 0.3 gives round(0.6) =
    // 1, hence 7.
    const filling = randomText(6 + Math.round(2 * Math.random()));
    const loginHistory = rsaEncrypt([macAddress, employeeId, companyId, filling].join('|'));
    signIn({ type: signInWays.history, companyId, loginHistory });
  };

  return (
    <View style={[styles.room, accounts.length > 0 && styles.filled, { marginTop }]}>
      <View style={styles.panel}>
        <Txt size={12} color="c9">
          历史登录
        </Txt>
        {failed && !accounts.length && retryLine(load)}
        {accounts.length ? (
          <ScrollView nestedScrollEnabled style={styles.list}>
            {accounts.map((account) => (
              <LoginHistoryRow key={account.id} account={account} disabled={signingIn} onPress={() => enter(account)} />
            ))}
          </ScrollView>
        ) : (
          !failed && (
            <Txt size={12} color="caf" style={styles.empty}>
              当前设备暂无历史登录信息
            </Txt>
          )
        )}
      </View>
      {companyPicker}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flexGrow: 1, flexBasis: 112, paddingHorizontal: 32 },
  // Two accounts show even where the page has to scroll.
  filled: { flexBasis: 148 },
  panel: {
    flexShrink: 1,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf9,
  },
  list: { flexGrow: 0, flexShrink: 1 },
  empty: { textAlign: 'center', paddingVertical: 28 },
});
