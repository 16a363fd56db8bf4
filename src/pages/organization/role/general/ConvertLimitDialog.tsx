import { StyleSheet, View } from 'react-native';
import type { ConvertLimit } from '@/api/record/organization/role';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { Txt } from '@/components/ui/Txt';
import { SwitchLine } from '../SwitchLine';
import { Tick } from '../Tick';
import { AmountField } from './AmountField';
import { changeRules } from './changeRules';
import { allClosed, type ConvertEntry, checkConvertLimit, leadKinds } from './checkedRules';
import { sheetStyles } from './sheetStyles';

interface ConvertLimitDialogProps {
  roleId: string;
  limit?: ConvertLimit;
  visible: boolean;
  onClose(visible: false): void;
}

export const ConvertLimitDialog = ({
  roleId,
  limit: { closeItem = [], value } = {},
  ...sheet
}: ConvertLimitDialogProps) => (
  <EditorSheet<ConvertEntry>
    {...sheet}
    title="转客户限制"
    initValue={{ closeItem, limited: Boolean(value), count: String(value ?? '') }}
    save={(entered, write) => {
      const { errors, rule } = checkConvertLimit(entered);
      if (errors) Toast.show(errors.join('、'));
      else write(changeRules(roleId, { changeToMyCustomerLimit: rule }));
    }}
  >
    {({ closeItem: closed = [], limited = false, count }, change) => (
      <View style={sheetStyles.content}>
        <Txt size={12} color="c9" style={sheetStyles.note}>
          转400、预约看房、网站用户、资源等转客户的都称之为转客户(手动新增和拨号盘不计算在内)
        </Txt>
        <View style={sheetStyles.box}>
          <Txt bold>可转客户类型</Txt>
          <View style={styles.kinds}>
            {Object.entries(leadKinds).map(([kind, name]) => {
              const isOpen = !closed.includes(kind);
              const rest = closed.filter((one) => one !== kind);
              return (
                <Tick
                  key={kind}
                  label={name}
                  checked={isOpen}
                  onPress={() => change({ closeItem: isOpen ? [...rest, kind] : rest })}
                />
              );
            })}
          </View>
        </View>
        {!allClosed(closed) && (
          <View style={sheetStyles.box}>
            <SwitchLine label="限制可转次数" value={limited} onChange={(next) => change({ limited: next })} />
            {limited && (
              <AmountField
                required
                label="每天可转（次）"
                placeholder="请输入限制次数"
                value={count}
                onChange={(typed) => change({ count: typed })}
              />
            )}
          </View>
        )}
      </View>
    )}
  </EditorSheet>
);

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10 },
});
