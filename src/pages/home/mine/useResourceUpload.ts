import { Toast } from '@/api/toast';
import { appendFile } from '@/api/uploadFile';
import { textAnswer } from '@/api/value/textAnswer';
import { files } from '@/platform/files';
import { stayAwake } from '@/platform/stayAwake';
import { useWrite } from '@/store/useWrite';

const spreadsheet = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';

/** Milliseconds: the backend answers only when all rows are stored. */
const longest = 10 * 60_000;

/** Adds the leads of a spreadsheet to the lead pool, and shows the backend's report. */
export function useResourceUpload() {
  const { write } = useWrite();
  return async () => {
    const file = await files.pickDocument(spreadsheet).catch((error) => console.error('picker', error));
    if (!file) return;
    const params = new FormData();
    appendFile(params, file);
    const letSleep = stayAwake();
    write({
      fetchName: 'importResources',
      record: file.name,
      params,
      headers: { 'Content-Type': 'multipart/form-data' },
      timeout: longest,
      success(answer) {
        const report = textAnswer(answer);
        if (report) Toast.show(report);
      },
      fail: ({ data, message }) => Toast.show(textAnswer(data) || message),
      final() {
        letSleep();
        files.remove(file);
      },
    });
  };
}
