import type { UnknownAction } from 'redux';

interface Action<Payload> extends UnknownAction {
  payload: Payload;
}

/** Makes one kind of change to the store, and knows it again. */
export function action<Payload = void>(type: string) {
  const create = (payload: Payload): Action<Payload> => ({ type, payload });
  const match = (one: UnknownAction): one is Action<Payload> => one.type === type;
  return Object.assign(create, { match });
}
