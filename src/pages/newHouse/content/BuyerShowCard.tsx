/*
 * Draws a buyer's story inside the shared content frame, with the buyer, the purchase date and the
 * layout of the home. Editing turns the record into a draft with `homeDraftOf` and pushes the
 * editor with it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { BuyerShowRecord } from '@/api/record/newHouse/userContent';
import { type ContentCardProps, ContentFrame } from '@/components/record/comment/ContentFrame';
import { layoutRooms } from '@/components/record/house/building/layoutTexts';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { HomeTeller } from './HomeTeller';
import { homeDraftOf } from './homeStory';

/** What a buyer says of the home. */
export function BuyerShowCard(props: ContentCardProps<BuyerShowRecord>) {
  const { info, rdId } = props;
  const navigation = useNavigation<Navigation>();
  // An empty or missing date shows as a dash, whereas a missing layout drops its whole line.
  const { buyTime, roomLayoutNoInfo } = info;
  // The props are spread first, so `kind` and `onEdit` set here win over values of the same name
  // from the caller.
  return (
    <ContentFrame
      {...props}
      kind="buyshow"
      onEdit={() => navigation.push('AddOrUpdateBuyerShow', homeDraftOf(info, rdId))}
    >
      <HomeTeller told={info}>
        <Txt size={12} color="c9">
          购买时间：{buyTime || '—'}
        </Txt>
      </HomeTeller>
      {roomLayoutNoInfo && (
        <Txt size={12} color="primary" style={styles.layout}>
          关联户型：{layoutRooms(roomLayoutNoInfo)}
        </Txt>
      )}
    </ContentFrame>
  );
}

const styles = StyleSheet.create({
  layout: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 5,
    borderRadius: 6,
    backgroundColor: colors.bg3,
  },
});
