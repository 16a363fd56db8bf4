/*
 * Builds the account tab from one getMyInfo record, which the profile header and the wallet card
 * share. The record is fetched again on a 'mine' refresh event or when the user pulls the page
 * down. The parts that open pages get the same gotoPage, so navigation passes through one place.
 * With isApproval set, the activity bar and the wallet are left out.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { isApproval } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import { useRecord } from '@/components/record/useRecord';
import { notYet } from '@/components/ui/notYet';
import { AnimatedHeaderScrollView } from '@/components/ui/screen/AnimatedHeaderScrollView';
import { Page } from '@/components/ui/screen/Page';
import type { Navigation } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { AboutCard } from './AboutCard';
import type { GotoPage } from './entry';
import { MineActivityBar } from './MineActivityBar';
import { MineMenu } from './MineMenu';
import { ProfileHeader } from './ProfileHeader';
import { SignOutPanel } from './SignOutPanel';
import { WalletCard } from './WalletCard';

/** The last tab of the home screen: the user's account, and the menu of what they manage. */
export function Mine() {
  const navigation = useNavigation<Navigation>();
  const { data: info, loading, error, refresh } = useRecord({ fetchName: 'getMyInfo' });
  useRefreshListener('mine', refresh);

  // Marks a refresh that the user asked for, so loads from 'mine' events end without a toast. A
  // ref does this without drawing the page again.
  const pulled = useRef(false);
  useEffect(() => {
    if (loading || !pulled.current) return;
    // Cleared on failure too, or a later load in the background would announce a success that
    // nobody asked for.
    pulled.current = false;
    if (!error) Toast.show('刷新成功', { duration: 500 });
  }, [loading, error]);
  const pull = () => {
    pulled.current = true;
    refresh();
  };

  // Entries without a page of their own pass undefined and get notYet().
  const gotoPage: GotoPage = (open) => (open ? open(navigation) : notYet());
  return (
    <Page immersion backgroundColor={colors.bg}>
      <AnimatedHeaderScrollView onRefresh={pull}>
        <ProfileHeader info={info} gotoPage={gotoPage} />
        <View style={styles.cards}>
          {!isApproval && <MineActivityBar gotoPage={gotoPage} />}
          {!isApproval && <WalletCard info={info} gotoPage={gotoPage} />}
          <MineMenu gotoPage={gotoPage} />
          <AboutCard gotoPage={gotoPage} />
          <SignOutPanel />
        </View>
      </AnimatedHeaderScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ cards: { paddingHorizontal: spacings.page, paddingBottom: spacings.raisedTab } });
