/*
 * Shows a web page inside the app and offers to share it. The page on screen and the shared links
 * start from one address but differ in what is added: the one shown is marked read-only, the
 * shared ones carry the user's id. When loading fails, an error view takes the place of the page
 * until the user tries again.
 */
import Share from 'lucide-react-native/icons/share-2';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NetError } from '@/components/list/NetError';
import { consumerPage } from '@/components/share/consumerPage';
import { ShareSheet, type ShareSheetHandle } from '@/components/share/ShareSheet';
import { withEid } from '@/components/share/shareLink';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { setting } from '@/platform/settings';
import { WebPage } from '@/platform/webPage';
import { useAppInfo } from '@/store/useAppInfo';

/**
 * Built once when the module loads. The screen appends "?readOnly=true" to it, so it must not have
 * a query of its own.
 */
const address = consumerPage(undefined, 'settled-tob');
/** The colour of the web page below. */
const blue = '#48ABFE';

/** A web page that recruits city agents. When it is shared, its address names the user. */
export function UrbanSettled({ navigation, title }: ScreenProps<'UrbanSettled'>) {
  // Selects just the id from the store; it is read at render, so a share uses the current one.
  const employeeId = useAppInfo(({ eId }) => eId);
  // The web page is unmounted while this is true. Setting it back to false mounts a fresh one, and
  // that is what loads the address again.
  const [failed, setFailed] = useState(false);
  const sheet = useRef<ShareSheetHandle>(null);

  // The id goes into both the web address and the mini-program style path, so either way of
  // opening the share names the user. Before the sheet is mounted the ref is null and the call
  // does nothing.
  const share = () =>
    sheet.current?.share(undefined, {
      title: '卖房子-缺客户 找Tesmora',
      description: '招募城市代理商,Tesmora-专业的房地产SAAS获客软件',
      img: setting('RECRUITMENT_PICTURE'),
      url: withEid(address, employeeId),
      path: withEid('pages/SettledTob/index', employeeId),
    });

  return (
    <Page backgroundColor={blue}>
      <Header
        title={title}
        backgroundColor={blue}
        textColor={colors.cf}
        goBack={navigation.goBack}
        right={<HeaderAction icon={Share} label="分享" color="cf" onPress={share} />}
      />
      <View style={[styles.page, failed && styles.failed]}>
        {failed && <NetError refresh={() => setFailed(false)} />}
        {!failed && <WebPage url={`${address}?readOnly=true`} onFail={() => setFailed(true)} />}
      </View>
      <ShareSheet ref={sheet} limits={['wechat', 'friends', 'link']} />
    </Page>
  );
}

/**
 * The error view gets a background of its own, since it would otherwise stand on the blue of the
 * page.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  failed: { backgroundColor: colors.cf },
});
