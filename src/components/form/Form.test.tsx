/*
 * Drives `Form` as a screen does: rows go in, text is typed into boxes found by their label, and
 * the tests read the locks, hints, errors and data that come out. `show` mounts the form within
 * the store's provider and returns its ref, along with helpers to validate it and to draw it
 * again. Drawn labels collect in one list for the whole module, so a test that counts them has to
 * empty it first. One test is there for the type checker rather than for what happens at run time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/store/store';
import { FieldInput } from './FieldInput';
import type { FieldProps } from './FieldProps';
import { Form, type FormHandle } from './Form';
import type { FieldRow, FormFieldSchema, FormValues } from './schema';
import { phoneRow } from './text/phoneRow';
import type { Pair } from './text/textChecks';
import type { PictureEntry } from './upload/ListUploader';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with `mock`. The list is touched only when a field is drawn, by which time it
 * exists.
 */
const mockDrawn: string[] = [];
// The real frame is still drawn; the wrapper only notes the label each time.
jest.mock('./FieldFrame', () => {
  const { FieldFrame } = jest.requireActual('./FieldFrame');
  return {
    FieldFrame(props: { label: string }) {
      mockDrawn.push(props.label);
      return FieldFrame(props);
    },
  };
});

type Props = ComponentProps<typeof Form<FormValues>>;

/**
 * `props` hold for every drawing, while `more` counts for a single `redraw` and is gone with the
 * next one unless it is passed again.
 */
function show(forms: readonly FormFieldSchema[], props: Partial<Props> = {}) {
  const ref = createRef<FormHandle>();
  const draw = (rows: readonly FormFieldSchema[], more: Partial<Props>) => (
    <Provider store={store}>
      <Form ref={ref} forms={rows} {...props} {...more} />
    </Provider>
  );
  const view = render(draw(forms, {}));
  // Validating makes fields show their hints, which changes state and so belongs in `act`. The
  // result is carried out through a variable because `act` doesn't return it.
  const validate = () => {
    let answer: ReturnType<FormHandle['validate']> = { errors: [], data: {} };
    act(() => {
      answer = ref.current?.validate() ?? answer;
    });
    return answer;
  };
  const redraw = (rows = forms, more: Partial<Props> = {}) => view.rerender(draw(rows, more));
  return { form: ref, validate, redraw };
}

/**
 * The label equals the key, so `box` finds a field by its key and messages start with it. The cast
 * lets a test add properties without naming their types.
 */
const text = (key: string, row: object = {}) => ({ type: 'cardTextInput', key, label: key, ...row }) as FieldRow;
const box = (label: string) => screen.getByLabelText(label);

// Forty fields make needless drawing visible: two changes to `f1` may draw that one alone.
test('typing draws only the field typed in, and rules see the newest values', () => {
  const rows = (limit: string) =>
    Array.from({ length: 40 }, (_, i) =>
      text(`f${i}`, {
        validate: (value: string, values: Record<string, unknown>) => `${limit}${value}${values.f1}`,
        // Created again in each render, as screens do.
        options: [{ id: '1', name: '一' }],
      }),
    );
  const { validate, redraw } = show(rows('old'), { defaultValue: { f0: 'a' } });
  mockDrawn.length = 0;
  fireEvent.changeText(box('f1'), 'b');
  fireEvent.changeText(box('f1'), 'bc');
  expect([...new Set(mockDrawn)]).toEqual(['f1']);

  // The new rows differ only in their functions and in a fresh but equal `options`, so no field is
  // drawn. The new rule must count all the same.
  mockDrawn.length = 0;
  redraw(rows('new'));
  expect(mockDrawn).toEqual([]);
  // `f0` gives "new" + "a" + "bc", and `f1` gives "new" + "bc" + "bc". The other 38 are empty and
  // not required, so their rule adds no message.
  expect(validate().errors).toEqual(['newabc', 'newbcbc']);
});

