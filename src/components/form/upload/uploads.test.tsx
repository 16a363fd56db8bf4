/*
 * Plays the picker and the storage by hand to check how upload fields behave when things end in an
 * awkward order. Each test draws a form or a sheet, taps by accessibility label, and then calls
 * the success or fail callback that uploadFile was given. The results are read from the values
 * reported by the form and from the messages of its validation.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { uploadFile } from '@/api/uploadFile';
import { files } from '@/platform/files';
import type { PickedFile } from '@/platform/files/types';
import { store } from '@/store/store';
import { playedScreen } from '@/testing/playedScreen';
import { FormSheet } from '../editor/FormSheet';
import { Form, type FormHandle } from '../Form';
import type { FieldRow } from '../schema';

// The automatic mock never calls back, so an upload stays on its way until a test ends it.
jest.mock('@/api/uploadFile');
jest.mock('@/platform/files', () => ({ files: { pickMedia: jest.fn(), remove: jest.fn() } }));

/**
 * Goes on counting from test to test, so no two default picks share an address.
 */
let picked = 0;
/**
 * The argument of a call to uploadFile, counted from 0 within the test; undefined if there was no
 * such call.
 */
const upload = (at: number) => jest.mocked(uploadFile).mock.calls[at]?.[0];
/**
 * The async `act` lets the promises of the picker settle, so with the default picker uploadFile
 * has been called when this returns.
 */
const pick = (label: string) => act(async () => fireEvent.press(screen.getByLabelText(label)));

const form = createRef<FormHandle>();
/**
 * Validation also sets the hint beside the label, which is a state change and has to run inside
 * `act`.
 */
const errors = () => {
  let found: string[] = [];
  act(() => {
    found = form.current?.validate().errors ?? [];
  });
  return found;
};

/** What the form holds under "a". */
function show(row: Partial<FieldRow>, value?: unknown, limitedData?: Record<string, unknown>) {
  const held = { a: value };
  render(
    <Provider store={store}>
      <Form
        ref={form}
        forms={[{ key: 'a', label: '照片', ...row } as FieldRow]}
        defaultValue={{ a: value }}
        limitedData={limitedData}
        changeValue={(_, changed) => Object.assign(held, { a: changed })}
      />
    </Provider>,
  );
  // The same object is changed by later reports, so tests read `held.a` anew after each step.
  return held;
}

beforeEach(() => {
  // Forgets the calls of the test before, which makes `upload(0)` the first of each test.
  jest.mocked(uploadFile).mockReset();
  jest.mocked(files.pickMedia).mockImplementation(async () => {
    picked++;
    return [{ uri: `file:///${picked}.png`, name: `${picked}.png`, type: 'image/png' }];
  });
});

test('only the photo picked last becomes the avatar, whichever is stored first', async () => {
  const held = show({ type: 'cardAvatar' });
  await pick('上传照片');
  await pick('上传照片');
  act(() => upload(1)?.success?.('http://new'));
  // The second pick took the place of the first, so this late answer finds no entry and is
  // dropped.
  act(() => upload(0)?.success?.('http://old'));
  expect(held.a).toBe('http://new');

  await pick('上传照片');
  act(() => upload(2)?.fail?.(new Error('storage')));
  expect(held.a).toBe('http://new');
});

test('a photo counts from the tap on, and gives way only to one that was chosen later and is there', async () => {
  const prepare: ((chosen: PickedFile[]) => void)[] = [];
  // Each tap leaves its resolver here, so the test decides when and in what order the phone has
  // prepared the files.
  jest.mocked(files.pickMedia).mockImplementation(() => new Promise((resolve) => prepare.push(resolve)));
  const photo = (name: string) => ({ uri: `file:///${name}`, name, type: 'image/png' });
  const end = (at: number, ...chosen: PickedFile[]) => act(async () => prepare[at]?.(chosen));
  const held = show({ type: 'cardAvatar' });

  await pick('上传照片');
  expect(screen.getByText('0%')).toBeTruthy();
  expect(errors()).toEqual(['照片正在上传']);
  // An empty choice stands for a user who left the picker: the entry ends and the field is free
  // again.
  await end(0);
  expect(errors()).toEqual([]);

  // These taps get resolvers 1, 2 and 3, since 0 was used above.
  for (const _ of ['slow', 'quick', 'left']) await pick('上传照片');
  // The arrival of quick removes slow, which was tapped earlier, but leaves the later tap running.
  await end(2, photo('quick'));
  await end(3);
  // Its entry is gone, so the file is removed and never sent; only quick reaches uploadFile.
  await end(1, photo('slow'));
  expect(files.remove).toHaveBeenLastCalledWith(photo('slow'));
  expect(uploadFile).toHaveBeenCalledTimes(1);
  act(() => upload(0)?.success?.('http://quick'));
  expect([errors(), held.a]).toEqual([[], 'http://quick']);
});

