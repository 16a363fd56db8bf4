/*
 * Offers two actions to the menu: downloading an example spreadsheet, and uploading a filled one.
 * An upload picks a file, puts it into a form with its task type and name, and passes it to
 * `write`, whose `writing` flag turns away a second upload meanwhile.
 */
import { customerImport } from '@/api/record/customer/importTask';
import { Toast } from '@/api/toast';
import { appendFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import { setting } from '@/platform/settings';
import { useWrite } from '@/store/useWrite';

const spreadsheet = 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet';

const uploading = '文件正在上传中，请等待';

/** Brings customers in from a spreadsheet, which the backend works through later. */
export function useCustomerImport() {
  const { write, writing } = useWrite();
  return {
    downloadExample() {
      const url = `${setting('STORAGE_HOST')}/file/${encodeURIComponent('客户导入.xlsx')}`;
      files.download(url, '客户导入模板.xlsx').then(
        () => Toast.show('下载成功'),
        (error) => console.error('template', error),
      );
    },
    async upload() {
      if (writing) return Toast.show(uploading);
      // A failing picker is logged and then treated like no choice, so `upload` still resolves.
      const file = await files.pickDocument(spreadsheet).catch((error) => console.error('picker', error));
      if (!file) return;
      const params = new FormData();
      appendFile(params, file);
      params.append('taskType', String(customerImport));
      params.append('fileName', file.name);
      Toast.show(uploading);
      write({
        fetchName: 'uploadData',
        record: file.name,
        params,
        headers: { 'Content-Type': 'multipart/form-data' },
        success: () => Toast.show('文件上传成功'),
        // Removal waits for `final`, because the form refers to the file until the request is
        // over.
        final: () => files.remove(file),
      });
    },
  };
}
