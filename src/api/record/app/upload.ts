export interface UploadSignParams {
  /** 1 for a video. */
  type?: 1;
}

/** Leave to store files in one directory of the object storage for a short while. */
export interface UploadSign {
  accessId: string;
  dir: string;
  host: string;
  policy: string;
  signature: string;
}
