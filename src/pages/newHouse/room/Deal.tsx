import type { ScreenProps } from '@/components/ui/screen/route';
import { DealEditor } from './DealEditor';
import { DealFacts } from './RoomRecordFacts';
import { RoomRecordPage } from './RoomRecordPage';

/** The homes of a project that were sold. */
export const Deal = ({ route, navigation, title }: ScreenProps<'Deal'>) => (
  <RoomRecordPage
    {...route.params}
    title={title}
    goBack={navigation.goBack}
    fetchName="dealList"
    signal="deal"
    deleteName="deleteDeal"
    question="确认删除该成交记录？"
    renderFacts={(deal) => <DealFacts deal={deal} />}
    renderEditor={(sheet) => <DealEditor {...sheet} />}
  />
);
