import type { FormHandle } from '../Form';
import type { Onto } from './useSave';

/** `onto` for an editor with a form, whose rows tell which fields hold several things. */
export function ontoOf<Values>(onto: Onto<Values>, form: FormHandle<Values> | null): Onto<Values> {
  const own = form?.lists();
  return ((now?: object, lists?: object) => (now ? onto(now, { ...own, ...lists }) : onto())) as Onto<Values>;
}
