/*
 * Checks that PersonInfoSection keeps its rows right when the same employee stands in it twice
 * under different tags and the first place is given to somebody else. Rows keyed by the employee
 * alone would collide here.
 */
import { render, screen } from '@testing-library/react-native';
import { PersonInfoSection } from './PersonInfoSection';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // An empty navigation is enough, since the test presses nothing.
  useNavigation: () => ({}),
}));

test('an employee in two places leaves the one in which somebody else is put', () => {
  const first = { employeeId: 'EP1', name: '林晓雯', tag: '归属人1' };
  const second = { ...first, tag: '归属人2' };
  const { rerender } = render(<PersonInfoSection title="归属人信息" infos={[first, second]} />);
  rerender(<PersonInfoSection title="归属人信息" infos={[{ ...first, employeeId: 'EP2', name: '陈浩' }, second]} />);
  expect(screen.getAllByText(/林晓雯|陈浩/).map(({ props }) => props.children)).toEqual(['陈浩', '林晓雯']);
});
