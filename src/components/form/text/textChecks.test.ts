/*
 * Runs the checks of text fields against tables of rule, input and expected message. An empty
 * message stands for a value that passes, because the checks return nothing then. The label is
 * filled in where the check is called, which is why the expected messages contain it though the
 * rows don't.
 */
import { checkRange, checkTextArea, checkTextInput, type Pair, type RangeRule, type TextInputRule } from './textChecks';

const phone = { isPhone: true };
const decimal = { isDouble: true };
const whole = { isInt: true };
const digits = { isNumber: true };
const domain = { isDomain: true };
const wrongForm = '请输入合法的网址';

// The decimal rows pin down that a plain 0 and a leading zero are refused while 0.5 passes. The
// last two show that `validateValue` excuses exactly the one text and not longer ones that begin
// with it.
test.each<[TextInputRule, string, string]>([
  [{ required: true }, '', '网址不得为空'],
  [{ required: true }, ' \n', '网址不得为空'],
  [{}, '', ''],
  [phone, '13812345678', ''],
  [phone, '051212345678', ''],
  [phone, '1381234567', '请输入合法的号码'],
  [phone, '23812345678', '请输入合法的号码'],
  [decimal, '10', ''],
  [decimal, '0.5', ''],
  [decimal, '3.25', ''],
  [decimal, '0', wrongForm],
  [decimal, '01', wrongForm],
  [decimal, '1.234', wrongForm],
  [whole, '+5', ''],
  [whole, '05', wrongForm],
  [digits, '007', ''],
  [digits, '-7', wrongForm],
  [domain, 'my-shop.house.cn', ''],
  [domain, 'a.b.c.cn', wrongForm],
  [domain, 'a_b.cn', wrongForm],
  [domain, 'house.my-cn', wrongForm],
  // A rule of the screen's own takes the place of the form's.
  [{ ...phone, validate: () => '' }, '1', ''],
  [{ validate: (text) => `不要${text}` }, '1', '不要1'],
  // A number that the record came with may be one that nobody could enter.
  [{ ...phone, validateValue: 95588 }, '95588', ''],
  [{ ...phone, validateValue: 95588 }, '955881', '请输入合法的号码'],
])('%j of "%s": %s', (rule, text, message) => {
  expect(checkTextInput({ label: '网址', ...rule }, text)?.message ?? '').toBe(message);
});

// Without `errorRange` even a low value above the high one passes. With 0.3 the least low value
// for 120 is 84, which itself is still accepted. 35 × 0.7 gives 24.5 and rounds up to 25, but 45 ×
// 0.7 comes out just below 31.5 in floating point and rounds to 31.
test.each<[RangeRule, Pair | '', string]>([
  [{ required: true }, '', '总价不得为空'],
  [{ required: true }, ['100', ''], '总价不得为空'],
  [{}, ['130', '120'], ''],
  [whole, ['', '1.5'], '请输入合法的总价'],
  [{ errorRange: 0.3 }, ['100', '120'], ''],
  [{ errorRange: 0.3 }, ['84', '120'], ''],
  [{ errorRange: 0.3 }, ['50', '120'], '总价最小值不得小于84'],
  [{ errorRange: 0.3 }, ['24', '35'], '总价最小值不得小于25'],
  [{ errorRange: 0.3 }, ['30', '45'], '总价最小值不得小于31'],
  [{ errorRange: 0.3 }, ['', '120'], '请输入最小总价'],
  [{ errorRange: 0.3 }, ['120', ''], '请输入最大总价'],
  [{ errorRange: 0.3 }, ['130', '120'], '总价最大值不得小于最小值'],
])('%j of %j: %s', (rule, pair, message) => {
  expect(checkRange({ label: '总价', ...rule }, pair)?.message ?? '').toBe(message);
});

test('a text can be too short though it may be missing', () => {
  expect(checkTextArea({ label: '内容', minLength: 25 }, '')).toEqual({
    message: '内容不能低于25个字符',
    hint: '不能低于25个字符',
  });
});
