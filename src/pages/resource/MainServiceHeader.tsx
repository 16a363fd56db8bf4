/*
 * Draws the row of back button and tabs above the lists. It holds no selection of its own: the
 * active key comes in as a prop, and a press navigates to MainService with the key of the pressed
 * tab. The position of the active tab decides how its neighbours are shaped, and the back button
 * takes part as the shape before the first tab.
 */
import { useNavigation } from '@react-navigation/native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/ui/screen/leave/BackButton';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { ActiveHeaderTab, HeaderTabShape } from './HeaderTabShape';
import type { MainServiceTab } from './mainServiceTabs';

interface MainServiceHeaderProps {
  tabs: readonly MainServiceTab[];
  /** Key of the active tab. */
  active?: string;
}

/** The way back, and a tab for each list. */
export function MainServiceHeader({ tabs, active }: MainServiceHeaderProps) {
  const navigation = useNavigation<Navigation>();
  // Added to the top margin, so that the row starts 12 below the bar's height.
  const barHeight = useAppInfo((info) => info.barHeight);
  // With three tabs and the second active this is 1: tab 0 gets beforeActive, tab 2 afterActive.
  // An unknown key gives -1, and then -1 + 1 would match tab 0, which is why afterActive also asks
  // for activeAt >= 0.
  const activeAt = tabs.findIndex(({ key }) => key === active);

  return (
    <View style={[styles.header, { marginTop: barHeight + 12 }]} accessibilityRole="tablist">
      <BackButton style={styles.back} onPress={navigation.goBack}>
        <HeaderTabShape isFirst beforeActive={activeAt === 0}>
          <ArrowLeft size={20} color={colors.cf} />
        </HeaderTabShape>
      </BackButton>
      {tabs.map((tab, at) => (
        <Touch
          key={tab.key}
          accessibilityRole="tab"
          accessibilityState={{ selected: at === activeAt }}
          pressedOpacity={1}
          style={styles.tab}
          onPress={() => navigation.navigate('MainService', { screen: tab.key })}
        >
          {at === activeAt ? (
            <ActiveHeaderTab label={tab.label} />
          ) : (
            <HeaderTabShape
              isLast={at === tabs.length - 1}
              beforeActive={at === activeAt - 1}
              afterActive={activeAt >= 0 && at === activeAt + 1}
            >
              <Txt color="cf" allowFontScaling={false}>
                {tab.label}
              </Txt>
            </HeaderTabShape>
          )}
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as the filters below, into which the active tab runs.
  header: { flexDirection: 'row', height: 44, marginHorizontal: spacings.page },
  back: { width: 44 },
  tab: { flex: 1 },
});
