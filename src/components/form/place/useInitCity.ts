import { codesOf, toPlace } from '@/components/picker/city/place';
import { useNames } from '@/components/picker/useNames';

/**
 * Where the search for an address starts: in the place that is chosen, by its codes joined by "|"; empty for none. It is
 * "苏州 工业园区 湖东", as exact as the choice.
 */
export function useInitCity(chosen?: string): string {
  const codes = codesOf(toPlace(chosen));
  const names = useNames(codes);
  return codes.flatMap((code) => names[code]?.name || []).join(' ');
}
