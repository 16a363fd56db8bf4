import { useNavigation } from '@react-navigation/native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { Toast } from '@/api/toast';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { usePermission } from '@/store/rights';
import { useAppInfo } from '@/store/useAppInfo';
import { ActiveHeaderTab, HeaderTabShape } from './HeaderTabShape';
import { mainServiceTabs } from './mainServiceTabs';

/** The way back, and a tab for each list. */
export function MainServiceHeader({ active }: { active?: string }) {
  const navigation = useNavigation<Navigation>();
  const barHeight = useAppInfo((info) => info.barHeight);
  const seesLeads = usePermission(menuConfig.cornucopia);
  const tabs = mainServiceTabs.filter(({ key }) => key !== 'Cornucopia' || seesLeads);
  const activeAt = tabs.findIndex(({ key }) => key === active);

  const show = (tab: (typeof tabs)[number]) =>
    tab.screen ? navigation.navigate('MainService', { screen: tab.key }) : Toast.show('开发中..');
  return (
    <View style={[styles.header, { marginTop: barHeight + 12 }]} accessibilityRole="tablist">
      <Touch style={styles.back} onPress={navigation.goBack} accessibilityLabel="返回">
        <HeaderTabShape isFirst beforeActive={activeAt === 0}>
          <ArrowLeft size={20} color={colors.cf} />
        </HeaderTabShape>
      </Touch>
      {tabs.map((tab, at) => (
        <Touch
          key={tab.key}
          accessibilityRole="tab"
          accessibilityState={{ selected: at === activeAt }}
          pressedOpacity={1}
          style={styles.tab}
          onPress={() => show(tab)}
        >
          {at === activeAt ? (
            <ActiveHeaderTab label={tab.label} />
          ) : (
            <HeaderTabShape
              isLast={at === tabs.length - 1}
              beforeActive={at === activeAt - 1}
              afterActive={activeAt >= 0 && at === activeAt + 1}
            >
              <Txt color="cf">{tab.label}</Txt>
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
