/** What became of the carrier's page. */
export type QuickPassResult =
  { kind: 'token'; token: string } | { kind: 'otherPhone' } | { kind: 'left' } | { kind: 'failed'; desc: string };

/** One-tap sign-in by the number that the phone's carrier knows. */
export interface QuickPass {
  initialize(): void;
  /** Whether the carrier can tell this phone's number. */
  prefetch(appId: string, appKey: string): Promise<boolean>;
  /** Opens the carrier's page and answers once; it is closed again by then. */
  loginAuth(appId: string, appKey: string): Promise<QuickPassResult>;
}
