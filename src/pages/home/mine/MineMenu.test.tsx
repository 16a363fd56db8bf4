/*
 * Checks that a mounted MineMenu follows a change of rights in the store: the department entry is
 * absent at first and appears once its right is dispatched.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { menuConfig } from '@/api/appConfig';
import { setAuth } from '@/store/section/authInfo';
import { store } from '@/store/store';
import { MineMenu } from './MineMenu';

test('other rights draw the menu again', async () => {
  await render(
    <Provider store={store}>
      <MineMenu gotoPage={() => {}} />
    </Provider>,
  );
  expect(screen.queryByText('部门')).toBeNull();
  // act lets the redraw finish before the next query.
  await act(async () => void store.dispatch(setAuth({ [menuConfig.department]: {} })));
  expect(screen.queryByText('部门')).not.toBeNull();
});
