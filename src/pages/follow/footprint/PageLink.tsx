import { StyleSheet } from 'react-native';
import { Toast } from '../../../api/toast';
import { Touch } from '../../../components/ui/Touch';
import { Txt } from '../../../components/ui/Txt';
import { openLink } from '../../../platform/links';

/** The page that was visited. The visitor's browser named it, so nothing but a web page is opened. */
export function PageLink({ url }: { url?: string }) {
  if (!url) return <Txt>—</Txt>;
  return (
    <Touch hitSlop={8} accessibilityRole="link" onPress={() => openFootprintUrl(url)}>
      <Txt color="primary" style={styles.link}>
        点击查看
      </Txt>
    </Touch>
  );
}

async function openFootprintUrl(url: string) {
  const opened = /^https?:\/\//i.test(url) && (await openLink(url));
  if (!opened) Toast.show('未知url，无法打开');
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
