/** Why `download` and `keep` fail where the phone lets the app put nothing into its album. */
export const albumClosed = new Error('no permission for the album');
