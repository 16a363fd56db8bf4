/*
 * Supplies the form for the rule on turning leads into customers; RuleSheet does the opening and
 * saving. The stored rule comes in through convertEntry, the form reports partial changes through
 * change, and checkConvertLimit turns the result back into a rule or names what is wrong.
 */
import { StyleSheet, View } from 'react-native';
import { Txt } from '@/components/ui/Txt';
import { SwitchLine } from '../SwitchLine';
import { Tick } from '../Tick';
import { AmountField } from './AmountField';
import { allClosed, type ConvertEntry, checkConvertLimit, convertEntry, leadKinds } from './checkedRules';
import { RuleSheet, type RuleSheetProps } from './RuleSheet';
import { sheetStyles } from './sheetStyles';

/**
 * The amounts box is hidden when every kind is closed, and the count field also when limited is
 * off. Hiding a field doesn't clear it: switching limited changes that value alone, and count
 * stays in the entry for checkConvertLimit to deal with.
 */
export const ConvertLimitDialog = (props: RuleSheetProps) => (
  <RuleSheet<ConvertEntry, 'changeToMyCustomerLimit'>
    {...props}
    title="转客户限制"
    field="changeToMyCustomerLimit"
    read={convertEntry}
    check={checkConvertLimit}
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
              // The entry lists closed kinds, so a tick means that the kind is absent from the
              // list.
              const isOpen = !closed.includes(kind);
              // Taking the kind out first means that it can't be listed twice. With a and b
              // closed, pressing b leaves a, while pressing c gives a, b and c.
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
  </RuleSheet>
);

const styles = StyleSheet.create({
  kinds: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10 },
});
