/*
 * Renders two rows of filters, for calls and for stages, above an arrow that stays visible when
 * they are folded. Nothing is kept here: the chosen values and the folded state come from the
 * parent, and a tap goes back through `change` or `setExpanded` and shows once the parent renders
 * again.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { CallCadence } from '../CallCadence';
import { LeadStageBar } from '../LeadStageBar';
import type { CustomerValues } from './formatCustomerFilter';

interface CustomerProgressFilterProps {
  values: CustomerValues;
  /**
   * Gets only the key that was changed, so the receiver has to keep the other values itself.
   */
  change(part: CustomerValues): void;
  expanded: boolean;
  setExpanded(expanded: boolean): void;
}

/** Filters customers by how soon they were called and how far they have come, and folds all rows of filters. */
export function CustomerProgressFilter({ values, change, expanded, setExpanded }: CustomerProgressFilterProps) {
  // An empty choice has its own form for each key: null for `callProgress` and '' for
  // `maintainProgress`. `formatCustomerFilter` sends nothing for either. Tapping the current stage
  // again clears it: with 4 chosen, a tap on 4 gives '' and a tap on 2 gives 2. The bar gets 0
  // when no stage is chosen, as stages count from 1.
  const { callProgress, maintainProgress } = values;
  const Arrow = expanded ? ChevronUp : ChevronDown;
  return (
    <View style={styles.box}>
      {expanded && (
        <>
          <Row label="通话进度">
            <CallCadence
              large
              activeKey={callProgress ?? []}
              handleChange={(keys) => change({ callProgress: keys.length ? keys : null })}
            />
          </Row>
          <Row label="维护进度">
            <LeadStageBar
              single
              current={Number(maintainProgress) || 0}
              handleChange={(stage) => change({ maintainProgress: stage === Number(maintainProgress) ? '' : stage })}
            />
          </Row>
        </>
      )}
      <Touch
        style={styles.arrow}
        accessibilityLabel={expanded ? '收起筛选' : '展开筛选'}
        onPress={() => setExpanded(!expanded)}
      >
        <Arrow size={16} color={colors.caf} />
      </Touch>
    </View>
  );
}

/**
 * The label keeps its natural width, and `marks` takes what is left of the row.
 */
const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Txt size={12} color="c6">
      {label}
    </Txt>
    <View style={styles.marks}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 6 },
  marks: { flex: 1 },
  arrow: { height: 22, alignItems: 'center', justifyContent: 'center' },
});
