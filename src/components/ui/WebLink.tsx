import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { openLink } from '@/platform/links';
import { Touch } from './Touch';
import { Txt } from './Txt';

interface WebLinkProps {
  url: string;
  /** Told when it can't be opened. */
  failed: string;
}

/** Opens a page that a visitor's browser named: nothing but a web page is opened. */
export function WebLink({ url, failed }: WebLinkProps) {
  const open = async () => {
    const opened = /^https?:\/\//i.test(url) && (await openLink(url));
    if (!opened) Toast.show(failed);
  };
  return (
    <Touch hitSlop={8} accessibilityRole="link" onPress={open}>
      <Txt color="primary" style={styles.link}>
        点击查看
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
