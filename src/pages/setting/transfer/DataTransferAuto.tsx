/*
 * Lists the transfer rules found in the company's configuration, and leads to `AddOrUpdateRule` to
 * add or change one. The rules aren't kept in state: `rulesIn` derives them from the record on
 * each render, so a switched rule looks different once the record says so. The 'companyConfig'
 * listener refreshes that record.
 */
import { StyleSheet } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { TransferRuleCard } from './TransferRuleCard';
import { type KindedRule, rulesIn, switchRule } from './transferRules';

/**
 * `on` and `off` are the questions asked before a rule is switched, named by the state they lead
 * to.
 */
const on = { title: '开启', message: '确认开启转换该规则？', okText: '开启' };
const off = { title: '关闭', message: '确认关闭该转换规则？', okText: '关闭' };

/** The rules by which customers are handed over automatically. */
export function DataTransferAuto({ navigation }: ScreenProps<'DataTransferAuto'>) {
  const record = useRecord({ fetchName: 'getCompanyConfig' });
  useRefreshListener('companyConfig', record.refresh);
  // While there is no data, `rulesIn` gets an empty object rather than undefined.
  const rules = rulesIn(record.data ?? {});
  const { write } = useWrite();

  // `close` is true for a rule that is off. Such a rule is asked about with `on`, and `switchRule`
  // gets false, the new value of `close`; a running rule gets `off` and true.
  const toggle = (rule: KindedRule) => write({ ask: rule.close ? on : off, ...switchRule(rule, !rule.close) });

  // The key of a card joins type and uid, so rules of different types may share a uid.
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        hiddenTitle
        goBack={navigation.goBack}
        right={<HeaderAction label="新增" onPress={() => navigation.push('AddOrUpdateRule')} />}
      />
      <WhenLoaded record={record}>
        <ScrollView contentContainerStyle={styles.content}>
          {rules.map((rule) => (
            <TransferRuleCard
              key={`${rule.type} ${rule.uid}`}
              rule={rule}
              names={record.names}
              edit={() => navigation.push('AddOrUpdateRule', rule)}
              toggle={() => toggle(rule)}
            />
          ))}
          {!rules.length && <Empty tips="暂未配置规则~" />}
        </ScrollView>
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { paddingVertical: spacings.card } });
