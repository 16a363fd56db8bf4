import Plus from 'lucide-react-native/icons/plus';
import { useRef } from 'react';
import { type PhoneKind, type PhoneVerifyTask, phoneTaskStates } from '@/api/record/setting/phoneTask';
import { Toast } from '@/api/toast';
import { List, type ListHandle } from '@/components/list/List';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { copyText } from '@/platform/clipboard';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { PhoneTaskCard, phoneTaskHeight } from './PhoneTaskCard';

/** Which of many phone numbers are still in use: each batch is a task. */
export function PhoneTruth({ navigation }: ScreenProps<'PhoneTruth'>) {
  const list = useRef<ListHandle<PhoneVerifyTask>>(null);
  useRefreshListener('phoneTruth', () => list.current?.reload());
  const { write } = useWrite();

  const copy = (taskNo: string, status: PhoneKind) =>
    write({
      fetchName: 'copyPhoneTruth',
      params: { taskNo, status },
      success(phones) {
        if (!phones.length) return Toast.show('未查到数据');
        copyText(phones.join('\n'));
        Toast.show('已复制');
      },
    });
  const restart = ({ id, taskNo }: PhoneVerifyTask) =>
    write({
      ask: { title: '重启任务', message: '确认尝试重新启动该任务？', okText: '重启' },
      fetchName: 'startPhoneTruth',
      params: { taskNo },
      success() {
        Toast.show('操作成功');
        list.current?.update({ id, taskStatus: phoneTaskStates.running });
      },
      final: (_, isUnanswered) => isUnanswered && list.current?.reload(),
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="号码任务"
        goBack={navigation.goBack}
        right={
          <HeaderAction hiddenLabel icon={Plus} label="新增任务" onPress={() => navigation.push('AddPhoneTruth')} />
        }
      />
      <List
        ref={list}
        fetchName="phoneTruthList"
        rowHeight={phoneTaskHeight}
        renderItem={(task) => (
          <PhoneTaskCard task={task} copy={(status) => copy(task.taskNo, status)} restart={() => restart(task)} />
        )}
      />
    </Page>
  );
}
