/*
 * Edits the firm's rules for houses, at present a single switch for the low commission popup. The
 * rules are JSON text in the houseConfig field of the company's record: that text is parsed to
 * open the form, and companyConfigChange builds the write that saves the switch.
 */
import { StyleSheet } from 'react-native';
import type { HouseConfig as HouseRules } from '@/api/record/organization/companyConfig';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Tip } from '@/components/ui/tip/Tip';
import { companyConfigChange } from '@/store/companyConfigChange';
import { RuleTitle } from './RuleTitle';

/** Rules for all houses of the firm. */
export function HouseConfig({ route, navigation }: ScreenProps<'HouseConfig'>) {
  const record = useRecord({ fetchName: 'getCompanyConfig' });
  const { page, values, change } = useFormEditor<HouseRules>({
    route,
    navigation,
    record,
    opened: record.data && readJson<HouseRules>(record.data.houseConfig),
    // Passes on lowCommission alone, not the other values that the form may have read from the
    // text. A switch that was never set is saved as false.
    save: ({ lowCommission = false }, write) =>
      write(companyConfigChange<HouseRules>('houseConfig', { lowCommission })),
  });
  // Off until the record is loaded, and also for a firm whose rules don't mention it.
  const { lowCommission = false } = values ?? {};

  return (
    <EditorPage title="房源管理" {...page}>
      <Card apart style={styles.card}>
        <RuleTitle
          title="二手房低佣金弹窗"
          isOn={lowCommission}
          toggle={() => change({ lowCommission: !lowCommission })}
        >
          <Tip message={'勾选之后，二手房详情页会弹窗提示"佣金低至4999" 针对全公司所有二手房'} />
        </RuleTitle>
      </Card>
    </EditorPage>
  );
}

const styles = StyleSheet.create({ card: { padding: 0 } });
