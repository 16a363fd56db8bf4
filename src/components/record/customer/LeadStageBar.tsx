import { StyleSheet, View } from 'react-native';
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
  /** Called with the tapped stage, which isn't written then. */
  handleChange?(stage: number): void;
  editable?: boolean;
  /** The customer whose stage it is. With `editable` a tap writes the new stage. */
  myCustomerNo?: string;
  large?: boolean;
  /** The labels stand above the marks. */
  top?: boolean;
}

const stageWidth = 50;
const largeStageWidth = 70;
const markSize = (large?: boolean) => (large ? 20 : 14);

/** How far a customer has come, and how that is set. */
export function LeadStageBar(props: LeadStageBarProps) {
  const { current = 0, single, handleChange, editable, myCustomerNo = '', large, top } = props;
  const { write, writing } = useWrite();
  const isEnabled = editable || Boolean(handleChange);
  const start = Math.max(0, large ? (current - 4) * largeStageWidth : (current - 6) * stageWidth);
  // Scrolls to the current stage, but not where stages can be tapped: the next one would move under the finger.
  const owner = isEnabled ? myCustomerNo : `${myCustomerNo} ${current}`;

  const change = (stage: number) => {
    if (handleChange) return handleChange(stage);
    if (!myCustomerNo) return;
    write({ fetchName: 'customerHeadEdit', params: { myCustomerNo, maintainProgress: stage } });
  };

  return (
    <RowStrip owner={owner} start={start}>
      <View style={[styles.line, top ? { bottom: markSize(large) / 2 } : { top: markSize(large) / 2 }]} />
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
      style={[styles.stage, large && styles.largeStage, top && styles.reversed]}
      {...(onPress && { disabled, onPress })}
    >
      <View style={[styles.mark, large && styles.largeMark, isLit && styles.lit]} />
      <Txt size={large ? 12 : 8} color={isLit ? 'primary' : 'cc'}>
        {label}
      </Txt>
    </Frame>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, right: 0, height: 1, marginVertical: -0.5, backgroundColor: '#D9E3EC' },
  stage: { minWidth: stageWidth, alignItems: 'center', gap: 4 },
  largeStage: { minWidth: largeStageWidth },
  reversed: { flexDirection: 'column-reverse' },
  mark: { width: 14, height: 14, borderRadius: 7, borderWidth: 3, borderColor: colors.bg4, backgroundColor: colors.cf },
  largeMark: { width: 20, height: 20, borderRadius: 10, borderWidth: 4 },
  lit: { borderColor: colors.primary, backgroundColor: colors.primary },
});
