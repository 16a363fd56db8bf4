declare const types: unique symbol;

/** One backend operation: where it lives, and (for the compiler only) what it takes and answers. */
export interface Endpoint<Params = unknown, Data = unknown> {
  method?: 'get' | 'put';
  path: string;
  [types]?: { params: Params; data: Data };
}

/** What an operation takes as long as no screen has needed its exact type. */
type AnyParams = Record<string, unknown> | undefined;

export const post = <Params = AnyParams, Data = unknown>(path: string): Endpoint<Params, Data> => ({ path });

export const get = <Params = AnyParams, Data = unknown>(path: string): Endpoint<Params, Data> => ({
  method: 'get',
  path,
});

export const put = <Params = AnyParams, Data = unknown>(path: string): Endpoint<Params, Data> => ({
  method: 'put',
  path,
});
