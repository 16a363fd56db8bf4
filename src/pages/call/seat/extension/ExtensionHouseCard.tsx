/*
 * Draws a project with its extension number, the people its calls reach, and two actions: release
 * from the seat, and a switch between paused and in use. The status picks one entry of a table,
 * and that entry sets the icon by the number, the button's label, the question and the status
 * sent, so these stay in step. Both actions send this one extension through write. In selection
 * mode the actions vanish and a mark appears, while the choosing itself is left to the parent.
 */
import CircleHelp from 'lucide-react-native/icons/circle-help';
import CirclePause from 'lucide-react-native/icons/circle-pause';
import CirclePlay from 'lucide-react-native/icons/circle-play';
import Unlink from 'lucide-react-native/icons/unlink';
import { StyleSheet, View } from 'react-native';
import { type BoundPerson, extensionStatuses } from '@/api/record/call/extension';
import type { NewHouseRecord } from '@/api/record/newHouse/newHouse';
import type { SelectMode } from '@/components/list/useSelection';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { placeLine } from '@/components/record/house/houseFacts';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { AvatarStack } from '@/components/ui/tag/AvatarStack';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';

interface ExtensionHouseCardProps {
  info: NewHouseRecord;
  seatNo: string;
  /**
   * Called with the card's own persons, so that the parent can keep one sheet for all cards.
   */
  showPerson(persons: BoundPerson[]): void;
  /** Set while rows are being chosen, which hides the card's other actions. */
  selectMode?: SelectMode;
  /**
   * Has an effect just while selectMode is set, as the mark isn't drawn otherwise.
   */
  isActive?: boolean;
  /** Keeps clear of the screen's sides and of the card above. */
  apart?: boolean;
}

/**
 * Keyed by the present status, while label and next describe what a press does. A paused extension
 * has the pause icon beside its number, its button reads 启用 and a press sends inUse; one in use
 * has no icon, its button reads 暂停 and a press sends paused.
 */
const statuses = {
  [extensionStatuses.inUse]: { icon: undefined, label: '暂停', next: extensionStatuses.paused },
  [extensionStatuses.paused]: { icon: CirclePause, label: '启用', next: extensionStatuses.inUse },
};
/**
 * Serves a status outside the table: a question mark icon, and the offer to bring the extension
 * into use.
 */
const otherStatus = { icon: CircleHelp, label: '启用', next: extensionStatuses.inUse };

/** A project whose extension reaches a seat. */
export function ExtensionHouseCard({ info, seatNo, showPerson, selectMode, ...look }: ExtensionHouseCardProps) {
  const { extNo = '', residentialQuartersName = '', persons = [] } = info;
  // Number lets a status given as text find its entry. The cast just satisfies the type checker:
  // an absent status becomes NaN, finds nothing and falls back to otherStatus.
  const { icon: StatusIcon, label, next } = statuses[Number(info.extNoStatus) as 1 | 2] ?? otherStatus;
  const { write } = useWrite();

  const release = () => {
    const message = `确认把【${residentialQuartersName}】从当前坐席解绑？`;
    write({
      ask: { message, okText: '解绑' },
      fetchName: 'unBindExt',
      params: { extNoList: [extNo], seatNo, type: 1 },
    });
  };
  // The label goes into the question and onto its button, so both name the same change that next
  // sends.
  const toggle = () => {
    const message = `确认把【${residentialQuartersName}】从当前坐席中${label}？`;
    write({
      ask: { message, okText: label },
      fetchName: 'toggleExt',
      params: { extNoList: [extNo], seatNo, status: next },
    });
  };

  return (
    <Card style={[styles.card, look.apart && styles.apart]}>
      <View style={styles.main}>
        {selectMode && <SelectMark isActive={look.isActive} />}
        <View style={styles.content}>
          <View style={styles.line}>
            <Txt size={10} color="c6" style={styles.tag}>
              新房
            </Txt>
            <Txt numberOfLines={1} style={styles.number}>
              {extNo || '—'}
            </Txt>
            {StatusIcon && <StatusIcon size={14} color={colors.c9} />}
            <View style={styles.rest} />
            <Touch hitSlop={8} disabled={Boolean(selectMode)} style={styles.line} onPress={() => showPerson(persons)}>
              <Txt size={12} color="c6">
                关联:{persons.length}人
              </Txt>
              <AvatarStack photos={persons.map(({ photo }) => photo)} maxLength={3} showOmit />
            </Touch>
          </View>
          <View style={styles.house}>
            <HouseThumb url={info.homePage} style={styles.picture} />
            <View style={styles.texts}>
              <Txt bold>{residentialQuartersName || '—'}</Txt>
              <PlaceLine text={placeLine(info) || '未知'} />
            </View>
          </View>
        </View>
      </View>
      {!selectMode && (
        <CardActions>
          <CardAction icon={Unlink} label="解绑" onPress={release} />
          <CardAction
            icon={next === extensionStatuses.paused ? CirclePause : CirclePlay}
            label={label}
            onPress={toggle}
          />
        </CardActions>
      )}
    </Card>
  );
}

/**
 * The empty rest view grows and pushes the people to the right edge; number may shrink, so a long
 * one is cut short instead of pushing them out.
 */
const styles = StyleSheet.create({
  card: { padding: 0, borderWidth: 1, borderColor: colors.ce },
  apart: { marginHorizontal: spacings.page, marginTop: spacings.card },
  main: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  content: { flex: 1, gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: { paddingHorizontal: 6, lineHeight: 18, borderRadius: 4, backgroundColor: colors.cf6, overflow: 'hidden' },
  number: { flexShrink: 1 },
  rest: { flexGrow: 1 },
  house: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 60, height: 50 },
  texts: { flex: 1, gap: 6 },
});
