import type { ScreenProps } from '@/components/ui/screen/route';
import { SpecialPrices } from './RoomRecordFacts';
import { RoomRecordPage } from './RoomRecordPage';
import { SpecialEditor } from './SpecialEditor';

/** The homes of a project that cost less than before. */
export const CheapHouse = ({ route, navigation, title }: ScreenProps<'CheapHouse'>) => (
  <RoomRecordPage
    {...route.params}
    title={title}
    goBack={navigation.goBack}
    fetchName="specialList"
    signal="special"
    deleteName="deleteSpecial"
    question="确认删除该特价房？"
    renderFacts={(special) => <SpecialPrices special={special} />}
    renderEditor={(sheet) => <SpecialEditor {...sheet} />}
  />
);
