/*
 * Shows the scoring rules in a tall sheet: the formulas as centred lines, then a table with a head
 * row and one row for each rule. A rule is brought into the form that Row takes, a label with
 * pairs of condition and points, whether it has tiers or a single condition of its own. The head
 * passes through the same Row, so its columns line up with those below. Nothing is stored here;
 * both the sheet and the close mark report false to onClose.
 */
import { StyleSheet, View } from 'react-native';
import { CloseMark } from '@/components/ui/dialog/CloseMark';
import { TallSheet } from '@/components/ui/dialog/TallSheet';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { Txt } from '@/components/ui/Txt';
import { colors, radii, spacings } from '@/components/ui/theme';

/**
 * Both parts may be missing: the table then says 暂无描述 or +0.
 */
interface Condition {
  /** How points are earned. */
  tips?: string;
  /** The most that there are. */
  score?: number | string;
}

/**
 * With tiers given, the rule's own tips and score are not shown. An empty list of tiers counts as
 * given too and leaves the row without conditions.
 */
export interface ScoreRule extends Condition {
  label: string;
  /** Several conditions, each with its own points. */
  tiers?: readonly Condition[];
}

interface ScoreRulesModalProps {
  visible: boolean;
  onClose(visible: false): void;
  /** How the scores come about. */
  formulas: readonly string[];
  /** Whose highest scores the table lists: "小区/公司". */
  owners: string;
  /**
   * Labels serve as React keys and so have to differ. Rows are tinted by position, the second, the
   * fourth and so on, which leaves the first plain beneath the tinted head.
   */
  rules: readonly ScoreRule[];
}

/** Everything that earns points. */
export const ScoreRulesModal = ({ visible, onClose, formulas, owners, rules }: ScoreRulesModalProps) => (
  <TallSheet visible={visible} onClose={() => onClose(false)}>
    <CloseMark onPress={() => onClose(false)} />
    <Txt size={16} bold style={[styles.heading, styles.title]}>
      规则
    </Txt>
    <ScrollView contentContainerStyle={styles.content}>
      {formulas.map((formula) => (
        <Txt key={formula} color="c6" style={styles.heading}>
          {formula}
        </Txt>
      ))}
      <Txt bold style={[styles.heading, styles.second]}>
        分值计算详细规则
      </Txt>
      <View style={styles.table}>
        <Row label="新增类别" conditions={[['条件', `${owners}最高分`]]} isHead />
        {rules.map(({ label, tiers, ...rule }, i) => (
          <Row
            key={label}
            label={label}
            conditions={(tiers ?? [rule]).map(({ tips, score }) => [tips || '暂无描述', `+${score || 0}`])}
            isTinted={i % 2 === 1}
          />
        ))}
      </View>
    </ScrollView>
  </TallSheet>
);

interface RowProps {
  label: string;
  /**
   * The tips are the key of their line, so they have to differ within a row.
   */
  conditions: readonly [tips: string, score: string][];
  isHead?: boolean;
  isTinted?: boolean;
}

const Row = ({ label, conditions, isHead, isTinted }: RowProps) => (
  <View style={[styles.row, (isHead || isTinted) && styles.tinted]}>
    <Txt size={12} bold={isHead} style={styles.label}>
      {label}
    </Txt>
    <View style={styles.conditions}>
      {conditions.map(([tips, score]) => (
        <View key={tips} style={styles.condition}>
          <Txt size={12} bold={isHead} color={isHead ? 'c3' : 'c6'} style={styles.tips}>
            {tips}
          </Txt>
          <Txt size={12} bold={isHead} color={isHead ? 'c3' : 'primary'} style={styles.score}>
            {score}
          </Txt>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The flex numbers make three columns: the 21 of the conditions is split 4 to 3, so label, tips
 * and score stand at about 8 : 12 : 9, gaps aside. The table hides its overflow so that tinted
 * rows do not cover its rounded corners.
 */
const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: spacings.page, paddingBottom: 40 },
  heading: { textAlign: 'center' },
  title: { paddingVertical: 12 },
  second: { marginTop: 8 },
  table: { borderWidth: 1, borderColor: colors.bg4, borderRadius: radii.card, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  tinted: { backgroundColor: colors.cf9 },
  label: { flex: 8, lineHeight: 18 },
  conditions: { flex: 21, gap: 6 },
  condition: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tips: { flex: 4, lineHeight: 18 },
  score: { flex: 3, lineHeight: 18, textAlign: 'right' },
});
