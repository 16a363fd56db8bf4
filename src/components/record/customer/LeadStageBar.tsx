import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { RowStrip } from '../RowStrip';
import { leadStages } from './leadStages';

interface LeadStageBarProps {
  current?: number;
  /** Lights only the current stage and not the way to it. */
  single?: boolean;
  /** Hears of the tapped stage; nothing is written then. */
  handleChange?(stage: number): void;
  editable?: boolean;
  /** Whose stage it is; `editable`, a tap writes it. */
  myCustomerNo?: string;
  large?: boolean;
  /** The labels stand above the marks. */
  top?: boolean;
}

const stageWidth = 50;
const largeStageWidth = 70;

/** How far a customer has come, and how that is set. */
export function LeadStageBar(props: LeadStageBarProps) {
  const { current = 0, single, handleChange, editable, myCustomerNo = '', large, top } = props;
  const { write, writing } = useWrite();
  const isEnabled = editable || Boolean(handleChange);
  const start = Math.max(0, large ? (current - 4) * largeStageWidth : (current - 6) * stageWidth);
  // Where stages are tapped, none takes the place of another under the finger.
  const owner = isEnabled ? myCustomerNo : `${myCustomerNo} ${current}`;

  const change = (stage: number) => {
    if (handleChange) return handleChange(stage);
    if (!myCustomerNo) return;
    write({
      fetchName: 'customerHeadEdit',
      params: { myCustomerNo, maintainProgress: stage },
      success: () => Toast.show('操作成功'),
    });
  };

  return (
    <RowStrip owner={owner} start={start}>
      {leadStages.map((label, i) => (
        <Stage
          key={label}
          label={label}
          isLit={single ? i + 1 === current : i < current}
          large={large}
          top={top}
          disabled={writing}
          onPress={isEnabled ? () => change(i + 1) : undefined}
        />
      ))}
    </RowStrip>
  );
}

interface StageProps {
  label: string;
  isLit: boolean;
  large?: boolean;
  top?: boolean;
  disabled: boolean;
  onPress?(): void;
}

/** Every customer card in a long list holds eleven of these: few views, and none that takes taps without need. */
function Stage({ label, isLit, large, top, disabled, onPress }: StageProps) {
  const Frame = onPress ? Touch : View;
  return (
    <Frame
      accessibilityState={{ selected: isLit }}
      style={top ? styles.reversed : styles.stage}
      {...(onPress && { disabled, onPress })}
    >
      <View style={large ? styles.largeMarks : styles.marks}>
        <View style={styles.line} />
        <View style={[styles.mark, large && styles.largeMark, isLit && styles.lit]} />
      </View>
      <LeadStageLabel label={label} large={large} active={isLit} />
    </Frame>
  );
}

interface LeadStageLabelProps {
  label: string;
  large?: boolean;
  active?: boolean;
}

const LeadStageLabel = ({ label, large, active }: LeadStageLabelProps) => (
  <Txt size={large ? 12 : 8} color={active ? 'primary' : 'cc'} style={styles.label}>
    {label}
  </Txt>
);

const styles = StyleSheet.create({
  stage: { gap: 4 },
  reversed: { gap: 4, flexDirection: 'column-reverse' },
  marks: { minWidth: stageWidth, alignItems: 'center', justifyContent: 'center' },
  largeMarks: { minWidth: largeStageWidth, alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute', left: 0, right: 0, height: 1, backgroundColor: '#D9E3EC' },
  mark: { width: 14, height: 14, borderRadius: 7, borderWidth: 3, borderColor: colors.bg4, backgroundColor: colors.cf },
  largeMark: { width: 20, height: 20, borderRadius: 10, borderWidth: 4 },
  lit: { borderColor: colors.primary, backgroundColor: colors.primary },
  label: { textAlign: 'center' },
});
