/*
 * Draws a visitor's story inside the shared content frame, with the viewing date beside the name
 * and a row of facts on the home. Editing makes a draft of the record and opens the editor with
 * it.
 */
import { useNavigation } from '@react-navigation/native';
import Footprints from 'lucide-react-native/icons/footprints';
import type { WatchExperienceRecord } from '@/api/record/newHouse/userContent';
import { type ContentCardProps, ContentFrame, FactRow } from '@/components/record/comment/ContentFrame';
import { layoutRooms } from '@/components/record/house/building/layoutTexts';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { HomeTeller } from './HomeTeller';
import { homeDraftOf } from './homeStory';

/** What somebody who has viewed a home says about it. */
export function WatchExperienceCard(props: ContentCardProps<WatchExperienceRecord>) {
  const { info, rdId } = props;
  const navigation = useNavigation<Navigation>();
  // The layout may be missing. `layoutRooms` is then not called and each of the three facts is
  // undefined, but the row stays, unlike the layout line on a buyer's card.
  const { lookTime, roomLayoutNoInfo: layout } = info;
  // `kind` and `onEdit` have to follow the spread, or the caller's props could replace them.
  return (
    <ContentFrame
      {...props}
      kind="watchexp"
      onEdit={() => navigation.push('AddOrUpdateWatchExperience', homeDraftOf(info, rdId))}
    >
      <HomeTeller told={info}>
        <Footprints size={12} color={colors.caf} />
        <Txt size={12} color="c9">
          看房：{lookTime || '—'}
        </Txt>
      </HomeTeller>
      <FactRow
        facts={[
          ['户型', layout && layoutRooms(layout)],
          ['面积(㎡)', layout?.area],
          ['总价(万)', layout?.totalPrice],
        ]}
      />
    </ContentFrame>
  );
}
