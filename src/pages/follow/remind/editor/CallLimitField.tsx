import { CardSwitch } from '@/components/form/choice/CardSwitch';
import type { FieldProps } from '@/components/form/FieldProps';
import { useConfirm } from '@/components/ui/dialog/useConfirm';

/** Whether only a call closes the reminder: that is not switched on by mistake. */
export function CallLimitField({ changeValue, ...props }: FieldProps<boolean>) {
  const confirm = useConfirm();
  const change = async (on: boolean) => {
    const title = '确认要开启通话记录吗？';
    const question = { title, message: props.tips ?? '', cancelText: '暂不开启', okText: '确认开启' };
    if (!on || (await confirm(question))) changeValue(on);
  };
  return <CardSwitch {...props} changeValue={change} />;
}
