/** The phone's Douyin module as it stands; `douyinSdk` completes the records it takes. */
export interface DouyinModule {
  register(): void;
  auth(scope: string, callback: (errCode: number, authCode?: string) => void): void;
  openRecordPage(options: object, callback: () => void): void;
  /** On Android the media are files of this app, on iOS entries of the phone's album. */
  publish(options: object, callback: () => void): void;
  share(options: object, callback: () => void): void;
}
