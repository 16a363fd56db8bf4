import { Toast } from '@/api/toast';
import { appendFile } from '@/api/uploadFile';
import { textAnswer } from '@/api/value/textAnswer';
import { files } from '@/platform/files';
import { useWrite } from '@/store/useWrite';

const spreadsheet = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';

/** Fills the lead pool from a spreadsheet; the backend tells what became of it. */
export function useResourceUpload() {
  const { write, writing } = useWrite();
  return async () => {
    if (writing) return Toast.show('文件正在上传中，请等待');
    const file = await files.pickDocument(spreadsheet).catch((error) => console.error('picker', error));
    if (!file) return;
    const params = new FormData();
    appendFile(params, file);
    write({
      fetchName: 'importResources',
      params,
      headers: { 'Content-Type': 'multipart/form-data' },
      // The answer comes once all rows are in.
      timeout: 0,
      success(answer) {
        const report = textAnswer(answer);
        if (report) Toast.show(report);
      },
      fail: ({ data, message }) => Toast.show(textAnswer(data) || message),
      final: () => files.remove(file),
    });
  };
}
