import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { HouseConfig as HouseRules } from '@/api/record/organization/companyConfig';
import { Toast } from '@/api/toast';
import { readJson } from '@/api/value/readJson';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Tip } from '@/components/ui/tip/Tip';
import { companyConfigChange } from '@/store/companyConfigChange';
import { RuleTitle } from './RuleTitle';

/** What holds for all houses of the firm. */
export function HouseConfig({ route, navigation }: ScreenProps<'HouseConfig'>) {
  const record = useRecord({ fetchName: 'getCompanyConfig' });
  const editor = useSave<HouseRules>({ name: route.name });
  const [changed, setChanged] = useState<HouseRules | undefined>(editor.unsaved);
  const { lowCommission = false } = changed ?? readJson<HouseRules>(record.data?.houseConfig);

  const toggle = () => {
    const next = { lowCommission: !lowCommission };
    setChanged(next);
    editor.keep(next);
  };
  const save = () =>
    editor.save(
      { lowCommission },
      {
        ...companyConfigChange<HouseRules>('houseConfig', { lowCommission }),
        success() {
          Toast.show('操作成功');
          editor.leave(navigation.goBack);
        },
      },
    );

  return (
    <EditorPage title="房源管理" goBack={navigation.goBack} save={save} saving={editor.saving} record={record}>
      <Card apart style={styles.card}>
        <RuleTitle title="二手房低佣金弹窗" isOn={lowCommission} toggle={toggle}>
          <Tip message={'勾选之后，二手房详情页会弹窗提示"佣金低至4999" 针对全公司所有二手房'} />
        </RuleTitle>
      </Card>
    </EditorPage>
  );
}

const styles = StyleSheet.create({ card: { padding: 0 } });
