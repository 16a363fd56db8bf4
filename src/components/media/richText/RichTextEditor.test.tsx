/*
 * Checks which text the editor's web page is given before and after the phone ends it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { RichTextEditor } from './RichTextEditor';

jest.mock('@/components/ui/screen/lazyComponent', () => ({
  ...jest.requireActual('@/components/ui/screen/lazyComponent'),
  // A plain element name stands in for the web page, so its props can be read and its callbacks
  // called.
  lazyComponent: () => 'RichTextPage',
}));

test('when the phone has ended its page, a new one starts from the newest text, once the app is active', () => {
  // Set before rendering, to catch the listeners that are added.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const editor = (value: string) => <RichTextEditor value={value} changeValue={() => {}} />;
  render(editor('old'));
  const page = () => screen.UNSAFE_getByType('RichTextPage' as never).props;
  screen.rerender(editor('new'));
  expect(page().html).toBe('old');

  // In the background the replacement has to wait.
  Object.assign(AppState, { currentState: 'background' });
  act(() => page().dom.onRenderProcessGone());
  expect(page().html).toBe('old');
  act(() => {
    for (const [, hear] of listen.mock.calls) hear('active');
  });
  expect(page().html).toBe('new');
});