// A lock can come from `disabledFn`, which sees the other values, or from `limitedData` together
// with the initial value.
test('a field follows its initial value, its lock and its row', () => {
  const rows = (required: boolean) => [
    text('open'),
    text('locked', { required, disabledFn: (_: unknown, values: { open?: string }) => values.open === 'x' }),
  ];
  const { form, validate, redraw } = show(rows(false));
  fireEvent.changeText(box('open'), 'x');
  expect(box('locked').props.editable).toBe(false);
  fireEvent.changeText(box('open'), '');
  expect(box('locked').props.editable).toBe(true);
  redraw(rows(true));
  expect(validate().errors).toEqual(['locked不得为空']);

  redraw([text('open'), text('listed')], { limitedData: { listed: ['stays'] } });
  act(() => form.current?.setDefaultData({ open: 'a', listed: 'stays' }));
  // `open` came with "a", which nothing lists, so it is locked; "stays" is listed and may change.
  // With the next data it is the other way round: `open` has no initial value, and "other" isn't
  // listed.
  expect([box('open').props.editable, box('listed').props.editable]).toEqual([false, true]);
  act(() => form.current?.setDefaultData({ listed: 'other' }));
  expect([box('open').props.editable, box('listed').props.editable]).toEqual([true, false]);
});

// An empty `limitedData` still locks: it lists nothing, so no stored value may change. `added`
// comes only from `unsaved` and therefore stays open.
test('what was typed the last time is not locked as if it were stored', () => {
  const typed = { defaultValue: { stored: 'a' }, unsaved: { stored: 'a', added: 'b' }, limitedData: {} };
  const { redraw } = show([text('stored'), text('added')], typed);
  expect(['stored', 'added'].map((key) => box(key).props.editable)).toEqual([false, true]);
  // The record loads again behind the form: the field keeps what the user has typed.
  redraw([text('stored')], { ...typed, defaultValue: { stored: 'b' }, limitedData: { stored: ['b'] } });
  expect(box('stored').props).toMatchObject({ editable: true, value: 'a' });
});

// `getByText` doesn't find placeholders, so the match is the hint and not the empty box, which
// asks for input in the same words.
test('what was wrong with a field is no longer said once its value follows from another one', () => {
  const { form, validate } = show([text('price', { required: true })]);
  validate();
  expect(screen.getByText(/请输入/)).toBeTruthy();
  act(() => form.current?.updateData({ price: '5' }));
  expect(screen.queryByText(/请输入/)).toBeNull();
});

// "1.5" breaks `isInt`, but the field is locked. An error here could never be put right by the
// user.
test('a stored text that must stay holds nothing up', () => {
  const { validate } = show([text('area', { isInt: true })], { defaultValue: { area: '1.5' }, limitedData: {} });
  expect(validate().errors).toEqual([]);
});

// Errors follow the order in which JavaScript lists the keys of an object: whole numbers
// ascending, so group 1 before group 2, then the others as they were added. The nested group
// without items must simply add nothing.
test('errors come by key, then in the order in which the rows appeared; hidden rows keep their values', () => {
  const need = { required: true };
  const { validate } = show(
    [
      text('late', { ...need, hidden: (values: { name?: string }) => !values.name }),
      text('name'),
      text('last', need),
      { type: 'cardGroup', key: 2, items: [text('second', need)] },
      { type: 'cardGroup', key: 1, items: [text('first', need), { type: 'cardGroup', key: 'nested' } as never] },
    ],
    { defaultValue: { kept: 1 } },
  );
  // Fields that nobody has touched leave no keys in `data`.
  expect(validate()).toEqual({ errors: ['first不得为空', 'second不得为空', 'last不得为空'], data: { kept: 1 } });
  fireEvent.changeText(box('name'), 'x');
  expect(validate().errors).toEqual(['first不得为空', 'second不得为空', 'last不得为空', 'late不得为空']);
  fireEvent.changeText(box('late'), 'typed');
  fireEvent.changeText(box('name'), '');
  // `late` is hidden again: its check is gone, but "typed" stays in the data.
  expect(validate().errors).toHaveLength(3);
  expect(validate().data).toEqual({ kept: 1, name: '', late: 'typed' });
});

