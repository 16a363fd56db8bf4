/*
 * Draws one room layout as a narrow tile: picture with status badge, estimated total price, rooms,
 * area with orientation, and who last updated it and when. Texts and pictures come from helpers
 * shared with the house records, and a press is left to the parent, which knows the route.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { knownAmount } from '@/api/value/knownAmount';
import { toUri } from '@/api/value/toUri';
import { layoutPictures, layoutPrice, layoutRooms } from '@/components/record/house/building/layoutTexts';
import { useColleague } from '@/components/record/organization/useColleague';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors, radii } from '@/components/ui/theme';

interface RoomLayoutTileProps {
  layout: RoomLayoutRecord;
  /** Yuan for a square metre in its community. */
  price?: Amount;
  onPress(): void;
}

/** A layout on the page of its community. */
export function RoomLayoutTile({ layout, price, onPress }: RoomLayoutTileProps) {
  const updater = useColleague(layout.updateIdInfo);
  // Just the first picture is used; if there is none, cover is undefined and the bundled drawing
  // is shown.
  const [cover] = layoutPictures(layout);
  // Needs the community's price for a square metre as well as the layout. Without a result the
  // tile says 暂无 and leaves out the unit 万/套.
  const totalPrice = layoutPrice(layout, price);
  // An area of 89 facing 南 reads "89㎡/南". An unknown area counts as 0, and a missing orientation
  // is filtered out together with its slash.
  return (
    <Touch style={styles.tile} onPress={onPress}>
      <View style={styles.picture}>
        <Image
          source={cover ? toUri(cover) : require('@/asset/img/record/layout.svg')}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
        {layout.statusName && (
          <Txt size={10} color="cf" style={styles.status}>
            {layout.statusName}
          </Txt>
        )}
      </View>
      <Txt size={12} color="c6">
        总价约{'\u00A0\u00A0'}
        <Txt size={16} bold color="primary">
          {totalPrice ?? '暂无'}
        </Txt>
        {totalPrice && '万/套'}
      </Txt>
      <Txt size={12} color="c9">
        {layoutRooms(layout)}
      </Txt>
      <FitTxt size={12} color="c9">
        {[`${knownAmount(layout.area) ?? 0}㎡`, layout.orientationName].filter(Boolean).join('/')}
      </FitTxt>
      <View style={styles.updater}>
        <Avatar size={20} photo={updater?.photo} />
        <Txt size={10} color="c9" numberOfLines={1} style={styles.name}>
          {updater?.name || '—'}
        </Txt>
        <Txt size={10} color="c9">
          {layout.updateTime?.split(' ')[0]}
        </Txt>
      </View>
    </Touch>
  );
}

/**
 * The image fills the picture box absolutely, so the badge, which follows it in normal flow, sits
 * on top of it in the upper left corner. The box's overflow rounds the outer corner of both.
 */
const styles = StyleSheet.create({
  tile: { width: 148, gap: 6 },
  picture: {
    width: 148,
    height: 110,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
    overflow: 'hidden',
  },
  status: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    lineHeight: 18,
    borderBottomRightRadius: radii.card,
    backgroundColor: colors.bg1,
  },
  updater: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flex: 1 },
});
