/*
 * Shows one layout as a card: pictures on top, then rooms, status, price, tags, size and the
 * colleague who changed it last, with a row of actions below. The texts are worked out by the
 * helpers in layoutTexts, and the card keeps no state of its own. Taps leave it by two ways: open
 * for the pictures and the text, handleAction for the buttons. Leaving out handleAction removes
 * the whole row of buttons, downloading included.
 */
import dayjs from 'dayjs';
import Download from 'lucide-react-native/icons/download';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Pencil from 'lucide-react-native/icons/pencil';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/record/amount';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import {
  isHiddenLayout,
  isMainLayout,
  layoutPictures,
  layoutPriceText,
  layoutRooms,
  layoutSize,
  layoutTags,
} from '@/components/record/house/building/layoutTexts';
import { useColleague } from '@/components/record/organization/useColleague';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors, spacings } from '@/components/ui/theme';
import { MainLayoutTag } from './MainLayoutTag';
import { RoomLayoutCarousel } from './RoomLayoutCarousel';

/**
 * RoomLayoutList uses each of these but edit as the name of a method of useLayoutActions, so
 * renaming one means renaming the method too.
 */
export type LayoutAction = 'remove' | 'toggleShown' | 'download' | 'edit';

/**
 * The card is given everything by its list; it changes nothing in the layout and passes actions up
 * by name.
 */
interface RoomLayoutCardProps {
  /**
   * Its status, decoration and update time may be missing: the status then leaves no label, the
   * decoration shows a dash and the time stays blank.
   */
  layout: RoomLayoutRecord;
  /** Yuan for a square metre in its community. */
  price?: Amount;
  /**
   * Also serves as the carousel's onView, whose picture index it ignores: a tap on any picture
   * opens the layout's page and not a preview.
   */
  open(): void;
  /** Without it the layout can only be looked at. */
  handleAction?(action: LayoutAction): void;
}

/** One layout among those of its community. */
export function RoomLayoutCard({ layout, price, open, handleAction }: RoomLayoutCardProps) {
  // May give nothing, which is why the photo, name and department below are read with a fallback.
  // With no colleague the line reads as two dashes beside the avatar.
  const updater = useColleague(layout.updateIdInfo);
  // Chooses the icon and label of the toggle button, which name what a tap will do and not the
  // present state: a hidden layout offers 显示, a shown one 不显示.
  const isHidden = isHiddenLayout(layout);
  // The touchable around the text has its accessibility role cleared on purpose, and the row of
  // actions stands outside of it, so tapping a button doesn't open the layout as well.
  return (
    <Card apart style={styles.card}>
      {isMainLayout(layout) && <MainLayoutTag />}
      {/* The pictures stand outside of the card's button, which would keep them from being swiped. */}
      <View style={styles.pictures}>
        <RoomLayoutCarousel data={layoutPictures(layout)} onView={open} />
      </View>
      <Touch accessibilityRole={undefined} style={styles.main} onPress={open}>
        <View style={styles.line}>
          <Txt size={16} bold>
            {layoutRooms(layout)}
          </Txt>
          {layout.statusName && (
            <Txt size={10} color="primary" style={styles.status}>
              {layout.statusName}
            </Txt>
          )}
          <Txt color="primary" style={styles.end}>
            {layoutPriceText(layout, price)}
          </Txt>
        </View>
        <TagList tint tags={layoutTags(layout)} />
        <View style={styles.line}>
          <Txt size={12} color="c6">
            {layoutSize(layout)}
          </Txt>
          <Txt size={12} color="c6" style={styles.end}>
            装修：{layout.decorateTypeName || '—'}
          </Txt>
        </View>
        <View style={styles.line}>
          <Avatar size={20} photo={updater?.photo} />
          <Txt size={12} color="c9" numberOfLines={1} style={styles.updater}>
            {updater?.name || '—'} {updater?.departmentName || '—'}
          </Txt>
          <Txt size={12} color="c9">
            {layout.updateTime && dayjs(layout.updateTime).format('YYYY-MM-DD HH:mm')}
          </Txt>
        </View>
      </Touch>
      {handleAction && (
        <CardActions>
          <CardAction icon={Trash} label="删除" onPress={() => handleAction('remove')} />
          <CardAction
            icon={isHidden ? Eye : EyeOff}
            label={isHidden ? '显示' : '不显示'}
            onPress={() => handleAction('toggleShown')}
          />
          <CardAction icon={Download} label="下载图" onPress={() => handleAction('download')} />
          <CardAction icon={Pencil} label="编辑" color="primary" onPress={() => handleAction('edit')} />
        </CardActions>
      )}
    </Card>
  );
}

/**
 * The card gives up its own padding and the sections bring theirs. The main section has none at
 * the top, because the padding around the pictures already makes that gap. The end style takes the
 * room left on its line and aligns right, so a long price shrinks before it pushes out the rooms.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  pictures: { padding: spacings.card },
  main: { gap: 10, padding: spacings.card, paddingTop: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  end: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  status: { paddingHorizontal: 6, lineHeight: 18, borderRadius: 4, overflow: 'hidden', backgroundColor: colors.bg3 },
  updater: { flex: 1 },
});
