import { useNavigation } from '@react-navigation/native';
import Flag from 'lucide-react-native/icons/flag';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReplyRecord } from '@/api/record/house/comment';
import { type ContentKind, noOf } from '@/api/record/house/contentKinds';
import { FitTxt } from '@/components/ui/FitTxt';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';
import { CommentFoot } from './CommentFoot';
import { openContent } from './openContent';
import { PhotoGrid } from './PhotoGrid';
import type { ContentActions } from './useContentActions';

/** What the cards of all kinds take. */
export interface ContentCardProps<Written extends ReplyRecord> {
  info: Written;
  actions: ContentActions;
  /** For what is written about a new house: the number of its community. */
  rdId?: string;
  /** Shows the whole text. In lists it is shortened, and a tap opens it. */
  detail?: boolean;
  transparent?: boolean;
  bordered?: boolean;
  avoidMargin?: boolean;
}

interface ContentFrameProps extends ContentCardProps<ReplyRecord> {
  kind: ContentKind;
  /** Opens the editor of its kind. */
  onEdit(): void;
  /** Shows a picture that was tapped on the whole screen. */
  zoomable?: boolean;
  /** Before the buttons at its foot. */
  foot?: ReactNode;
  /** Who wrote it and what about, above the text. */
  children: ReactNode;
}

/** The card of something that was written about a house. */
export function ContentFrame({ kind, info, actions, rdId, detail, children, ...props }: ContentFrameProps) {
  const { transparent, bordered, avoidMargin } = props;
  const navigation = useNavigation<Navigation>();
  const no = noOf(kind, info);
  const look = [
    styles.card,
    transparent && styles.transparent,
    bordered && styles.bordered,
    avoidMargin && styles.wide,
  ];
  const content = (
    <>
      {children}
      <Txt numberOfLines={detail ? undefined : 3} style={styles.content}>
        {info.content}
      </Txt>
      <PhotoGrid key={no} photo={info.photo} zoomable={props.zoomable} />
      <CommentFoot kind={kind} info={info} actions={actions} onEdit={props.onEdit}>
        {props.foot}
      </CommentFoot>
    </>
  );
  if (detail) return <View style={look}>{content}</View>;
  return (
    // No button to screen readers, since it contains others.
    <Touch accessibilityRole={undefined} style={look} onPress={() => openContent(navigation, kind, no, rdId)}>
      {content}
    </Touch>
  );
}

/** Complaints are not taken yet. */
export const ReportMark = () => (
  <View style={styles.report}>
    <Flag size={12} color={colors.cc} />
    <Txt size={12} color="cc">
      举报
    </Txt>
  </View>
);

/** A few facts side by side, each value above its label. */
export const FactRow = ({ facts }: { facts: readonly [label: string, value?: string | number][] }) => (
  <View style={styles.facts}>
    {facts.map(([label, value]) => (
      <View key={label} style={styles.fact}>
        <FitTxt style={styles.value}>{value || '—'}</FitTxt>
        <Txt size={10} color="c9">
          {label}
        </Txt>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginHorizontal: spacings.page,
    marginBottom: spacings.card,
    padding: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
  },
  transparent: { backgroundColor: 'transparent' },
  bordered: { borderWidth: 1, borderColor: colors.cf6 },
  wide: { marginHorizontal: 0 },
  content: { lineHeight: 21 },
  report: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  facts: { flexDirection: 'row', paddingVertical: 10, borderRadius: 8, backgroundColor: colors.cf9 },
  /** As wide as what it says: the place is longer than the rest. */
  fact: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 4, paddingHorizontal: 4 },
  value: { lineHeight: 20 },
});
