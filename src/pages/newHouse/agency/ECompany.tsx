/*
 * Loads a project and shows its agency terms in sections: commission, reception switch, viewing
 * notice, agencies and a link to the log. The sections draw on one record, which is read again
 * when a 'newHouse' refresh is announced. Commission and notice are edited in the same sheet
 * component, which is told at opening which fields to show.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet } from 'react-native';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { EditLink } from '@/components/ui/button/EditLink';
import { Card } from '@/components/ui/Card';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { CommissionCard } from './CommissionCard';
import { CommissionEditor, commissionForms, noticeForms, type TermsSheet } from './CommissionEditor';
import { editedTermsOf, isOn, termsOf, termsQuery } from './commissionTerms';
import { EcSourceSection } from './EcSourceSection';
import { ReceptionSwitch } from './ReceptionSwitch';

/** How a project is sold through agencies: what brokers earn, what they must know for a viewing, and whom to call. */
export function ECompany({ route, navigation, title }: ScreenProps<'ECompany'>) {
  const { id } = route.params;
  // The editor builds its query with the same termsQuery when it reads the project again before
  // saving, so the page and the save ask for the same data.
  const record = useRecord({ fetchName: 'newHouseDetail', params: termsQuery(id) });
  useRefreshListener('newHouse', record.refresh);
  // Before the record has arrived an empty object stands in, so termsOf and the lines after it run
  // on every render, also while WhenLoaded holds the sections back.
  const house = record.data ?? {};
  const terms = termsOf(house);
  // The default covers a notice that is undefined; one that is null or empty is caught by `||`
  // where the text is shown.
  const { takeNotice = '' } = terms;
  // What the sheet is about is its title, fields and starting values rather than a record, which
  // is how one sheet can serve both edit links.
  const editor = useSheet<TermsSheet>();

  const editTerms = () => editor.open({ title: '佣金信息', forms: commissionForms, opened: editedTermsOf(terms) });
  // Opens with takeNotice alone, matching the single field of noticeForms, so the sheet holds no
  // other terms.
  const editNotice = () => editor.open({ title: '带看注意事项', forms: noticeForms, opened: { takeNotice } });
  const openLog = () =>
    navigation.push('OperateLog', { fetchName: 'newHouseLog', fieldName: 'ecCompanyInfo', newHouseNo: id });

  // The editor appears below only after one of the links has set `about`. It also gets the whole
  // house, since a commission in per cent is worked out from the project's own data.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <Sections>
            <CommissionCard terms={terms} edit={editTerms} />
            <ReceptionSwitch newHouseNo={id} isReception={isOn(terms.isReception)} />
            <DetailCard title="带看注意事项" right={<EditLink onPress={editNotice} />}>
              <Txt color={takeNotice ? 'c3' : 'c9'} style={styles.notice}>
                {takeNotice || '暂未填写注意事项~'}
              </Txt>
            </DetailCard>
            <EcSourceSection newHouseNo={id} />
            <Card style={styles.log} onPress={openLog}>
              <Txt size={16} bold>
                操作日志
              </Txt>
              <ChevronRight size={16} color={colors.c9} />
            </Card>
          </Sections>
        </ScrollView>
      </WhenLoaded>
      {editor.about && <CommissionEditor {...editor.about} {...editor.state} newHouseNo={id} house={house} />}
    </Page>
  );
}

/**
 * The log card sets its own side and top margins, in the same spacings as the page.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 40 },
  notice: { lineHeight: 20 },
  log: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 46,
    marginHorizontal: spacings.page,
    marginTop: spacings.card,
  },
});
