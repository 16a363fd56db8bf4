import { aiTaskOrders } from '@/api/record/call/aiTask';
import { request } from '@/api/request';
import { session } from '@/api/session';
import { updateInfo } from './section/commonInfo';
import { logout } from './section/loginInfo';
import { store } from './store';

const silent = () => {};
/** Milliseconds: a bad connection must not keep anybody from signing out. */
const longestPause = 5000;

/** Tells the backend and then signs out here, whatever its response. */
export function signOut() {
  const { AITaskId } = store.getState().commonInfo;
  if (!AITaskId) return leave();
  // First the robot has to stop phoning, which the user can order only while signed in.
  store.dispatch(updateInfo({ AITaskId: '' }));
  const { token } = session;
  let waits = true;
  const goOn = () => {
    // The sign-in may have ended meanwhile, and somebody else have signed in.
    if (waits && token === session.token) leave();
    waits = false;
  };
  setTimeout(goOn, longestPause);
  request({
    fetchName: 'OperateAITask',
    params: { taskId: AITaskId, status: aiTaskOrders.pause },
    fail: silent,
    final: goOn,
  });
}

function leave() {
  request({ fetchName: 'logout', fail: silent });
  // The dialog in which the user has decided to leave fades out before the sign-in screens replace all others.
  setTimeout(() => store.dispatch(logout()), 200);
}
