/*
 * Draws the step labels in a row, each under a numbered circle, and colours those up to and
 * including the present step.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { steps } from './stepProblem';

/** The steps of the wizard with the present one marked; the first is 1. */
export const StepBar = ({ step = 1 }: { step?: number }) => (
  <View style={styles.bar}>
    {steps.map((label, i) => {
      // The index starts at 0 and the step at 1, so at step 3 the indexes 0, 1 and 2 are reached,
      // and index 2 is the current one.
      const isReached = i < step;
      return (
        <View key={label} style={styles.step} aria-current={i + 1 === step ? 'step' : undefined}>
          {i > 0 && <View style={[styles.line, isReached && styles.reached]} />}
          <View style={[styles.circle, isReached && styles.reached]}>
            <Txt size={12} color="cf">
              {i + 1}
            </Txt>
          </View>
          <Txt size={12} color={isReached ? 'primary' : 'c9'} numberOfLines={1}>
            {label}
          </Txt>
        </View>
      );
    })}
  </View>
);

/**
 * Circle size, from which the line is placed: it runs from the centre of the previous step to the
 * centre of this one, and margins of 11 at both ends stop it at the circles' edges.
 */
const side = 22;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', paddingVertical: 10, backgroundColor: colors.cf },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  circle: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: side / 2,
    backgroundColor: colors.cc,
  },
  /** Connects a step's circle with the one before. */
  line: {
    position: 'absolute',
    top: side / 2,
    left: '-50%',
    right: '50%',
    height: 1,
    marginHorizontal: side / 2,
    backgroundColor: colors.cc,
  },
  reached: { backgroundColor: colors.primary },
});
