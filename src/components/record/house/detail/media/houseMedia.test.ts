/*
 * Checks the order, numbering and tolerance of houseMedia with albums in the JSON form that
 * records hold.
 */
import { houseMedia } from './houseMedia';

/**
 * Gives src and cover the same text, so that one list of names can check photos and videos alike.
 */
const group = (id: string, ...src: string[]) => ({ id, imageInfo: src.map((one) => ({ src: one, cover: one })) });
/**
 * Stored in another order than the one expected, with an unknown id, which sorts first, and a
 * group without pictures, which is dropped.
 */
const photoInfo = JSON.stringify([
  group('KV601832585298968576116', 'plan 1', 'plan 2'),
  group('KV601832691834290176806', 'third'),
  group('KV601832603946844160273', 'first'),
  group('unknown', 'new'),
  { id: 'KV601832303148138496964', imageInfo: null },
]);
const videoInfo = JSON.stringify([group('KV1565153306733113346', 'rules'), group('KV1582621734328262658', 'tour')]);
const shown = (albums: Parameters<typeof houseMedia>[0]) => houseMedia(albums).map(({ src }) => src);

test('videos come before photos, each by category and counted among their kind', () => {
  expect(shown({ photoInfo, videoInfo })).toEqual(['tour', 'rules', 'new', 'first', 'plan 1', 'plan 2', 'third']);
  // Page 2 follows the two videos and is the first photo, so its index starts again at 0.
  expect(houseMedia({ photoInfo, videoInfo })[2]).toEqual({ kind: 'photo', src: 'new', index: 0, total: 5 });
});

test('a listing orders the same ids in its own way', () =>
  expect(shown({ secondHouseNo: 'SH1', photoInfo })).toEqual(['new', 'first', 'third', 'plan 1', 'plan 2']));

test.each([undefined, '', '{}', '[', '[null,{"id":"a"}]'])('%s shows nothing', (album) =>
  expect(houseMedia({ photoInfo: album, videoInfo: album })).toEqual([]),
);
