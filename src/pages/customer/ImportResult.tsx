/*
 * Lists import tasks, newest first, and offers their results in two stages: produce asks the
 * backend for a spreadsheet, and download fetches it once the task has an outputUrl. The rows
 * decide which of the two they offer. They all share one useWrite, so a running request disables
 * the produce button on every row.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { customerImport, type ImportTask } from '@/api/record/customer/importTask';
import { Toast } from '@/api/toast';
import { List } from '@/components/list/List';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { files } from '@/platform/files';
import { useWrite } from '@/store/useWrite';
import { ImportResultItem } from './ImportResultItem';

const newestFirst = [{ asc: false, column: '`create_time`' }];

const download = async (url: string) => {
  try {
    // The time in the name, exact to the second, tells repeated downloads apart.
    await files.download(url, `(${dayjs().format('YYYY-MM-DD HH:mm:ss')})导入结果.xlsx`);
    Toast.show('下载成功');
  } catch (error) {
    // The error ends here, so the button that called download gets no rejected promise. The
    // success toast is skipped and the failure is only logged.
    console.error('import result', error);
  }
};

/** The spreadsheets that were imported, and how many rows of each came in; opened from the lists that imports fill. */
export function ImportResult({ route, navigation, title }: ScreenProps<'ImportResult'>) {
  // Kept in state so that List gets the same object on every render, also when writing changes.
  // The task type is therefore fixed on the first render.
  const [query] = useState({ taskType: route.params?.taskType ?? customerImport, orders: newestFirst });
  const { write, writing } = useWrite();
  const produce = ({ taskNo }: ImportTask) =>
    write({
      fetchName: 'downloadUploadFile',
      params: { taskNo },
      // Success means that the request was accepted, not that the file is ready, hence a text that
      // asks for patience.
      success: () => Toast.show('操作成功，请稍后'),
    });
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <List
        fetchName="getUploadResult"
        params={query}
        renderItem={(task) => (
          <ImportResultItem task={task} busy={writing} download={download} produce={() => produce(task)} />
        )}
      />
    </Page>
  );
}
