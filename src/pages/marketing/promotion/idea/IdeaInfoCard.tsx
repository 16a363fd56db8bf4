/*
 * Lays out the texts of a creative above a list of facts about it: state, domain, account, plan
 * and the two landing addresses. Title and description pass through `withoutBraces`, and a text
 * that ends up empty becomes a dash. The landing addresses are built by `address`, which renders a
 * link with a copy mark in place of a plain value.
 */
import { StyleSheet, View } from 'react-native';
import { ideaStates, type MarketingIdea } from '@/api/record/marketing/idea';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { HouseThumb } from '@/components/record/house/HouseThumb';
import { CopyMark } from '@/components/ui/button/CopyMark';
import { WebLink } from '@/components/ui/button/WebLink';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { withoutBraces } from '../../idea/ideaText';
import { engineStateText } from '../states';

/** What a creative says, and where it leads. */
export const IdeaInfoCard = ({ idea }: { idea: MarketingIdea }) => (
  <Card apart style={styles.card}>
    <Txt size={16} bold>
      {withoutBraces(idea.title) || '—'}
    </Txt>
    <View style={styles.row}>
      <HouseThumb style={styles.picture} />
      <Txt color="c6" numberOfLines={3} style={styles.text}>
        {withoutBraces(idea.description1) || '—'}
      </Txt>
    </View>
    <View style={styles.facts}>
      <InfoList
        paddingH={0}
        infos={[
          { key: 'state', label: '当前状态', value: engineStateText(idea, ideaStates), numberOfLines: 2 },
          { key: 'domain', label: '域名', value: idea.domain },
          { key: 'account', label: '账号', value: idea.account },
          { key: 'plan', label: '所属计划', value: idea.campaignName },
          address('移动访问', idea.mobileDestinationUrl),
          address('计算机访问', idea.pcDestinationUrl),
        ]}
      />
    </View>
  </Card>
);

/**
 * Builds one row for a landing page. The label doubles as the row key, so two rows of the same
 * list must not share a label. A missing or empty `url` leaves `renderValue` undefined, so neither
 * a dead link nor a copy mark is drawn.
 */
const address = (label: string, url?: string): InfoRow => ({
  key: label,
  label,
  renderValue: url ? (
    <View style={styles.address}>
      <WebLink url={url} label={url} failed="未知url，无法打开" />
      <CopyMark text={url} label={`复制${label}地址`} />
    </View>
  ) : undefined,
});

/**
 * `text` takes the width left beside the fixed 84-wide thumbnail, and `address` may shrink so that
 * a long URL doesn't force its row wider.
 */
const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: 84, height: 70 },
  text: { flex: 1, lineHeight: 22 },
  facts: { borderTopWidth: 1, borderColor: colors.cf6 },
  address: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