test('pictures stored at the same moment all join the list, and can be taken out again', async () => {
  const stored = { uri: 'http://stored', uid: 'U1' };
  const held = show({ type: 'cardUpLoad', mode: 'list' }, [stored], {});
  await pick('添加图片');
  await pick('添加图片');
  // Both end within one `act`, before a redraw. The list follows the order of storing, so second
  // comes before first.
  act(() => {
    upload(1)?.success?.('http://second');
    upload(0)?.success?.('http://first');
  });
  expect(held.a).toMatchObject([stored, { uri: 'http://second' }, { uri: 'http://first' }]);

  // The stored one is locked: the first of the buttons belongs to the second picture.
  expect(screen.getAllByLabelText('删除图片')).toHaveLength(2);
  fireEvent.press(screen.getAllByLabelText('删除图片')[0] as never);
  expect(held.a).toMatchObject([stored, { uri: 'http://first' }]);
});

test.each<[Partial<FieldRow>, string]>([
  [{ type: 'cardAvatar' }, '上传照片'],
  [{ type: 'cardUpLoad', mode: 'list' }, '添加图片'],
  [{ type: 'cardUpLoad', items: [{ key: 'front', tips: '正面' }] }, '正面'],
])('%j can not be saved without the picture that is on its way', async (row, label) => {
  const held = show(row);
  await pick(label);
  expect(errors()).toEqual(['照片正在上传']);
  // A failure frees the field, and as it isn't required, the empty value passes.
  act(() => upload(0)?.fail?.(new Error('storage')));
  expect(errors()).toEqual([]);
  // It may be somebody's identity card.
  expect(files.remove).toHaveBeenLastCalledWith(upload(0)?.file);
  await pick(label);
  act(() => upload(1)?.success?.('http://a'));
  expect(errors()).toEqual([]);
  // The three fields hold a string, a list and an object, so the address is looked for in their
  // text.
  expect(JSON.stringify(held.a)).toContain('http://a');
});

test('an upload that was given up changes nothing', async () => {
  const held = show({ type: 'cardUpLoad', mode: 'list' });
  await pick('添加图片');
  fireEvent.press(screen.getByLabelText('删除图片'));
  // The entry was dropped before, so the answer is ignored and changeValue isn't called.
  act(() => upload(0)?.success?.('http://late'));
  expect([errors(), held.a]).toEqual([[], undefined]);
});

test('both sides of a card keep their picture though stored at the same moment', async () => {
  const items = [
    { key: 'front', tips: '正面' },
    { key: 'back', tips: '反面' },
  ];
  const held = show({ type: 'cardUpLoad', items });
  await pick('正面');
  await pick('反面');
  act(() => {
    upload(0)?.success?.('http://front');
    upload(1)?.success?.('http://back');
  });
  expect(held.a).toEqual({ front: 'http://front', back: 'http://back' });
});

test('a photo reaches its sheet whether it is stored behind another screen or after the way back', async () => {
  const { navigation, ...played } = playedScreen();
  const show = (isShown: boolean) => act(() => played.show(isShown));
  const save = jest.fn();
  render(
    <Provider store={store}>
      <NavigationContext value={navigation}>
        <FormSheet
          visible
          title="签到"
          about="TL1"
          forms={[{ type: 'cardUpLoad', mode: 'list', key: 'photos', label: '照片' }]}
          save={save}
          onClose={jest.fn()}
        />
      </NavigationContext>
    </Provider>,
  );
  await pick('添加图片');
  await pick('添加图片');
  show(false);
  // Stored while the sheet's screen is behind another; the address must still reach the form.
  act(() => upload(0)?.success?.('http://first'));
  show(true);
  fireEvent.press(screen.getByText('确定'));
  // The second photo is still on its way, so the sheet must refuse to save.
  expect(save).not.toHaveBeenCalled();
  act(() => upload(1)?.success?.('http://second'));
  fireEvent.press(screen.getByText('确定'));
  expect(save.mock.calls[0]?.[0]).toMatchObject({ photos: [{ uri: 'http://first' }, { uri: 'http://second' }] });
});
