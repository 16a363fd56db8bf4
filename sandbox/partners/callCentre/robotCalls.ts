import { callScripts } from '../../areas/call/callScripts';
import type { Firm } from '../../firm';
import { type Agent, type Conversation, callCentre } from './calls';

/** In seconds. */
const pauseBetweenCalls = 5;
const pauseBetweenTexts = 3;

/** What is said, a text at a time; the agent's only where one has joined. */
function conversation(call: Conversation, firm: Firm): ((agent: Agent) => void)[] {
  const script = callScripts(firm).find(({ scriptId }) => scriptId === call.scriptId);
  const robot =
    (text = '') =>
    () =>
      call.robotSays(text);
  const customer = (text: string) => () => call.customerSays(text);
  return [
    call.answer,
    robot(script?.intro),
    customer('方便，你说吧。'),
    robot(script?.deep),
    customer('大概什么价位？最近周末有空可以去看看。'),
    ({ joined }) =>
      joined
        ? call.agentSays('您好，我是您的置业顾问，周六上午我陪您去看，可以吗？')
        : call.robotSays('总价在三百万左右，稍后由您的置业顾问和您约时间。'),
    customer('好的，到时候联系。'),
    robot(script?.hangUp),
    call.hangUp,
  ];
}

/** Calls one customer of the agent's task after the other; returns a function that stops it. */
export function phoneOn(agent: Agent, firm: Firm): () => void {
  let steps: ((agent: Agent) => void)[] = [];
  let call: Conversation | undefined;
  let wait = pauseBetweenCalls;
  const timer = setInterval(() => {
    const centre = callCentre(firm);
    if (!centre.dialsItself || --wait > 0) return;
    wait = pauseBetweenTexts;
    if (call?.isOver) {
      call = undefined;
      steps = [];
      wait = pauseBetweenCalls;
    } else if (call) steps.shift()?.(agent);
    else {
      call = centre.dial(agent);
      if (call) steps = conversation(call, firm);
    }
  }, 1000);
  return () => {
    clearInterval(timer);
    call?.hangUp();
  };
}
