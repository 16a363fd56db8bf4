import type { UnknownAction } from 'redux';

interface Action<Payload> extends UnknownAction {
  payload: Payload;
}

/** A function that creates the actions of one type, with a `match` that recognises them. */
export function action<Payload = void>(type: string) {
  const create = (payload: Payload): Action<Payload> => ({ type, payload });
  const match = (one: UnknownAction): one is Action<Payload> => one.type === type;
  return Object.assign(create, { match });
}
