export interface UploadSignParams {
  /** 1 for a video. */
  type?: 1;
}

/** A short-lived permission to store files in one directory of the object storage. */
export interface UploadSign {
  accessId: string;
  dir: string;
  host: string;
  policy: string;
  signature: string;
}