// `updateData` may be called from within `changeValue` and doesn't call it in turn, so `heard` has
// two entries, not three. The first was passed before `price` was set.
test('the screen hears what the user changes, once the form holds it', () => {
  const heard: unknown[] = [];
  const { form } = show([text('area'), text('price')], {
    changeValue(key, value, values) {
      heard.push([key, value, values]);
      if (key === 'area') form.current?.updateData({ price: Number(value) * 2 });
    },
  });
  fireEvent.changeText(box('area'), '5');
  // The form holds the number 10; the box shows it as text.
  expect(box('price').props.value).toBe('10');
  fireEvent.changeText(box('price'), '10');
  expect(heard).toEqual([
    ['area', '5', { area: '5' }],
    ['price', '10', { area: '5', price: '10' }],
  ]);
});

/** Every type of field: a value that passes, and the message for an empty one that is required. */
const types: [row: Partial<FieldRow>, value: unknown, message: string][] = [
  [{ type: 'cardTextArea' }, '好', '甲不得为空'],
  [{ type: 'cardTextInput' }, 0, '甲不得为空'],
  [{ type: 'cardRangeInput' }, ['1', '2'], '甲不得为空'],
  [{ type: 'multipleText' }, 'a|b', '甲不得为空'],
  [{ type: 'cardSelect', options: [{ id: 'a', name: '一' }] }, 'a', '请选择甲'],
  [{ type: 'cardRadio' }, 'unknown', '请选择甲'],
  [{ type: 'cardDate' }, '2026-03-01', '请选择甲'],
  [{ type: 'cardSingleDate' }, '2026-03-01', '甲不得为空'],
  [{ type: 'cardTime' }, '08:30:00', '请选择甲'],
  [{ type: 'cardSelectDepartment' }, 'DP1', '请选择甲'],
  [{ type: 'cardUpLoad', mode: 'list' }, [{ uri: 'a' }], '请上传甲'],
  [{ type: 'cardUpLoad', items: [{ key: 'a' }, { key: 'b' }] }, { a: '1', b: '2' }, '请上传甲'],
  [{ type: 'cardAvatar' }, 'http://a/b', '甲不得为空'],
  [{ type: 'cardLogo' }, 'http://a/b', '甲不得为空'],
  [{ type: 'cardAddress' }, 'a', '请选择甲'],
  [{ type: 'cardCity', multiple: true }, [], '请选择甲'],
  [{ type: 'cardMap' }, { address: 'a' }, '请选择甲'],
  [{ type: 'cardSwitch' }, false, ''],
  [{ type: 'cardRate' }, 0.5, '甲不得为空'],
  [{ type: 'cardHouseType' }, '1|1|1', '请选择甲'],
  [{ type: 'cardBuildingType' }, '1|1', '请选择甲'],
];

// An empty message means that the required row accepts having no value, as a switch does. Falsy
// values such as 0 and `false` count as filled in, and a radio row takes "unknown" although it has
// no such option.
test.each(types)('%j passes with %j, and without is told "%s"', (row, value, message) => {
  const { form, validate } = show([{ ...row, key: 'a', label: '甲', required: true } as FieldRow]);
  expect(validate().errors).toEqual(message ? [message] : []);
  act(() => form.current?.setDefaultData({ a: value }));
  expect(validate().errors).toEqual([]);
});

interface Building {
  name?: string;
  floors?: Pair;
  sold?: string;
  photos?: readonly PictureEntry[];
  keeper?: { id: string };
  lock?: boolean;
}

/**
 * A component can be the `type` of a row. This one has no `validate` and keeps an object instead
 * of a text.
 */
function KeeperField({ label, value, changeValue }: FieldProps<{ id: string }>) {
  return <FieldInput accessibilityLabel={label} value={value?.id} onChangeText={(id) => changeValue({ id })} />;
}

