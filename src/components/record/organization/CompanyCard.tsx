/*
 * Shows a company in one of two forms. Where companies are chosen, it is only the head with a
 * selection mark, without touch handling of its own. Elsewhere the head and the counters open the
 * company, and a link below continues its onboarding or, with no step recorded, calls `notYet`.
 * Both forms share the same head, and `settleNode` decides between progress and amount as well as
 * what the link does.
 */
import { StyleSheet, View } from 'react-native';
import { type CompanyRecord, onboardingSteps } from '@/api/record/organization/company';
import { Card } from '@/components/ui/Card';
import { notYet } from '@/components/ui/notYet';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SampleNote } from '@/components/ui/tag/SampleNote';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors, spacings } from '@/components/ui/theme';
import { PlaceLine } from '../house/PlaceLine';
import { CompanyLogo } from './CompanyLogo';

/**
 * Both handlers are required by the type, but neither is called while companies are being chosen.
 */
interface CompanyCardProps {
  company: CompanyRecord;
  /** Given where companies are chosen: the row takes the taps then. */
  selected?: boolean;
  /**
   * Covers the head and the counters, not the link below them.
   */
  onPress(): void;
  /**
   * Called from the link only while `settleNode` is a number other than 0.
   */
  continueOnboarding(): void;
}

/** The counters and the amount are samples until the platform counts them. */
const counters = [
  ['员工账号数', 10],
  ['登录许可', 0],
  ['AI数量', 0],
  ['线路数', 7],
  ['小号数', 32],
] as const;
const amount = '示例：11.00元';

export function CompanyCard({ company, selected, onPress, continueOnboarding }: CompanyCardProps) {
  const { name, logo, mainCityName } = company;
  // A missing value becomes NaN and null becomes 0; both are falsy and so count as no onboarding
  // step. Otherwise the progress is the step's share of `onboardingSteps.finish`, 100% when they
  // are equal.
  const settleNode = Number(company.settleNode);
  // Compared with undefined because false has a meaning too: the company can be chosen but isn't
  // yet. A plain truth test would turn such rows into full cards.
  const choosing = selected !== undefined;
  // Built once for both forms; the mark is part of it only while choosing.
  const head = (
    <View style={styles.head}>
      {choosing && <SelectMark isActive={selected} />}
      <CompanyLogo logo={logo} />
      <View style={styles.text}>
        <View style={styles.line}>
          <Txt size={16} bold numberOfLines={2} style={styles.name}>
            {name}
          </Txt>
          {settleNode ? (
            <Txt size={10} color="warning" style={styles.progress}>
              进度:{(settleNode / onboardingSteps.finish) * 100}%
            </Txt>
          ) : (
            <Txt size={12} color="warning">
              {amount}
            </Txt>
          )}
        </View>
        <PlaceLine text={mainCityName || '—'} />
      </View>
    </View>
  );

  // No Touch here, so that a tap goes to the row around the card.
  if (choosing) return <Card style={styles.card}>{head}</Card>;
  // The link stands beside the first Touch, not inside it, so a tap on it doesn't open the company
  // as well.
  return (
    <Card style={styles.card}>
      <Touch onPress={onPress}>
        {head}
        <SampleNote style={styles.note} />
        <View style={styles.counters}>
          {counters.map(([label, count]) => (
            <View key={label} style={styles.counter}>
              <Txt bold>{count}</Txt>
              <Txt size={10} color="c9" numberOfLines={2} style={styles.label}>
                {label}
              </Txt>
            </View>
          ))}
        </View>
      </Touch>
      <Touch style={styles.link} onPress={settleNode ? continueOnboarding : notYet}>
        <Txt size={12} color="primary">
          {settleNode ? '继续入驻' : '查看部门人员'}
        </Txt>
      </Touch>
    </Card>
  );
}

/**
 * The card itself has no padding, which lets the line above the link run from edge to edge; the
 * head and the counters bring their own.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: spacings.page, marginTop: spacings.card, padding: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12 },
  text: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  progress: { paddingHorizontal: 6, lineHeight: 18, borderRadius: 4, backgroundColor: colors.warningBg },
  note: { marginLeft: 12 },
  counters: { flexDirection: 'row', paddingBottom: 10 },
  counter: { flex: 1, alignItems: 'center', gap: 4 },
  label: { textAlign: 'center' },
  link: { height: 36, alignItems: 'center', justifyContent: 'center', borderTopWidth: 1, borderColor: colors.cf6 },
});
