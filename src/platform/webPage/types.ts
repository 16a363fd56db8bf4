export interface WebPageProps {
  url: string;
  /** The page can't be reached; browsers don't tell. */
  onFail(): void;
}
