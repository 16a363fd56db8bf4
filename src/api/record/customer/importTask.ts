/** The `taskType` of spreadsheets with customers. */
export const customerImport = 1;

/** A spreadsheet of customers and the form fields that go with it. */
export interface ImportUpload {
  file: Blob;
  fileName: string;
  /** 1 customers. */
  taskType: string;
}

/** A spreadsheet that the backend works through, or has. */
export interface ImportTask {
  id: string;
  taskNo: string;
  taskName?: string;
  /** 1 customers. */
  taskType: number;
  /** 0 not run, 1 waiting, 2 running, 3 done, 4 failed. */
  taskStatus: number | string;
  /** JSON text of `ImportCounts`. */
  taskInfo?: string;
  /** The spreadsheet that tells what became of each row, once it is made. */
  outputUrl?: string;
  createTime?: string;
}

/** Rows that were brought in and that weren't; "mc" counts the customers among them, the others are follow-ups. */
export interface ImportCounts {
  success: number;
  fail: number;
  mcSuccess: number;
  mcFail: number;
}
