/** The transcoded versions of a stored video, each possibly missing. */
export interface VideoVersions {
  smoothVideo?: string;
  hdVideo?: string;
  ultraHdVideo?: string;
  videoName?: string;
}
