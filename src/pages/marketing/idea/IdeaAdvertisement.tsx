/*
 * Draws a sample search result from the title and description of a creative. `Segments` splits
 * each text with `ideaSegments` and colours the wildcards, so they stand out from the fixed words.
 * The address and the marks below are fixed and don't depend on the creative.
 */
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { StyleSheet, Text, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { ideaSegments } from './ideaText';

/**
 * Both texts are passed as written, wildcards included; a missing one is replaced by a request to
 * set it.
 */
interface IdeaAdvertisementProps {
  title?: string;
  description?: string;
}

/** Shows how a creative looks among the results of a search engine, with a sample address. */
export const IdeaAdvertisement = ({ title, description }: IdeaAdvertisementProps) => (
  <View style={styles.result}>
    <Txt size={16} numberOfLines={1} ellipsizeMode="middle" style={styles.title}>
      <Segments text={title} none="请设置创意标题" />
    </Txt>
    <Txt numberOfLines={2} style={styles.description}>
      <Segments text={description} none="暂未设置描述，请设置" />
    </Txt>
    <View style={styles.source}>
      <Txt size={12} color="c9" numberOfLines={1} style={styles.address}>
        www.fang.example/loupan
      </Txt>
      <Txt size={12} style={styles.advert}>
        广告
      </Txt>
      <View style={styles.badge}>
        <ShieldCheck size={10} color={colors.warning} />
        <Txt size={10} color="warning">
          保障
        </Txt>
      </View>
    </View>
  </View>
);

/**
 * Returns a bare string or a list of `Text`, so it must be used inside a text element: React
 * Native doesn't accept strings directly in a `View`.
 */
function Segments({ text, none }: { text?: string; none: string }) {
  const segments = ideaSegments(text);
  if (!segments.length) return none;
  // The nested texts take size and colour from the `Txt` around them, and only wildcards override
  // the colour. They also flow as one paragraph, so the line limit applies to the whole text.
  return segments.map(({ text: part, isWildcard }, i) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: equal parts are told apart by their place only
    <Text key={i} style={isWildcard && styles.wildcard}>
      {part}
    </Text>
  ));
}

/**
 * In the last row only the address may shrink, so on a narrow screen it is cut off while the
 * advert mark and the badge stay whole.
 */
const styles = StyleSheet.create({
  result: { gap: 6 },
  title: { color: '#2440B3', textDecorationLine: 'underline' },
  wildcard: { color: '#F73131' },
  description: { lineHeight: 20 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  address: { flexShrink: 1 },
  advert: { flexShrink: 0, color: '#2B3A67' },
  badge: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderWidth: 1,
    borderColor: colors.warning,
    borderRadius: 4,
  },
});
