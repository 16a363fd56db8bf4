import type { DataOf, FetchName, ParamsOf } from '@/api/table/operations';
import type { Employee, Firm } from '../firm';

/** What an operation is given. */
export interface Call<Params = unknown, User = Employee> {
  params: Params;
  /** Who is signed in. */
  user: User;
  firm: Firm;
  /** The address under which the caller reached this server. */
  origin: string;
  headers: Headers;
}

type Run<Name extends FetchName, User = Employee> = (
  call: Call<Exclude<ParamsOf<Name>, void>, User>,
) => DataOf<Name> | Promise<DataOf<Name>>;

/** Backend operations by name, with the parameters and the answer that the client's table states. */
export type Operations = {
  [Name in FetchName]?: Run<Name> | { public: true; run: Run<Name, Employee | undefined> };
};

/** Thrown by an operation: the call reached the backend, which won't do it. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly data?: unknown,
  ) {
    super(message);
  }
}
