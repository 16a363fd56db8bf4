/*
 * Lays out what the cards of the different kinds have in common and leaves the rest to `children`
 * and `foot`. The `params` serve two ends: the whole of them opens the lead's page, and the keys
 * among them go to `transfer` when the button is pressed. What is neither title, params nor
 * children is gathered in `about`, which is also handed on to `Identity`. The frame keeps no
 * state: whether the button shows follows from the props on each render.
 */
import { useNavigation } from '@react-navigation/native';
import House from 'lucide-react-native/icons/house';
import MapPin from 'lucide-react-native/icons/map-pin';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CornucopiaItem } from '@/api/record/resource/lead';
import type { LeadKey } from '@/api/record/resource/leadQuery';
import type { ImageSource } from '@/api/value/toUri';
import type { TransferHandle } from '@/components/record/transfer/TransferDialog';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { CopyMark } from '@/components/ui/button/CopyMark';
import { Card } from '@/components/ui/Card';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';
import { KindMark } from './KindMark';
import { LeadChannels } from './LeadChannels';
import { hasRelation } from './leadRows';

/** Which lead a page shows; `type` is the word of its kind. */
export interface LeadPage extends LeadKey {
  title?: string;
  type: string;
}

interface ResourceCardFrameProps {
  title?: string;
  /**
   * The title is kept out, because the frame adds its own `title`, default included, when it opens
   * the page.
   */
  params: Omit<LeadPage, 'title'>;
  /**
   * Takes away the tap to the page but not the button that converts the lead.
   */
  disabled?: boolean;
  name?: string;
  copyName?: boolean;
  deptName?: string;
  avatar?: string | ImageSource;
  cityName?: string;
  /**
   * Has to be set by cards that know no city, as a missing `cityName` is otherwise drawn as a dash
   * behind a pin.
   */
  hiddenCity?: boolean;
  /**
   * "未接通" is drawn in grey and other states in green; without a state there is no dot.
   */
  callState?: string;
  /** Colour of the lead's kind. */
  color?: string;
  time?: string;
  /** Keys of the channels by which somebody came. */
  icons?: readonly string[];
  /** How many visits there were. */
  count?: number;
  /**
   * A dash stands in when this is missing, so cards without such a line set `hiddenTips`.
   */
  tips?: string;
  subTips?: string;
  hiddenTips?: boolean;
  /** Opens the screen's `TransferDialog`, which turns the lead into a customer or a listing. */
  transfer?: TransferHandle['transfer'];
  /** Called with what the lead was turned into. */
  callback?(relevanceId: string): void;
  relevanceId?: CornucopiaItem['relevanceId'];
  /**
   * Passing `foot` does not switch the button off by itself; this flag, a missing `transfer` or an
   * existing relation does.
   */
  hiddenAction?: boolean;
  /** The lead can be turned into a listing, not into a customer. */
  transToHouse?: boolean;
  /** Drawn in place of the button that converts the lead. */
  foot?: ReactNode;
  children?: ReactNode;
}

/** The frame of every lead's card: who it is, a tap to its page, and the button that converts it. */
export function ResourceCardFrame({ title = '未知', params, children, ...about }: ResourceCardFrameProps) {
  const navigation = useNavigation<Navigation>();
  // `color` tints both the icon and the title. With the empty default for `icons` the row of
  // channels is left out, gap included.
  const { color = colors.primary, icons = [], transfer, transToHouse: toHouse } = about;
  const { keyType, relatedNo, poolNo } = params;
  // A lead that has already become something must not be converted again. An empty list of
  // relations still leaves the button, while ['KY'] removes it. Testing `transfer` here also lets
  // the type checker know that it exists where `canTransfer` holds.
  const canTransfer = transfer && !about.hiddenAction && !hasRelation(about.relevanceId);
  return (
    <Card
      apart
      style={styles.card}
      onPress={about.disabled ? undefined : () => navigation.push('CornucopiaDetail', { title, ...params })}
    >
      <View style={styles.header}>
        <KindMark type={params.type} color={color} />
        <Txt bold style={[styles.title, { color }]}>
          {title}
        </Txt>
        <FitTxt size={10} color="c9" style={styles.time}>
          {about.time}
        </FitTxt>
      </View>
      <View style={styles.body}>
        <Identity {...about} />
        {icons.length > 0 && <LeadChannels icons={icons} count={about.count} />}
        {!about.hiddenTips && (
          <View style={styles.row}>
            <Txt size={12} color="c9" numberOfLines={1} style={styles.shrink}>
              {about.tips || '—'}
            </Txt>
            <Txt size={12} color="c9" numberOfLines={1} style={styles.shrink}>
              {about.subTips}
            </Txt>
          </View>
        )}
        {children}
      </View>
      {about.foot}
      {canTransfer && (
        <CardActions>
          <CardAction
            icon={toHouse ? House : UserRoundPlus}
            label={toHouse ? '转房源' : '转客户'}
            color="primary"
            onPress={() => transfer({ keyType, relatedNo, poolNo, toHouse }, about.callback, title)}
          />
        </CardActions>
      )}
    </Card>
  );
}

/**
 * Wider than what `Identity` reads, so that the frame can spread the whole of `about` into it.
 */
type IdentityProps = Omit<ResourceCardFrameProps, 'title' | 'params' | 'children'>;

function Identity({ name, copyName, deptName, avatar, cityName, hiddenCity, callState }: IdentityProps) {
  // The dot and its text share this colour; it is worked out even when there is no state to draw.
  const stateColor = callState === '未接通' ? colors.c9 : '#4CBF00';
  return (
    <View style={styles.row}>
      <Avatar size={30} photo={avatar} />
      <Txt numberOfLines={1} style={styles.shrink}>
        {name || '—'}
      </Txt>
      {copyName && name && <CopyMark text={name} />}
      {deptName && (
        <Txt size={12} color="c9" numberOfLines={1} style={styles.dept}>
          {`|\u00A0\u00A0${deptName}`}
        </Txt>
      )}
      {!hiddenCity && (
        <View style={styles.city}>
          <MapPin size={12} color={colors.caf} />
          <Txt size={12} color="c9" numberOfLines={1} style={styles.shrink}>
            {cityName || '—'}
          </Txt>
        </View>
      )}
      {callState && (
        <View style={styles.state}>
          <View style={[styles.dot, { backgroundColor: stateColor }]} />
          <Txt size={12} style={{ color: stateColor }}>
            {callState}
          </Txt>
        </View>
      )}
    </View>
  );
}

/**
 * The card has no padding of its own, so that header and body can set theirs: the line under the
 * header stops 10 short of both edges, and `LeadHouseRow` relies on the body's 10 to reach the
 * left one. The automatic margin of `state` pushes the call's state to the right end of its row.
 */
const styles = StyleSheet.create({
  card: { padding: 0 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginHorizontal: 10,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  title: { flexShrink: 0 },
  time: { flex: 1, textAlign: 'right' },
  body: { gap: 10, padding: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrink: { flexShrink: 1 },
  // Shrinks before the name does.
  dept: { flexShrink: 9 },
  city: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 2 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  dot: { width: 4, height: 4, borderRadius: 2 },
});
