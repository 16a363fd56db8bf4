/*
 * Checks, through the whole card, which next step a lead offers for its kind, its flags and its
 * age, how the countdown runs and what reaches the store after a conversion. Leads are built by
 * `leadOf` and drawn by `card`, while `offered` reads the steps back from the screen. The clock is
 * faked for the whole run, so ages are exact to the second.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import type { CornucopiaItem, LeadDetail } from '@/api/record/resource/lead';
import { store } from '@/store/store';
import { addToLead } from '../leadRows';
import { LeadCard, type LeadListProps } from './LeadCard';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ push: jest.fn() }),
}));

/**
 * Reads the faked clock, so it may only be called once `beforeAll` has run. The table below is
 * built earlier than that, which is why its leads are functions.
 */
const before = (seconds: number) => dayjs().subtract(seconds, 'second').format('YYYY-MM-DD HH:mm:ss');
const transfer = jest.fn();

/**
 * `detail` and `more` are spread last, so a test can override the defaults before them.
 */
function leadOf(type: number, detail: LeadDetail, more: Partial<CornucopiaItem> = {}, subType?: number) {
  const lead: CornucopiaItem = { id: '', type, subType, detail: { id: 7, ...detail }, ...more };
  addToLead(lead, {}, {});
  return lead;
}
const card = (lead: CornucopiaItem, list: LeadListProps = {}) => (
  <LeadCard lead={lead} transfer={transfer} unlock={jest.fn()} {...list} />
);
const steps = ['转客户', '转房源', '疑似号码', '关联客户', '距离转客户还剩：'];
/**
 * Lists all the steps on the screen, so that comparing with a single one also proves that no
 * second is offered.
 */
const offered = () => steps.filter((step) => screen.queryByText(step));

beforeAll(() => jest.useFakeTimers({ now: new Date('2027-01-05T10:00:00') }));
afterAll(() => jest.useRealTimers());

// The wait ends at 600 seconds: a visitor of 600 gets the step, one of 599 still sees the
// countdown. An empty `step` means that nothing may be offered.
test.each<[what: string, lead: () => CornucopiaItem, list: LeadListProps, step: string]>([
  ['a call that was made', () => leadOf(1, {}, {}, 1), {}, ''],
  ['a call that came in', () => leadOf(1, {}, {}, 2), {}, '转客户'],
  ['an owner who sells', () => leadOf(6, {}), {}, '转房源'],
  ['an owner whose listing is there', () => leadOf(6, { secondHouseNo: 'SH1' }), {}, ''],
  ['somebody who buys', () => leadOf(7, {}), {}, '转客户'],
  ['an owner who lets', () => leadOf(8, {}), {}, '转房源'],
  ['a valuation', () => leadOf(10, {}, { poolNo: 'PL1' }), {}, '转房源'],
  ['a valuation, to a single agent', () => leadOf(10, {}, { poolNo: 'PL1' }), { isSolo: true }, ''],
  ['an owner who sells, to a single agent', () => leadOf(6, {}), { isSolo: true }, ''],
  ['a locked number', () => leadOf(4, { accessTime: before(600) }), {}, '疑似号码'],
  ['a locked number, without the right', () => leadOf(4, { accessTime: before(600) }), { forbidUnLock: true }, ''],
  ['a locked number of a new visitor', () => leadOf(4, { accessTime: before(599) }), {}, '距离转客户还剩：'],
  ['an unlocked number', () => leadOf(4, { accessTime: before(9), suspectFlag: '1' }), {}, '关联客户'],
  ['an unlocked number whose visitor is known', () => leadOf(4, { payFlag: 1, relevanceId: 'KY1' }), {}, ''],
  ['a real number', () => leadOf(4, { trueFlag: '1', accessTime: before(700) }), {}, '转客户'],
  ['a real number of a new visitor', () => leadOf(4, { trueFlag: 1, accessTime: before(9) }), {}, '距离转客户还剩：'],
])('%s offers the one next step', (_, lead, list, step) => {
  render(card(lead(), list));
  expect(offered()).toEqual(step ? [step] : []);
});

// Of the 600 seconds 570 are left after 30, which reads 09 and 30. A `diff` of 120,000 ms makes
// the visitor two minutes older, so 450 seconds remain and the minutes read 07. Advancing by just
// that much ends the wait, and the timer must be gone with it. The old lead is drawn first,
// because a rerender keeps the component and whatever state it holds.
test('a new visitor is counted down by the time of the network, also where another one was drawn before', () => {
  const old = leadOf(4, { accessTime: before(900) });
  const fresh = leadOf(4, { accessTime: before(30) });
  render(card(old));
  screen.rerender(card(fresh));
  screen.getByText('09');
  screen.getByText('30');
  screen.rerender(card(fresh, { diff: 120_000 }));
  screen.getByText('07');
  act(() => jest.advanceTimersByTime(450_000));
  expect(offered()).toEqual(['疑似号码']);
  expect(jest.getTimerCount()).toBe(0);
});

test('what a lead has become is told under its own id', () => {
  render(card(leadOf(7, {})));
  fireEvent.press(screen.getByText('转客户'));
  // The second argument that the frame gives to `transfer` is the callback; calling it plays the
  // part of a finished dialog.
  act(() => transfer.mock.lastCall[1]('KY9'));
  expect(store.getState().systemInfo.cornucopia).toEqual({ id: '7|7-0', relevanceId: ['KY9'] });
});

test('a kind that this version doesn’t know is named', () => {
  // The lead has no `subType`, which is shown as 0.
  render(card(leadOf(12, {})));
  screen.getByText('未知类型：12-0');
});
