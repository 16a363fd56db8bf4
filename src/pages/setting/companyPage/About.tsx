/*
 * Loads one record and shows the field named by the route as HTML. The same params serve the whole
 * page: they choose the record, the field and, if given, the title, and they go unchanged to
 * RichEditor when the action bar starts an edit.
 */
import { StyleSheet, View } from 'react-native';
import { HtmlViewer } from '@/components/media/HtmlViewer';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { SitePageActionBar } from './SitePageActionBar';
import { usePageRecord } from './usePageRecord';

/** Shows a page in HTML of a company or of its site: about it, its dream, its privacy policy. */
export function About({ navigation, route: { params }, title }: ScreenProps<'About'>) {
  const record = usePageRecord(params);
  return (
    <Page>
      <Header title={params.title ?? title} goBack={navigation.goBack} />
      <View style={styles.content}>
        <WhenLoaded record={record}>
          <HtmlViewer info={record.data?.[params.field]} padWidth={2 * spacings.page} />
        </WhenLoaded>
      </View>
      <SitePageActionBar page={params} field={params.field} edit={() => navigation.push('RichEditor', params)} />
    </Page>
  );
}

/**
 * The padding on both sides here is what padWidth stands for above, so change the two together.
 */
const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: spacings.page, borderTopWidth: 1, borderColor: colors.cf6 },
});
