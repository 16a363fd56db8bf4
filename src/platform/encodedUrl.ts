/** Native code takes only encoded addresses; what is encoded already stays as it is. */
export const encodedUrl = (url: string) => encodeURI(url).replace(/%25([\dA-F]{2})/gi, '%$1');
