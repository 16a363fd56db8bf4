/*
 * Draws the tabs as a card inside a frame of fixed height and reports the key of the one touched.
 * It keeps no state: the page owns the active tab and passes it back in.
 */
import { StyleSheet, View } from 'react-native';
import { pushToAndroid } from '@/api/appConfig';
import { Txt } from '@/components/ui/Txt';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { colors, radii, spacings } from '@/components/ui/theme';

/**
 * Three tabs if pushToAndroid is set, otherwise five, settled once when the module loads.
 * CustomerSections compares these keys as plain strings, so a key renamed here alone would show an
 * empty tab.
 */
const tabs = [
  { label: '基础信息', key: 'basic' },
  { label: '联系人', key: 'contact' },
  { label: '客户解读', key: 'analysis' },
  ...(pushToAndroid
    ? []
    : [
        { label: '推荐房源', key: 'recommend' },
        { label: '客户协同', key: 'synergy' },
      ]),
];

/**
 * The frame's top padding of 10 plus a tab's height of 40; change them together. The page also
 * subtracts it to get the least height of the sections.
 */
export const tabBarHeight = 50;

interface CustomerDetailTabBarProps {
  activeTab: string;
  setActiveTab(key: string): void;
}

/** Chooses which part of a customer's data is shown below it. */
export const CustomerDetailTabBar = ({ activeTab, setActiveTab }: CustomerDetailTabBarProps) => (
  <View style={styles.frame}>
    <View style={styles.card}>
      <TabStrip
        tabs={tabs}
        gutter={8}
        activeTab={activeTab}
        changeTab={({ key }) => setActiveTab(key)}
        renderItem={({ label }, isActive) => (
          <View style={styles.tab}>
            {isActive && <View style={styles.mark} />}
            <Txt color={isActive ? 'primary' : 'c9'}>{label}</Txt>
          </View>
        )}
      />
    </View>
  </View>
);

/**
 * The mark covers 22 to 30 of a tab's 40, across the lower part of the label. It is drawn before
 * the label and so lies behind it.
 */
const styles = StyleSheet.create({
  // It stays at the top while the sections pass below it.
  frame: { height: tabBarHeight, paddingTop: 10, paddingHorizontal: spacings.page, backgroundColor: colors.bg },
  card: { borderRadius: radii.card, backgroundColor: colors.cf, overflow: 'hidden' },
  tab: { height: 40, justifyContent: 'center' },
  mark: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 10,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.bg4,
  },
});
