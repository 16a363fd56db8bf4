/*
 * Shows one action with a tick for whether it is allowed and, below it, an editor for each of its
 * limits. The rule belongs to the parent: a tap or an edited limit produces a whole new rule and
 * hands it up. Only the folding is kept here, and it is not saved.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ActionRule, type LimitType, limitTypes, type PathConfigItem } from '@/api/record/organization/dataScope';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { colors } from '@/components/ui/theme';
import { LimitEditor } from '../limit/LimitEditor';
import { limitBox } from '../limit/limitBox';
import { Tick } from '../Tick';
import { withLimit } from './pathRules';

interface PermissionPointProps {
  action: PathConfigItem;
  /**
   * Absent for an action without any restriction, which is drawn as open.
   */
  rule?: ActionRule;
  change(rule: ActionRule): void;
}

/** One action of a menu entry: whether the role may do it, and within which limits. */
export function PermissionPoint({ action, rule, change }: PermissionPointProps) {
  const { key, label, tips, limits = [] } = action;
  const [folded, setFolded] = useState(false);
  const isOpen = !rule?.close;
  const Arrow = folded ? ChevronDown : ChevronUp;
  // The current isOpen becomes the new close, so an open action gets close: true and a closed one
  // close: false. The limits stay in the rule when it is closed and are merely hidden, so ticking
  // it again brings them back. The arrow appears only where there is something to fold.
  return (
    <Card apart style={styles.card}>
      <View style={styles.head}>
        <Tick
          label={label}
          tips={tips}
          checked={isOpen}
          style={styles.tick}
          onPress={() => change({ ...rule, close: isOpen })}
        />
        {isOpen && limits.length > 0 && (
          <Touch
            hitSlop={8}
            accessibilityLabel={`${folded ? '展开' : '收起'}${label}`}
            onPress={() => setFolded(!folded)}
          >
            <Arrow size={18} color={colors.c9} />
          </Touch>
        )}
      </View>
      {isOpen &&
        !folded &&
        limits.map((config) => (
          <View key={config.type} style={config.type !== limitTypes.groups && limitBox}>
            <LimitEditor
              field={key}
              config={config}
              data={rule?.limits?.[config.type as LimitType]}
              changeData={(value) => change(withLimit(rule, config, value))}
            />
          </View>
        ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10, paddingVertical: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tick: { flex: 1 },
});
