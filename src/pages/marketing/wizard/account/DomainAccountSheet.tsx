/*
 * Lets the user pick accounts in two columns: websites on the left, the accounts of the current
 * website on the right. The choice is collected in local state across websites, and reaches the
 * caller through onChange only on confirming. The columns are derived from the loaded sites on
 * each render, so they fill in by themselves when loading ends.
 */
import { StyleSheet, View } from 'react-native';
import type { PromoEngine } from '@/api/record/marketing/campaign';
import type { PageOf } from '@/api/record/page';
import type { ApplicationRecord } from '@/api/record/setting/application';
import { OptionColumn } from '@/components/filter/panel/OptionColumn';
import { Empty } from '@/components/list/Empty';
import type { LoadedRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Popup } from '@/components/ui/dialog/Popup';
import { useKeptState } from '@/components/ui/dialog/useKeptState';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { colors } from '@/components/ui/theme';
import type { PromoAccount } from '../marketingForm';
import { accountOptions } from './accountOptions';

interface DomainAccountSheetProps {
  visible: boolean;
  /**
   * May still be loading when the sheet opens; WhenLoaded wraps the columns for that reason.
   */
  sites: LoadedRecord<PageOf<ApplicationRecord>>;
  engine: PromoEngine;
  /** In the order in which they were chosen. */
  onChange(chosen: PromoAccount[]): void;
  onClose(): void;
}

/** Chooses accounts at one search engine, out of those of all the firm's websites. */
export const DomainAccountSheet = ({ visible, onClose, ...props }: DomainAccountSheetProps) => (
  <Popup visible={visible} title="选择域名账户" onClose={onClose}>
    <Accounts {...props} onClose={onClose} />
  </Popup>
);

/**
 * The rows of the right column carry an extra id and name for OptionColumn. Both are stripped
 * again before toggle, so that the chosen list holds plain accounts.
 */
function Accounts({ sites, engine, onChange, onClose }: Omit<DomainAccountSheetProps, 'visible'>) {
  // While the sites have no data, this is an empty list.
  const groups = accountOptions(sites.data?.records, engine);
  // Only the website's domain is kept, not its group, because the groups are built anew on each
  // render.
  const [domain, setDomain] = useKeptState<string | undefined>('domain', undefined);
  const [chosen, setChosen] = useKeptState<PromoAccount[]>('chosen', []);
  // Falls back to the first website when none was tapped yet, or when the tapped one is no longer
  // among the groups. It is undefined only if there are no groups at all, and then the empty text
  // shows.
  const current = groups.find((group) => group.domain === domain) ?? groups[0];

  // Takes the account out and compares lengths to learn whether it was chosen. With a and b
  // chosen, picking a leaves one of two, so b alone is stored; picking c removes nothing, so c is
  // appended, which keeps the order of choosing.
  const toggle = (picked: PromoAccount) => {
    // Accounts are matched by account name alone, whatever their website.
    const others = chosen.filter(({ account }) => account !== picked.account);
    setChosen(others.length < chosen.length ? others : [...chosen, picked]);
  };
  // Runs only with at least one account chosen, since the button is disabled otherwise.
  const confirm = () => {
    onClose();
    onChange(chosen);
  };

  return (
    <>
      <View style={styles.body}>
        <WhenLoaded record={sites}>
          {current ? (
            <View style={styles.columns}>
              <View style={styles.domains}>
                <OptionColumn
                  options={groups.map((group) => ({
                    id: group.domain,
                    name: group.shareDomain ? `共享 ${group.domain}` : group.domain,
                  }))}
                  isChosen={(id) => id === current.domain}
                  onPress={({ id }) => setDomain(id)}
                />
              </View>
              <OptionColumn
                multiple
                options={current.accounts.map((one) => ({ ...one, id: one.account, name: one.account }))}
                isChosen={(id) => chosen.some(({ account }) => account === id)}
                onPress={({ id, name, ...account }) => toggle(account)}
              />
            </View>
          ) : (
            <Empty tips="无可选域名" />
          )}
        </WhenLoaded>
      </View>
      <BottomActions
        rightText={chosen.length ? `确定（已选${chosen.length}个）` : '确定'}
        disabled={!chosen.length}
        onLeft={onClose}
        onRight={confirm}
      />
    </>
  );
}

const styles = StyleSheet.create({
  body: { height: 320, flexShrink: 1 },
  columns: { flex: 1, flexDirection: 'row' },
  domains: { flex: 1.2, backgroundColor: colors.cf9 },
});
