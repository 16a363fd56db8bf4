/*
 * Shows the web address, phone number and location kept in one JSON block of a company or site
 * record, and lets the user edit that block. usePageRecord loads the record, readJson turns its
 * contactContext into the block, and the cards draw from it. The action bar hands the same block
 * to the sheet, and ContactEditor gets it back as editor.about, so editing begins with what was on
 * screen when the button was pressed.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';
import type { ContactBlock } from '@/api/record/organization/companyDetail';
import { readJson } from '@/api/value/readJson';
import { MapPreview } from '@/components/form/place/MapPreview';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { ContactEditor } from './ContactEditor';
import { SitePageActionBar } from './SitePageActionBar';
import { usePageRecord } from './usePageRecord';

/** The contact page of a company or of its site. */
export function ContactUs({ navigation, route: { params }, title }: ScreenProps<'ContactUs'>) {
  const record = usePageRecord(params);
  const editor = useSheet<ContactBlock>();
  // The next line destructures this result, so it has to be an object even while record.data is
  // still undefined.
  const block = readJson<ContactBlock>(record.data?.contactContext);
  const { url, phone, addressInfo } = block;
  // A name looked up by code wins over the one kept in the block, which serves only when the code
  // is missing or record.names has no entry for it.
  const nameOf = (code: string | undefined, kept: string | undefined) => record.names[code ?? '']?.name ?? kept;
  // Parts may be undefined here; the card drops them before joining. With city "A", no area,
  // business "B" and address "C" it shows "A/B/C", and with no part at all a dash.
  const address = [
    nameOf(block.cityCode, block.cityName),
    nameOf(block.areaCode, block.areaName),
    nameOf(block.businessCode, block.businessName),
    addressInfo?.address,
  ];

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <View style={styles.content}>
        <WhenLoaded record={record}>
          <ScrollView contentContainerStyle={styles.cards}>
            <Card apart style={styles.stacked}>
              <Txt>网址</Txt>
              <Txt color="c6" style={styles.box}>
                {url || '—'}
              </Txt>
            </Card>
            <Card apart style={styles.line}>
              <Txt>电话</Txt>
              <Txt color="c6" style={styles.phone}>
                {phone || '—'}
              </Txt>
            </Card>
            <Card apart>
              <View style={styles.line}>
                <MapPin size={16} color={colors.primary} />
                <Txt style={styles.address}>公司地址：{address.filter(Boolean).join('/') || '—'}</Txt>
              </View>
              <MapPreview x={addressInfo?.longitude} y={addressInfo?.latitude} />
            </Card>
          </ScrollView>
        </WhenLoaded>
      </View>
      <SitePageActionBar page={params} field="contactContext" disabled={!record.data} edit={() => editor.open(block)} />
      <ContactEditor page={params} block={editor.about} {...editor.state} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  cards: { paddingTop: spacings.card },
  stacked: { gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  box: { padding: 10, borderWidth: 1, borderColor: colors.ce, borderRadius: 6 },
  phone: { flex: 1, textAlign: 'right' },
  address: { flex: 1 },
});
