/*
 * Draws one creative as a card of a list. `TickedCard` gives the frame, the tick mark and the tap
 * that opens it, and gets the row's props passed on, apart from `info`. The contents are filled in
 * here from `info`: the description, the state and the plan, with fixed sample texts between them.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, View } from 'react-native';
import { ideaStates, type MarketingIdea } from '@/api/record/marketing/idea';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { Txt } from '@/components/ui/Txt';
import { TagChip } from '@/components/ui/tag/TagChip';
import { colors } from '@/components/ui/theme';
import { withoutBraces } from '../../idea/ideaText';
import { CardLine, type RowProps, TickedCard } from '../card/TickedCard';
import { engineStateText } from '../states';

/**
 * `withoutBraces` turns a missing text into an empty one, so the dash needs `||`; `??` would let
 * the empty text through. '{湖滨花园}在售' is shown as '湖滨花园在售'. For the state, `errorLog` is blanked in
 * a copy, so the chip's text can't draw on it and `info` itself stays as it was.
 */
export const IdeaCard = ({ info, ...row }: RowProps<MarketingIdea>) => (
  <TickedCard {...row} name={withoutBraces(info.title)}>
    <View style={styles.line}>
      <HouseThumb style={styles.picture} />
      <Txt color="c6" numberOfLines={3} style={styles.text}>
        {withoutBraces(info.description1) || '—'}
      </Txt>
    </View>
    {/* The phone line and the counts are examples: no list tells them yet. */}
    <View style={styles.phone}>
      <Txt size={12} color="c6" numberOfLines={1} style={styles.text}>
        官方咨询热线，了解更多详情
      </Txt>
      <Phone size={12} color={colors.primary} />
      <Txt size={12} color="primary">
        拨打电话
      </Txt>
    </View>
    <View style={[styles.line, styles.facts]}>
      <Txt size={12} color="c6">
        状态：
      </Txt>
      <TagChip color={colors.primary} bgColor={colors.bg3}>
        {engineStateText({ ...info, errorLog: undefined }, ideaStates)}
      </TagChip>
      <View style={[styles.line, styles.counts]}>
        <Count label="示例：图片共3张" />
        <Count label="视频共1个" />
      </View>
    </View>
    <CardLine>所属计划：{info.campaignName || '—'}</CardLine>
  </TickedCard>
);

/**
 * The label is the whole text, with its number already in it. There is no press handler here, so a
 * tap on it counts as a tap on the card and opens the creative.
 */
const Count = ({ label }: { label: string }) => (
  <View style={styles.count}>
    <Txt size={12} color="c9">
      {label}
    </Txt>
    <ChevronRight size={12} color={colors.c9} />
  </View>
);

/**
 * `marginLeft: 'auto'` pushes the counts to the right end of their line, and `flexWrap` lets them
 * move to the next line where the state leaves too little room. `text` serves the description and
 * the phone line: it fills the free width, which keeps the call label at the right edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  facts: { flexWrap: 'wrap' },
  counts: { marginLeft: 'auto' },
  picture: { width: 84, height: 60 },
  text: { flex: 1, lineHeight: 20 },
  phone: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: colors.cf9,
  },
  count: { flexDirection: 'row', alignItems: 'center' },
});
