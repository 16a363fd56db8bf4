import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';
import { sameContent } from '@/api/value/sameContent';
import type { ScreenProps } from '@/components/ui/screen/route';
import { clearFoot, FootContext } from '@/components/ui/screen/useFoot';
import { tabOptions } from '@/components/ui/tab/tabOptions';
import { emitRefresh } from '@/store/emitRefresh';
import type { SignalKey } from '@/store/signals';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { screenOf } from '../root/screenOf';
import { BindWechatGate } from './BindWechatGate';
import { HomeTabBar } from './HomeTabBar';
import { homeTabs } from './homeTabs';
import { NewVersionIntro } from './NewVersionIntro';
import { useUnreadCounts } from './useUnreadCounts';

const Tab = createBottomTabNavigator();
const tabs = homeTabs.map((tab) => ({ ...tab, screen: screenOf(tab) }));

interface OpenRoute {
  name: string;
  params?: object;
}

/**
 * Whether the open screen already shows what a notification or a call leads to, even if its other parameters differ.
 */
function isAbout(open: OpenRoute | undefined, path: string, params: object = {}) {
  const given: Record<string, unknown> = { ...open?.params };
  const wanted: Record<string, unknown> = { ...params };
  const numbers = Object.keys(wanted).filter((key) => /^id$|(Id|ID|No)$/.test(key));
  const keys = numbers.length ? numbers : Object.keys({ ...given, ...wanted });
  return open?.name === path && keys.every((key) => sameContent(given[key], wanted[key]));
}

/** By screen, the signal that reloads it when a notification leads there once more. */
const reloadedBy: Partial<Record<string, SignalKey>> = {
  RemindDetail: 'remind',
  // Reloads the customer's follow-ups as well, where calls are listed.
  CustomerDetail: 'follow',
  CornucopiaDetail: 'lead',
  Recharge: 'mine',
  BuyResource: 'mine',
};

/** The tabs. After a sign-in, linking WeChat or an introduction may have to come first. */
export function Home({ navigation }: ScreenProps<'Home'>) {
  const showIntro = useAppInfo((info) => info.showIntro);
  const showBindWechat = useAppInfo((info) => info.showBindWechat);
  useUnreadCounts();

  if (showBindWechat) return <BindWechatGate />;
  if (showIntro) return <NewVersionIntro />;
  return (
    <>
      <Tab.Navigator
        screenOptions={tabOptions}
        screenLayout={({ children }) => <FootContext value={clearFoot}>{children}</FootContext>}
        tabBar={(props) => <HomeTabBar {...props} />}
      >
        {tabs.map(({ path, title, screen }) => (
          <Tab.Screen key={path} name={path} options={{ title }} component={screen} />
        ))}
      </Tab.Navigator>
      <SignalledScreens navigation={navigation} />
    </>
  );
}

/**
 * Opens the screens that notifications and calls ask for. A request before the tabs are rendered waits for them.
 */
function SignalledScreens({ navigation }: Pick<ScreenProps<'Home'>, 'navigation'>) {
  useRefreshListener('navigation', (signal) => {
    if (signal === true || !signal.path) return;
    const { path, params, screen } = signal;
    const { routes, index } = navigation.getState();
    const reload = reloadedBy[path];
    if (!screen && isAbout(routes[index], path, params)) return reload && emitRefresh(reload);
    navigation.dispatch(StackActions.push(path, screen ? { ...params, screen } : params));
  });
  return null;
}
