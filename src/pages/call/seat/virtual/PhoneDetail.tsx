import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VirtualNumber } from '@/api/record/call/virtualNumber';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { CompanyPickerModal } from '@/components/picker/organization/CompanyPickerModal';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { barRoom, FloatingActionBar } from '../part/FloatingActionBar';
import { StateTag } from '../part/StateTag';
import { NumberCompanyCard } from './NumberCompanyCard';
import { NumberEmployeeCard } from './NumberEmployeeCard';
import { displayOptions } from './numberOptions';
import { useNumberActions } from './useNumberActions';
import { VirtualNumberHead } from './VirtualNumberHead';

const translateKeys = ['distributeCompanyId', 'operatorCompanyEmployee', 'operatorEmployee', 'distributeEmployeeId'];

/** A virtual number: which firm has it, and who calls through it there. */
export function PhoneDetail({ route, navigation, title }: ScreenProps<'PhoneDetail'>) {
  const { phoneNo } = route.params;
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const record = useRecord({ fetchName: 'phoneDetail', params: { phoneNo }, translateKeys });
  useRefreshListener('phone', record.refresh);
  const number: Partial<VirtualNumber> = record.data ?? {};
  const isDistributed = Boolean(number.distributeCompanyId);
  const [choosing, setChoosing] = useState(false);
  const { verb, ...actions } = useNumberActions();
  const { write } = useWrite();
  const { deleted } = useDeleted(navigation.goBack, record);

  const changeDisplay = (displayType: string) =>
    number.id && write({ fetchName: 'updatePhones', params: [{ id: number.id, displayType }] });
  const act = (key: 'course' | 'delete' | 'recycle' | 'distribute') => {
    if (key === 'delete') actions.remove(phoneNo, deleted);
    if (key === 'recycle') actions.giveBack(phoneNo);
    if (key === 'distribute') setChoosing(true);
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          <Sections>
            <Card style={styles.head}>
              <VirtualNumberHead number={{ ...number, phoneNo }}>
                <StateTag isSet={isDistributed} />
              </VirtualNumberHead>
            </Card>
            {isPlatform && (
              <View style={styles.display}>
                <CardSelect
                  label="显示设置"
                  hiddenNone
                  options={displayOptions}
                  value={String(number.displayType ?? '')}
                  changeValue={changeDisplay}
                />
              </View>
            )}
            {isPlatform && <NumberCompanyCard number={number} distribute={() => setChoosing(true)} />}
            {isDistributed && <NumberEmployeeCard phoneNo={phoneNo} number={number} />}
          </Sections>
        </ScrollView>
        {record.data && (
          <FloatingActionBar
            actions={[
              { iconType: 'course', label: '教程', key: 'course' },
              isPlatform && { iconType: 'delete', label: '删除', key: 'delete', disabled: isDistributed },
              {
                iconType: isPlatform ? 'recycle' : 'sendBack',
                label: verb,
                key: 'recycle',
                disabled: Boolean(number.distributeEmployeeId),
              },
              isPlatform && { iconType: 'distribute', label: '分配', key: 'distribute', disabled: isDistributed },
            ]}
            handleAction={act}
          />
        )}
      </WhenLoaded>
      <CompanyPickerModal
        visible={choosing}
        onClose={setChoosing}
        onConfirm={([company]) => company && actions.distribute(phoneNo, company.companyId)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: barRoom },
  head: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  display: { marginTop: spacings.card, marginBottom: -spacings.card },
});
