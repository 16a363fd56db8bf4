import { StyleSheet, View } from 'react-native';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { FlankedTitle } from './FlankedTitle';

interface BoardSectionProps {
  title: string;
  content?: string;
  /** The content is a list joined by "|". */
  section?: boolean;
}

/** One text of what brokers should know of a project. */
export const BoardSection = ({ title, content, section }: BoardSectionProps) => (
  <Card style={styles.card}>
    <FlankedTitle title={title} />
    {section && content ? (
      content.split('|').map((entry, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: equal texts are told apart by their place only
        <View key={i} style={styles.entry}>
          <View style={styles.dot} />
          <Txt style={styles.entryText}>{entry}</Txt>
        </View>
      ))
    ) : (
      <Txt color={content ? 'c3' : 'c9'} style={styles.text}>
        {content || '暂未填写~'}
      </Txt>
    )}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: spacings.page, marginTop: spacings.card, paddingVertical: 16 },
  text: { textAlign: 'center', lineHeight: 24 },
  entry: { flexDirection: 'row', gap: 8 },
  dot: { width: 6, height: 6, marginTop: 9, borderRadius: 3, backgroundColor: colors.primary },
  entryText: { flex: 1, lineHeight: 24 },
});
