/** The phone's Douyin module as it stands; `douyinSdk` completes the records it takes. */
export interface DouyinModule {
  register(): void;
  auth(scope: string, callback: (errCode: number, authCode?: string) => void): void;
  openRecordPage(options: object, callback: () => void): void;
  publish(options: object, callback: () => void): void;
  share(options: object, callback: () => void): void;
}
