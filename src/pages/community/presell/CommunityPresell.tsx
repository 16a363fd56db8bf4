/*
 * Shows a community's presale certificates as cards and lets the user add, change, delete and view
 * them. The list is parsed from one text column of the community's record. Cards report back
 * through callbacks, which open the one shared editor or image preview, or send the deletion.
 * Neither deleting nor editing touches the list here: it changes when the record is read again,
 * which the 'community' refresh listener is there for.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PresaleCertificate } from '@/api/record/community/presaleCertificate';
import { readList } from '@/api/value/readJson';
import { Empty } from '@/components/list/Empty';
import { type ImagePreviewHandle, ImagePreviewModal } from '@/components/media/ImagePreviewModal';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { PresellCard } from './PresellCard';
import { PresellEditModal } from './PresellEditModal';

/** The permits under which homes of a community are sold before they are finished. */
export function CommunityPresell({ route, navigation, title }: ScreenProps<'CommunityPresell'>) {
  // Without building information the editor has no buildings to offer, and the cards fall back to
  // the stored names.
  const { residentialQuarterNo, disabled, buildingInfo = { options: [], translate: {} } } = route.params;
  const record = useRecord({
    fetchName: 'communityDetail',
    params: { residentialQuarterNo, selectColumns: 'residential_quarter_no|advance_sale_num_info' },
  });
  useRefreshListener('community', record.refresh);
  // Before the record arrives this is an empty list, so the editor, which stands outside
  // `WhenLoaded`, can still be rendered.
  const certificates = readList<PresaleCertificate>(record.data?.advanceSaleNumInfo);
  // Carries the certificate to edit. When there is none, the editor gets an empty record, whose
  // missing `advanceSaleNo` makes it add one.
  const editor = useSheet<PresaleCertificate>();
  // One preview serves all cards; a card's single URL is handed to it as a list of one.
  const preview = useRef<ImagePreviewHandle>(null);
  const { write } = useWrite();

  // Type 3 deletes, while `PresellEditModal` sends 1 to add and 2 to change through the same
  // `communityPersale`. The list sent holds just the certificate to delete, not those that remain.
  const remove = ({ advanceSaleNo, num }: PresaleCertificate) =>
    write({
      ask: { message: '确认删除该预售证号？', okText: '删除' },
      fetchName: 'communityPersale',
      params: { residentialQuarterNo, type: 3, advanceSaleNumDTOList: [{ advanceSaleNo, num }] },
      // `communityPersale` asks before it is repeated, which is needed only for a new certificate.
      isOnce: false,
    });

  // The buildings of all certificates are gathered into `selectedNums`: 'a|b' and 'c' give a, b
  // and c. An empty `bind` is skipped, as splitting it would give one empty name. The edited
  // certificate's own buildings are among them, and `freeBuildings` puts those back on offer.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={
          <View style={styles.actions}>
            <LearnGuideButton type="presell" text="教程" size={12} />
            <HeaderAction icon={Plus} label="新增" disabled={!record.data} onPress={() => editor.open()} />
          </View>
        }
      />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.list}>
          {certificates.map((certificate) => (
            <PresellCard
              key={certificate.advanceSaleNo}
              certificate={certificate}
              buildings={buildingInfo.translate}
              disabled={disabled}
              view={(url) => preview.current?.show([url])}
              edit={() => editor.open(certificate)}
              remove={() => remove(certificate)}
            />
          ))}
          {!certificates.length && <Empty tips="暂无预售证信息~" />}
        </ScrollView>
      </WhenLoaded>
      <PresellEditModal
        {...editor.state}
        defaultValue={editor.about ?? {}}
        residentialQuarterNo={residentialQuarterNo}
        options={buildingInfo.options}
        selectedNums={certificates.flatMap(({ bind }) => (bind ? bind.split('|') : []))}
      />
      <ImagePreviewModal ref={preview} />
    </Page>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  list: { paddingVertical: spacings.card },
});
