import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { openLink } from '@/platform/links';
import { Touch } from '../Touch';
import { Txt } from '../Txt';

interface WebLinkProps {
  url: string;
  label?: string;
  /** The toast when it can't be opened. */
  failed: string;
}

/** Opens an address that a visitor's browser sent, which may be anything: only web pages are opened. */
export function WebLink({ url, label = '点击查看', failed }: WebLinkProps) {
  const open = async () => {
    const opened = /^https?:\/\//i.test(url) && (await openLink(url));
    if (!opened) Toast.show(failed);
  };
  return (
    <Touch hitSlop={8} accessibilityRole="link" style={styles.place} onPress={open}>
      <Txt color="primary" numberOfLines={1} style={styles.link}>
        {label}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  link: { textDecorationLine: 'underline' },
});
