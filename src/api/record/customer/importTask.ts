/** The `taskType` of spreadsheets with customers. */
export const customerImport = 1;

/** A spreadsheet of customers and the form fields that go with it. */
export interface ImportUpload {
  file: Blob;
  fileName: string;
  /** 1 customers. */
  taskType: string;
}

export const importStatus = { notRun: 0, waiting: 1, running: 2, done: 3, failed: 4 } as const;

/** A spreadsheet that the backend works through, or has. */
export interface ImportTask {
  id: string;
  taskNo: string;
  taskName?: string;
  /** 1 customers. */
  taskType: number;
  /** One of `importStatus`. */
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
