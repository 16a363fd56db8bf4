/*
 * Draws the settings menu, whose cards and rows settingMenu works out from the platform flag, the
 * menu rights and the approval setting. Pressing a row opens it, and rows marked unlocks also
 * count their presses. Enough of these set showConfig in the store, which brings up DevPanel below
 * the menu.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { isApproval } from '@/api/appConfig';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useMenuRights } from '@/store/rights';
import { updateInfo } from '@/store/section/commonInfo';
import { store } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { DevPanel } from './DevPanel';
import { type SettingRow, settingMenu } from './settingMenu';

/**
 * The 31st counted press unlocks, since the count is raised before it is compared.
 */
const tapsToUnlock = 31;

/** The menu of settings. */
export function SystemSetting({ navigation }: ScreenProps<'SystemSetting'>) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const showConfig = useAppInfo((info) => info.showConfig);
  const isAllowed = useMenuRights();
  // A ref, because the count isn't shown and needs no new render. It starts from 0 again when the
  // page is mounted anew, and presses on other rows don't reset it.
  const taps = useRef(0);

  const open = (row: SettingRow) => {
    if (row.open) row.open(navigation);
    else notYet();
    // Once showConfig is set there is nothing left to count, so later presses only open the row.
    if (!row.unlocks || showConfig) return;
    taps.current += 1;
    if (taps.current >= tapsToUnlock) store.dispatch(updateInfo({ showConfig: true }));
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="设置" goBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {settingMenu({ isPlatform, isApproval, isAllowed }).map((rows) => (
          <Card apart key={rows[0]?.label} style={styles.card}>
            {rows.map((row, i) => (
              <ChoiceRow
                key={row.label}
                hiddenCard
                underLine={i < rows.length - 1}
                label={row.label}
                placeholder=""
                repeats={row.unlocks}
                onPress={() => open(row)}
              />
            ))}
          </Card>
        ))}
        {showConfig && <DevPanel />}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: spacings.card },
  card: { padding: 0, overflow: 'hidden' },
});
