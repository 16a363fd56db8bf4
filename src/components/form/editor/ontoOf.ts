import type { FormHandle } from '../Form';
import type { Onto } from './useSave';

/** Knows from the rows of the form which of its fields hold several things. */
export function ontoOf<Values>(onto: Onto<Values>, form: FormHandle<Values> | null): Onto<Values> {
  const own = form?.lists();
  return ((now?: object, lists?: object) => (now ? onto(now, { ...own, ...lists }) : onto())) as Onto<Values>;
}
