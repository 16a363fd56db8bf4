/*
 * Shows a project's board on one page, with a short extract of its history and the people behind
 * it. Two records are fetched side by side, the board and the first page of its history, and one
 * refresh signal reloads both. The history block asks for a version by id, which goes through a
 * ref to the version view at the foot of the page. The edit button hands the loaded texts to the
 * editor as route params.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Sections } from '@/components/ui/screen/Sections';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { EmployeeInfoCard } from '../detail/EmployeeInfoCard';
import { BoardHistoryBlock } from './BoardHistoryBlock';
import { BoardTexts } from './BoardTexts';
import { BoardVersionView, type BoardVersionViewHandle } from './BoardVersionView';
import { boardOf } from './boardOf';

/**
 * Kept outside the component, so the request gets the same array at each render.
 */
const newestFirst = [{ asc: false, column: '`update_time`' }];

/** How brokers are to talk about a project, who has written it, and its last versions. */
export function BrokerCommunication({ route, navigation, title }: ScreenProps<'BrokerCommunication'>) {
  const { id: newHouseNo } = route.params;
  const board = useRecord({
    fetchName: 'brokerCommunication',
    params: { newHouseNo },
    translateKeys: ['updateId', 'createId'],
  });
  // Asks for page 1 with two rows: of versions updated in March, April and May, it wants May and
  // April. The full list has its own screen.
  const history = useRecord({
    fetchName: 'brokerCommunicationHistory',
    params: { newHouseNo, current: 1, size: 2, orders: newestFirst },
    translateKeys: ['updateId'],
  });
  // Text and history change together, so refreshing one alone would leave them disagreeing.
  useRefreshListener('brokerCommunication', () => {
    board.refresh();
    history.refresh();
  });
  // While nothing is loaded, `data` is `{}`, so the fields below can be read without a check. The
  // edit button has to test `board.data` instead: `{}` is truthy, and `boardOf` would turn it into
  // four empty texts.
  const { data = {} } = board;
  const view = useRef<BoardVersionViewHandle>(null);

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={
          <HeaderAction
            hiddenLabel
            icon={SquarePen}
            label="编辑"
            disabled={!board.data}
            onPress={() => navigation.push('BrokerCommunicationEdit', { ...boardOf(data), newHouseNo })}
          />
        }
      />
      <WhenLoaded record={board}>
        <ScrollView contentContainerStyle={styles.content}>
          <BoardTexts board={data} />
          <Sections>
            <BoardHistoryBlock
              history={history.data}
              openAll={() => navigation.push('BrokerCommunicationHistory', { newHouseNo })}
              view={(id) => view.current?.show(id)}
            />
            <EmployeeInfoCard title="更新人" info={data.updateIdInfo} time={data.updateTime} />
            <EmployeeInfoCard title="创建人" info={data.createIdInfo} time={data.createTime} />
          </Sections>
        </ScrollView>
      </WhenLoaded>
      <BoardVersionView ref={view} newHouseNo={newHouseNo} />
    </Page>
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 40 } });