test('rows are checked against their type and the record', () => {
  const rows: FormFieldSchema<Building>[] = [
    { type: 'cardTextInput', key: 'name', maxLength: 3, disabledFn: (name, { sold }) => name.length > 2 && !sold },
    { type: 'cardRangeInput', key: 'floors', validate: ([low, high]) => (low === high ? '一层' : '') },
    { type: 'cardUpLoad', key: 'photos', mode: 'list', hidden: ({ floors }) => !floors?.[0] },
    { type: KeeperField, key: 'keeper', label: '管理员' },
    // @ts-expect-error a switch has no length
    { type: 'cardSwitch', key: 'lock', maxLength: 3 },
    // @ts-expect-error the record has no such field
    { type: 'cardTextInput', key: 'nmae' },
    // @ts-expect-error a text can't be kept as a pair
    { type: 'cardTextInput', key: 'floors' },
    // @ts-expect-error nor a range of days as one
    { type: 'cardDate', key: 'sold', mode: 'range' },
    // @ts-expect-error another field's value
    { type: KeeperField, key: 'name' },
  ];
  // Four valid rows and five wrong ones; the count only puts the array to use.
  expect(rows).toHaveLength(9);
});

test('fields of the screen’s own stand among the others, and rows can follow what is entered', () => {
  const heard: unknown[] = [];
  const view = render(
    <Provider store={store}>
      <Form<Building>
        forms={({ keeper }) => [
          { type: KeeperField, key: 'keeper', label: '管理员' },
          { type: 'cardTextInput', key: 'name', label: keeper ? `${keeper.id}的楼栋` : '楼栋' },
        ]}
        changeValue={(key, _value, { keeper }) => {
          if (key === 'keeper') heard.push(keeper?.id);
        }}
      />
    </Provider>,
  );
  fireEvent.changeText(box('管理员'), 'EP7');
  expect(heard).toEqual(['EP7']);
  // Throws if no such label exists, so it is a check without `expect`.
  view.getByLabelText('EP7的楼栋');
});

// Separators, the country code and invisible direction marks go before the text is cut. The last
// number has 20 characters with its spaces; cut at 18 first, it would lose "6X".
test.each([
  ['+86 139 1234 5678', phoneRow, '13912345678'],
  ['\u202a139 1234 5678\u202c', phoneRow, '13912345678'],
  ['0512-6618 2016', phoneRow, '051266182016'],
  ['139123456789012', phoneRow, '139123456789'],
  ['320501 19940901 246X', { type: 'cardTextInput', isCode: true, maxLength: 18 } as const, '32050119940901246X'],
])('the pasted number %s is kept whole', (pasted, row, kept) => {
  const { validate } = show([text('number', row)]);
  fireEvent.changeText(box('number'), pasted);
  expect(validate().data).toEqual({ number: kept });
});

// A fifth character in the middle of a full box is refused, as cutting "2546X" to 4 would drop the
// X.
test('a full box keeps its last character when one more is typed, and a longer text from before its end', () => {
  const rows = [text('card', { isCode: true, maxLength: 4 }), text('name', { maxLength: 4 }), text('office', phoneRow)];
  const stored = { card: '246X', name: '苏州地产公司', office: '0512-66182016-801' };
  const { validate } = show(rows, { defaultValue: stored });
  fireEvent.changeText(box('card'), '2546X');
  // The stored number already has 15 digits, more than the 12 that a pasted one is cut to, so the
  // edited one keeps all 15.
  fireEvent.changeText(box('office'), '0512-66182016-802');
  expect(validate().data).toMatchObject({ card: '246X', office: '051266182016802' });
  // Android cuts what it shows at this length.
  expect(box('name').props.maxLength).toBe(6);
});

// A preset satisfies `required` and goes into the data, yet follows its prop from "1" to "2". Once
// the user enters "3", the later "4" no longer matters.
test('what nobody has filled follows the clock, until it is changed', () => {
  const rows = [text('day', { required: true }), text('place')];
  const { validate, redraw } = show(rows, { presets: { day: '1' } });
  redraw(rows, { presets: { day: '2' } });
  fireEvent.changeText(box('place'), 'a');
  expect(box('day').props.value).toBe('2');
  expect(validate()).toEqual({ errors: [], data: { day: '2', place: 'a' } });
  fireEvent.changeText(box('day'), '3');
  redraw(rows, { presets: { day: '4' } });
  expect(validate().data).toEqual({ day: '3', place: 'a' });
});
