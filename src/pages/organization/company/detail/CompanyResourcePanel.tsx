/*
 * Shows how many leads a company has left, next to two switches for the kinds of leads it is
 * given. The count and the config are two separate records, and each has its own refresh listener.
 * A press on a switch goes to turn, which passes the flipped flag and a question to write. The
 * switches are drawn from the config record and not from a local copy, so they change when that
 * record does. On the platform's side there is also a button that opens ResourceCountSheet.
 */
import type { LucideIcon } from 'lucide-react-native';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceConfig } from '@/api/record/organization/companyConfig';
import type { CompanyDetail } from '@/api/record/organization/companyDetail';
import { readJson } from '@/api/value/readJson';
import { useRecord } from '@/components/record/useRecord';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { companyConfigChange } from '@/store/companyConfigChange';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { ResourceCountSheet } from './ResourceCountSheet';

interface CompanyResourcePanelProps {
  company: CompanyDetail;
  isPlatform: boolean;
}

/**
 * The literal types let the flags index ResourceConfig directly, both for reading and as the key
 * of the change.
 */
const kinds = [
  { flag: 'falseFlag', label: '虚号' },
  { flag: 'trueFlag', label: '实号' },
] as const;

/** How many leads the company has left, and which kinds of them it is given. */
export function CompanyResourcePanel({ company, isPlatform }: CompanyResourcePanelProps) {
  const { companyId } = company;
  const left = useRecord({ fetchName: 'getResourceLeftNum', params: { companyId } });
  useRefreshListener('balance', left.refresh);
  const config = useRecord({ fetchName: 'getCompanyConfig', params: { companyId } });
  useRefreshListener('companyConfig', config.refresh);
  // The sheet stays mounted and is shown by this flag. Its onClose passes false, so the setter
  // itself can serve as the handler.
  const [editing, setEditing] = useState(false);
  const { write } = useWrite();

  // While the config is still loading this reads undefined, yet given is indexed on each render,
  // so an object is needed here even then.
  const given = readJson<ResourceConfig>(config.data?.resourceConfig);
  const turn = ({ flag, label }: (typeof kinds)[number]) => {
    // Whether it is on isn't known yet, so it can't be switched.
    if (!config.data) return config.refresh();
    // Only an explicit false means off; a missing flag counts as on. With {"falseFlag": false}, 虚号
    // is off and 实号 is on, so a press on 实号 asks 不下发实号资源 and sends trueFlag as false.
    const isGiven = given[flag] !== false;
    const word = isGiven ? '不下发' : '下发';
    write({
      ask: { title: label, message: `${word}${label}资源`, okText: word },
      ...companyConfigChange<ResourceConfig>('resourceConfig', { [flag]: !isGiven }, companyId),
    });
  };

  // A dash stands for a count that hasn't arrived, and 0 for a record that came without a number,
  // so a loading panel never claims that nothing is left.
  const count = left.data ? (left.data.totalRemainingNum ?? 0) : '—';
  return (
    <View style={styles.row}>
      <Txt size={12} color="c6" numberOfLines={2} style={styles.count}>
        剩余资源数：<Txt bold>{count}</Txt>
      </Txt>
      {kinds.map((kind) => {
        // This must stay the same test as in turn, or a switch would show one state and flip from
        // the other. Before the config arrives both look on, but dimmed.
        const isGiven = given[kind.flag] !== false;
        return (
          <Touch
            key={kind.flag}
            accessibilityRole="switch"
            accessibilityLabel={kind.label}
            aria-checked={isGiven}
            hitSlop={8}
            style={[styles.switch, !isGiven && styles.off, !config.data && styles.unknown]}
            onPress={() => turn(kind)}
          >
            <Txt size={12} color={isGiven ? 'primary' : 'c9'}>
              {kind.label}
            </Txt>
          </Touch>
        );
      })}
      <Mark icon={Ellipsis} label="更多" onPress={notYet} />
      {isPlatform && <Mark icon={SquarePen} label="修改资源数量" onPress={() => setEditing(true)} />}
      <ResourceCountSheet visible={editing} companyId={companyId} onClose={setEditing} />
    </View>
  );
}

/**
 * With no text beside the icon, the label is what a screen reader has to go by. The hitSlop of 8
 * on each side widens the 18-point icon to a target of 34.
 */
const Mark = ({ icon: Icon, label, onPress }: { icon: LucideIcon; label: string; onPress(): void }) => (
  <Touch accessibilityLabel={label} hitSlop={8} onPress={onPress}>
    <Icon size={18} color={colors.primary} />
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.ce,
    borderRadius: radii.card,
  },
  count: { flex: 1 },
  switch: { paddingHorizontal: 6, paddingVertical: 3, borderRadius: 4, backgroundColor: colors.bg3 },
  off: { backgroundColor: colors.ce },
  unknown: { opacity: 0.4 },
});
