import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { platformCompanyId } from '@/api/appConfig';
import { login } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { LearnGuide } from './LearnGuide';

const mockNavigation = { push: jest.fn(), replace: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

let mockState = 0;
jest.mock('axios', () => ({
  ...jest.requireActual('axios'),
  __esModule: true,
  default: {
    create: () => ({
      request: async () => ({
        data: {
          success: true,
          data: {
            trainCourseBeanList: [{ courseNo: 'TC1', courseName: '入门', trainCourseUserBean: { finishFlag: 2 } }],
            trainVideoBeanList: [
              {
                videoNo: 'TV1',
                courseNo: 'TC2',
                videoName: '第一课',
                trainVideoUserBean: { watchFinishFlag: mockState },
              },
            ],
          },
        },
      }),
    }),
  },
}));

async function open(companyId: string, watched: boolean, dontReplace = false) {
  mockState = Number(watched);
  store.dispatch(login({ token: '', userInfo: { employeeId: 'EP1', name: '', departmentId: '', companyId } }));
  render(
    <Provider store={store}>
      <LearnGuide type="home" impose dontReplace={dontReplace} />
    </Provider>,
  );
  await act(async () => {});
}

test('imposed tutorials stay until all are finished, except for the platform’s staff', async () => {
  await open('AC1', false);
  expect(screen.getByText('第一课')).toBeTruthy();
  expect(screen.queryByLabelText('关闭')).toBeNull();
  screen.unmount();

  await open('AC1', true);
  expect(screen.queryByText('第一课')).toBeNull();
  screen.unmount();

  await open(platformCompanyId, false);
  fireEvent.press(screen.getByLabelText('关闭'));
  expect(screen.queryByText('第一课')).toBeNull();
});

test('a section opens its course in the place of the screen that imposes it, or above it', async () => {
  await open('AC1', false);
  fireEvent.press(screen.getByText('第一课'));
  expect(mockNavigation.replace).toHaveBeenCalledWith('CourseDetail', { id: 'TC2', videoNo: 'TV1' });
  screen.unmount();

  await open('AC1', false, true);
  fireEvent.press(screen.getByText('入门'));
  expect(mockNavigation.push).toHaveBeenCalledWith('CourseDetail', { id: 'TC1' });
});
