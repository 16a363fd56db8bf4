import { ScrollView, StyleSheet, View } from 'react-native';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { TallSheet } from '@/components/ui/dialog/TallSheet';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

export interface ScoreRule {
  label: string;
  /** How points are earned. */
  tips?: string;
  /** The most that there are. */
  score?: number | string;
}

interface ScoreRulesModalProps {
  visible: boolean;
  onClose(visible: false): void;
  /** How the scores come about. */
  formulas: readonly string[];
  /** Whose highest scores the table lists: "小区/公司". */
  owners: string;
  rules: readonly ScoreRule[];
}

/** Everything that earns points. */
export const ScoreRulesModal = ({ visible, onClose, formulas, owners, rules }: ScoreRulesModalProps) => (
  <TallSheet visible={visible} onClose={() => onClose(false)}>
    <CloseMark onPress={() => onClose(false)} />
    <ScrollView contentContainerStyle={styles.content}>
      <Txt size={16} bold style={styles.heading}>
        规则
      </Txt>
      {formulas.map((formula) => (
        <Txt key={formula} color="c6" style={styles.heading}>
          {formula}
        </Txt>
      ))}
      <Txt bold style={[styles.heading, styles.second]}>
        分值计算详细规则
      </Txt>
      <View style={styles.table}>
        <Row cells={['新增类别', '条件', `${owners}最高分`]} isHead />
        {rules.map(({ label, tips, score }, i) => (
          <Row key={label} cells={[label, tips || '暂无描述', `+${score || 0}`]} isTinted={i % 2 === 1} />
        ))}
      </View>
    </ScrollView>
  </TallSheet>
);

interface RowProps {
  cells: [label: string, tips: string, score: string];
  isHead?: boolean;
  isTinted?: boolean;
}

const Row = ({ cells: [label, tips, score], isHead, isTinted }: RowProps) => (
  <View style={[styles.row, (isHead || isTinted) && styles.tinted]}>
    <Txt size={12} bold={isHead} style={styles.label}>
      {label}
    </Txt>
    <Txt size={12} bold={isHead} color={isHead ? 'c3' : 'c6'} style={styles.tips}>
      {tips}
    </Txt>
    <Txt size={12} bold={isHead} color={isHead ? 'c3' : 'primary'} style={styles.score}>
      {score}
    </Txt>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 8, padding: spacings.page, paddingBottom: 40 },
  heading: { textAlign: 'center' },
  second: { marginTop: 8 },
  table: { borderWidth: 1, borderColor: colors.bg4, borderRadius: radii.card, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  tinted: { backgroundColor: colors.cf9 },
  label: { flex: 8, lineHeight: 18 },
  tips: { flex: 12, lineHeight: 18 },
  score: { flex: 9, lineHeight: 18, textAlign: 'right' },
});
