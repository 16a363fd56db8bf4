/*
 * Loads one seat by the number in the route and lays out its cards, sections and action bar once
 * the data is there. The same record object feeds the loading wrapper, the refresh listener and
 * the deletion hook. A choice in the bar goes through act, which either sends a write for this
 * seat or opens the picker of a target seat. Sections that need the loaded seat get it as a prop.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { useDeleted } from '@/components/record/useDeleted';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { SeatExtensionSection } from '../extension/SeatExtensionSection';
import { barRoom, FloatingActionBar } from '../part/FloatingActionBar';
import { SeatPickerModal } from '../SeatPickerModal';
import { SeatAiNumberSection } from './SeatAiNumberSection';
import { SeatCompanyCard } from './SeatCompanyCard';
import { SeatEmployeeCard } from './SeatEmployeeCard';
import { SeatHeaderCard } from './SeatHeaderCard';
import { SeatResourceCounters } from './SeatResourceCounters';
import { SeatDidSection, SeatSecondHandExtSection } from './SeatUnusedSections';
import { SeatVirtualNumberSection } from './SeatVirtualNumberSection';

/**
 * Kept outside the component so that the array is the same object on each render.
 */
const translateKeys = ['distributeCompanyId', 'operatorCompanyEmployee', 'operatorEmployee', 'distributeEmployeeId'];

/** A seat: which firm has it, who calls by it there, and its numbers and projects. */
export function SeatDetail({ route, navigation, title }: ScreenProps<'SeatDetail'>) {
  const { seatNo } = route.params;
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const record = useRecord({
    fetchName: 'seatDetail',
    params: { seatNo, showCompanyNumFlag: true, showNumFlag: true },
    translateKeys,
  });
  useRefreshListener('seat', record.refresh);
  // The route's seat number comes last in the spread, so it wins over any seatNo in the loaded
  // data and the children get the number that was asked for. While there is no data, seat is falsy
  // and the cards and the bar aren't drawn.
  const seat = record.data && { ...record.data, seatNo };
  const companyId = seat?.distributeCompanyId;
  const [choosing, setChoosing] = useState(false);
  const { write } = useWrite();
  const { deleted } = useDeleted(navigation.goBack, record);

  // The verb depends on who is looking: 回收 for the platform, 回退 for others. It fills the question
  // and its button, while the request is the same for both.
  const giveBack = () => {
    const verb = isPlatform ? '回收' : '回退';
    const message = `确认${verb}该坐席（${verb}后当前公司将无法使用该坐席）?`;
    write({
      ask: { message, okText: verb },
      fetchName: 'sendBackSeat',
      params: { seatNoList: [seatNo] },
      // Of the three writes on this page, just this one passes a success callback: it shows a
      // toast and then reports the record as deleted to the hook that was given goBack above.
      success() {
        Toast.show('操作成功');
        deleted();
      },
    });
  };
  const clear = () => {
    const message = '确认置空该坐席（置空后当前坐席资源将清空）?';
    write({
      ask: { message, okText: '置空' },
      fetchName: 'clearSeat',
      params: { seatNoList: [seatNo] },
    });
  };
  // The keys are those of the bar's actions below. A transfer needs a target first, so it just
  // opens the picker, and its write waits for the confirmation there.
  const act = (key: 'course' | 'recycle' | 'clear' | 'transfer') => {
    if (key === 'recycle') giveBack();
    if (key === 'clear') clear();
    if (key === 'transfer') setChoosing(true);
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <WhenLoaded record={record}>
        {seat && (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <Sections>
                <SeatHeaderCard info={seat} />
                <SeatCompanyCard info={seat} />
                {isPlatform && <SeatResourceCounters info={seat} />}
                <SeatEmployeeCard info={seat} />
                <SeatAiNumberSection info={seat} />
                <SeatVirtualNumberSection info={seat} />
                <SeatDidSection />
                <SeatSecondHandExtSection />
                <SeatExtensionSection seatNo={seatNo} companyId={companyId} />
              </Sections>
            </ScrollView>
            <FloatingActionBar
              actions={[
                { iconType: 'course', label: '教程', key: 'course' },
                { iconType: 'recycle', label: isPlatform ? '回收坐席' : '回退坐席', key: 'recycle' },
                { iconType: 'clear', label: '坐席置空', key: 'clear' },
                { iconType: 'zhuanyi', label: '坐席转移', key: 'transfer' },
              ]}
              handleAction={act}
            />
          </>
        )}
      </WhenLoaded>
      <SeatPickerModal
        title="坐席转移"
        extraParams={{ companyId, excludeSeatNo: seatNo, distributeEmployeeFlag: 1 }}
        visible={choosing}
        onClose={() => setChoosing(false)}
        onConfirm={([target]) =>
          target && write({ fetchName: 'conversionSeat', params: { seatNo, toSeatNo: target.seatNo } })
        }
      />
    </Page>
  );
}

/**
 * Leaves room at the end of the scroll content so that the floating bar doesn't cover the last
 * section.
 */
const styles = StyleSheet.create({ content: { paddingBottom: barRoom } });
