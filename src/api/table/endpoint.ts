declare const types: unique symbol;

/** One backend operation: its path, and (for the compiler only) what it takes and returns. */
export interface Endpoint<Params = never, Data = unknown> {
  method?: 'get' | 'put';
  path: string;
  /** It returns a plain list, of which an empty one may come as `{}`. */
  isList?: true;
  /** It returns one record, without which there is nothing to show or to edit. */
  isRecord?: true;
  /** The places in its list count: an empty row stays, as a record without fields. */
  isRanking?: true;
  /** It makes something, pays or hands out: doing it twice can't simply be taken back. */
  isOnce?: true;
  [types]?: { params: Params; data: Data };
}

/** Makes the compiler refuse `post` and `get` for a plain list, which needs `postList` or `getList`. */
type PathTo<Data> = Data extends readonly unknown[] ? never : string;

// Whoever calls an operation first states its types; without them it can't be called.

export const post = <Params = never, Data = unknown>(path: PathTo<Data>): Endpoint<Params, Data> => ({ path });

/**
 * For what makes something, pays or hands out. If the response gets lost, the user is asked before it is sent again.
 */
export const postOnce = <Params = never, Data = unknown>(path: PathTo<Data>): Endpoint<Params, Data> => ({
  path,
  isOnce: true,
});

/** For a record that must be there. Where there may be none yet, as of settings, `post` is right. */
export const postRecord = <Params, Data>(path: PathTo<Data>): Endpoint<Params, Data> => ({ path, isRecord: true });

export const postList = <Params, Row>(path: string): Endpoint<Params, Row[]> => ({ path, isList: true });

export const postRanking = <Params, Row>(path: string): Endpoint<Params, Partial<Row>[]> => ({
  path,
  isList: true,
  isRanking: true,
});

export const get = <Params = never, Data = unknown>(path: PathTo<Data>): Endpoint<Params, Data> => ({
  method: 'get',
  path,
});

export const getRecord = <Params, Data>(path: PathTo<Data>): Endpoint<Params, Data> => ({
  method: 'get',
  path,
  isRecord: true,
});

export const getList = <Params, Row>(path: string): Endpoint<Params, Row[]> => ({ method: 'get', path, isList: true });

export const put = <Params = never, Data = unknown>(path: string): Endpoint<Params, Data> => ({ method: 'put', path });
