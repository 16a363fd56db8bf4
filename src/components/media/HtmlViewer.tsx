import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { LoadBoundary } from '@/components/ui/screen/LoadBoundary';
import { lazyComponent } from '@/components/ui/screen/lazyComponent';
import { openLink } from '@/platform/links';
import { useWebPage } from '@/platform/webPage/useWebPage';

interface HtmlViewerProps {
  info?: string;
  /** What the viewer leaves free of the window's width. */
  padWidth?: number;
}

const HtmlPage = lazyComponent(() => import('./HtmlPage').then((m) => m.default));

/** A stored piece of rich text. */
export function HtmlViewer({ info, padWidth = 0 }: HtmlViewerProps) {
  const { width } = useWindowDimensions();
  const { page, ending } = useWebPage();
  if (!info) return <Empty tips="暂无内容~" />;
  return (
    <View style={[styles.page, { width: width - padWidth }]}>
      <LoadBoundary name="html">
        <HtmlPage key={page} html={info} onLink={async (url) => void openLink(url)} dom={ending} />
      </LoadBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  // An opacity below 1 gives the web page a layer of its own: without it Android may crash as the screen slides.
  page: { flex: 1, opacity: 0.99 },
});
