declare const types: unique symbol;

/** One backend operation: where it lives, and (for the compiler only) what it takes and answers. */
export interface Endpoint<Params = never, Data = unknown> {
  method?: 'get' | 'put';
  path: string;
  [types]?: { params: Params; data: Data };
}

// Whoever calls an operation first states its types; without them it can't be called.

export const post = <Params = never, Data = unknown>(path: string): Endpoint<Params, Data> => ({ path });

export const get = <Params = never, Data = unknown>(path: string): Endpoint<Params, Data> => ({ method: 'get', path });

export const put = <Params = never, Data = unknown>(path: string): Endpoint<Params, Data> => ({ method: 'put', path });
