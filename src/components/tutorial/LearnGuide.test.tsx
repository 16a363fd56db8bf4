/*
 * Runs LearnGuide against the real store and request code, with axios and navigation replaced. The
 * mocked backend gives the same answer to any request: a finished course TC1 and a section TV1 of
 * another course, whose state the tests set. They cover when the guide may be closed, how a course
 * is opened, and the order of requests after a missed report.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { AxiosRequestConfig } from 'axios';
import { Provider } from 'react-redux';
import { platformCompanyId } from '@/api/appConfig';
import { login } from '@/store/section/loginInfo';
import { store } from '@/store/store';
import { LearnGuide } from './LearnGuide';
import { reportWatched } from './watched';

const mockNavigation = { push: jest.fn(), replace: jest.fn() };
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
}));

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with 'mock'.
 */
let mockState = 0;
let mockIsDown = false;
/**
 * The last part of each requested address, in the order of sending.
 */
const mockSent: (string | undefined)[] = [];
jest.mock('axios', () => ({
  ...jest.requireActual('axios'),
  __esModule: true,
  default: {
    create: () => ({
      // push returns the new length, which is never 0, so success depends on mockIsDown alone
      // while the request is noted.
      request: async ({ url }: AxiosRequestConfig) => ({
        data: {
          success: mockSent.push(url?.split('/').at(-1)) && !mockIsDown,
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
  // True becomes 1, a finished section. As the course is finished in any case, the section alone
  // decides whether something is left to learn.
  mockState = Number(watched);
  store.dispatch(login({ token: '', userInfo: { employeeId: 'EP1', name: '', departmentId: '', companyId } }));
  render(
    <Provider store={store}>
      <LearnGuide type="home" impose dontReplace={dontReplace} />
    </Provider>,
  );
  // Lets the mocked answer arrive and the guide draw it before the test looks.
  await act(async () => {});
}

test('imposed tutorials stay until all are finished, except for the platform’s staff', async () => {
  await open('AC1', false);
  expect(screen.getByText('第一课')).toBeTruthy();
  expect(screen.queryByLabelText('关闭')).toBeNull();
  screen.unmount();

  // With nothing left the guide doesn't open by itself.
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

  // With dontReplace the imposing screen stays below. This time a course is pressed, so the
  // parameters have no videoNo.
  await open('AC1', false, true);
  fireEvent.press(screen.getByText('入门'));
  expect(mockNavigation.push).toHaveBeenCalledWith('CourseDetail', { id: 'TC1' });
});

test('the backend gets the end of a section that it missed before it tells what is left to learn', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  await open('AC1', false);
  screen.unmount();
  mockIsDown = true;
  // This report fails, so the phone keeps the finished section for later.
  reportWatched({ courseNo: 'TC2', videoNo: 'TV1', watchProgress: 9, watchFinishFlag: 1 });
  await act(async () => {});
  mockIsDown = false;
  // Emptied in place, since the mock holds this very array, so that the failed report isn't
  // counted below.
  mockSent.length = 0;
  await open('AC1', true);
  // The order matters: asked first, the backend would still call the section unfinished.
  expect(mockSent).toEqual(['watchProgress', 'getForGuide']);
});
