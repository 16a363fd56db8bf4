/*
 * Puts two switches and a multiple choice on one card, working directly on a `ReminderRecord`. The
 * record keeps the switches as 1 and 0, so they become booleans for display and numbers again on
 * change. Each control passes just its own key to `change`, so the parent has to merge it into the
 * rest.
 */
import type { ReminderRecord } from '@/api/record/follow/reminder';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { FieldFrame } from '@/components/form/FieldFrame';
import { useConfirm } from '@/components/ui/dialog/useConfirm';
import { preStartRemindOptions } from '../reminderTexts';

interface RemindOptionsFieldProps {
  form: ReminderRecord;
  change(changed: ReminderRecord): void;
}

/**
 * Used twice: as the tip under the switch and as the message of the question.
 */
const callTip = '开启后，只有通话之后才能关闭提醒，必须在当天有沟通电话记录或者要求录音，否则不允许转客户';

/** How insistent the reminder is, and when it begins. */
export function RemindOptionsField({ form, change }: RemindOptionsFieldProps) {
  const confirm = useConfirm();
  const changeCallLimit = async (on: boolean) => {
    const question = { title: '确认要开启通话记录吗？', message: callTip, cancelText: '暂不开启', okText: '确认开启' };
    // Switching off takes effect at once; switching on waits for the answer, and a refusal changes
    // nothing.
    if (!on || (await confirm(question))) change({ callLimit: on ? 1 : 0 });
  };
  return (
    <FieldFrame hiddenHeader>
      <CardSwitch
        hiddenCard
        underLine
        label="强制提醒"
        tips="到达提醒时间后10min提醒一次"
        value={form.forceRemind === 1}
        changeValue={(on) => change({ forceRemind: on ? 1 : 0 })}
      />
      <CardSwitch
        hiddenCard
        underLine
        label="通话记录"
        tips={callTip}
        value={form.callLimit === 1}
        changeValue={changeCallLimit}
      />
      <CardSelect
        hiddenCard
        required
        multiple
        label="开始提醒时间"
        options={preStartRemindOptions}
        value={form.preStartRemind}
        changeValue={(preStartRemind) => change({ preStartRemind })}
      />
    </FieldFrame>
  );
}
