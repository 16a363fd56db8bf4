/*
 * Draws the bar at the top of the workstation with the city, a search field, the button for
 * clocking in and the one for the guide. It is positioned absolutely below the status bar, so the
 * content has to keep `headerHeight` free by itself, as the banner does with its padding.
 * `CityName` reads the city's code from the store and looks up the name for it.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Clock from 'lucide-react-native/icons/clock';
import MapPin from 'lucide-react-native/icons/map-pin';
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import { useNames } from '@/components/picker/useNames';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { notYet } from '@/components/ui/notYet';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TxtInput } from '@/components/ui/TxtInput';
import { colors, spacings } from '@/components/ui/theme';
import { cityOfToday } from '@/store/section/tempCity';
import { useAppState } from '@/store/store';
import { useAppInfo } from '@/store/useAppInfo';

/** The height that the content leaves free below the status bar. */
export const headerHeight = 64;

/** Floats over the workstation. */
export function WorkStationHeader() {
  const navigation = useNavigation<Navigation>();
  const barHeight = useAppInfo((info) => info.barHeight);
  const isSolo = useAppInfo((info) => info.isSolo);
  // A user whose `isSolo` isn't set yet counts as an employee, so the button is shown to them
  // unless `pushToAndroid` is on.
  const clocksIn = !isSolo && !pushToAndroid;
  return (
    <View style={[styles.header, { top: barHeight }]}>
      <CityName />
      <View style={[styles.search, !clocksIn && styles.last]}>
        <Search size={16} color={colors.cf} />
        <TxtInput
          placeholder="请搜索"
          returnKeyType="search"
          placeholderTextColor={colors.cf}
          style={styles.input}
          onSubmitEditing={notYet}
        />
      </View>
      {clocksIn && (
        <Touch style={styles.clockIn} onPress={() => navigation.push('Attendance')}>
          <Clock size={18} color={colors.cf} />
          <Txt size={12} color="cf">
            打卡
          </Txt>
        </Touch>
      )}
      <LearnGuideButton type="home" size={20} color={colors.cf} paddingL={4} paddingR={spacings.page} />
    </View>
  );
}

function CityName() {
  const code = useAppState(cityOfToday);
  // The name is undefined as long as the lookup has none for this code. The code itself is then
  // shown, and a dash if that is empty too.
  const name = useNames([code])[code]?.name;
  return (
    <View style={styles.city}>
      <MapPin size={16} color={colors.cf} style={styles.icon} />
      <Txt color="cf" numberOfLines={1} style={styles.name}>
        {name || code || '—'}
      </Txt>
      <ChevronDown size={14} color={colors.cf} style={styles.icon} />
    </View>
  );
}

/**
 * The bar is 48 high while the content leaves 64 free, so 16 remain between the two; change the
 * heights together. The city takes between 84 and 130, and within it only the name shrinks, so a
 * long one is cut off while both icons keep their size. `last` replaces the distance that the
 * clock button otherwise brings with its own left padding of 12.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', left: 0, right: 0, height: 48, flexDirection: 'row', alignItems: 'center' },
  city: { flexDirection: 'row', alignItems: 'center', gap: 3, minWidth: 84, maxWidth: 130, paddingLeft: spacings.page },
  icon: { flexShrink: 0 },
  name: { flexShrink: 1 },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 32,
    marginLeft: 10,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.28)',
  },
  last: { marginRight: spacings.page },
  input: { flex: 1, minWidth: 0, height: 32, padding: 0, color: colors.cf, fontSize: 14 },
  clockIn: { alignItems: 'center', justifyContent: 'center', height: 44, paddingLeft: 12, paddingRight: 6, gap: 2 },
});
