import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isApproval } from '@/api/appConfig';
import { FitTxt } from '@/components/ui/FitTxt';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { setting } from '@/platform/settings';
import { hasPermission } from '@/store/rights';
import { useAppState } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';
import { entriesFor, iconEntries, pictureEntries, type QuickEntry } from './quickEntries';

const guarded = [...pictureEntries, ...iconEntries].flatMap(({ menuId }) => menuId ?? []);

/** The menu of the areas that this user works with. */
export function WorkStationMenu() {
  const navigation = useNavigation<Navigation>();
  const cId = useAppInfo((info) => info.cId);
  const isSolo = useAppInfo((info) => info.isSolo);
  // Joined to one text, so that the menu is drawn again only when these rights change.
  const allowed = useAppState(() => guarded.filter((menuId) => hasPermission(menuId)).join());
  const viewer = {
    cId,
    isSolo,
    isApproval,
    partnerCompanyId: setting('FOOTPRINT_COMPANY'),
    isAllowed: (menuId: string) => allowed.includes(menuId),
  };
  const pictures = entriesFor(pictureEntries, viewer);
  // The icons stand in the same columns as the pictures above them.
  const width = `${100 / pictures.length}%` as const;

  const cell = (entry: QuickEntry, mark: ReactNode) => (
    <Touch
      key={entry.key}
      style={[styles.entry, { width }]}
      onPress={() => (entry.open ? entry.open(navigation) : notYet())}
    >
      {mark}
      <FitTxt size={12} color={'picture' in entry ? 'c3' : 'c6'} style={styles.label}>
        {entry.label}
      </FitTxt>
    </Touch>
  );
  return (
    <View style={styles.menu}>
      {pictures.map((entry) => cell(entry, <Image source={entry.picture} style={styles.picture} />))}
      {entriesFor(iconEntries, viewer).map((entry) => cell(entry, <entry.icon size={24} color={colors.c6} />))}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingVertical: 16, marginHorizontal: 8 },
  entry: { alignItems: 'center', gap: 6 },
  // The longest name just passes its cell on narrow screens.
  label: { marginHorizontal: -6, maxWidth: '120%' },
  picture: { width: 40, height: 40 },
});
