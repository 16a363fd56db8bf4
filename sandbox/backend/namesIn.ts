import type { Names } from '@/api/record/names';
import { readJson } from '@/api/value/readJson';
import { directories } from '../areas/directories';
import type { Firm } from '../firm';

/** The `Names` that go with a response: of every id anywhere in it that the firm has a name for. */
export function namesIn(answer: unknown, firm: Firm): Names {
  const names: Names = {};
  const look = (value: unknown) => {
    if (typeof value === 'object' && value) Object.values(value).forEach(look);
    // Records carry lists of others as JSON texts.
    else if (typeof value === 'string' && /^[[{]/.test(value)) look(readJson(value));
    else if (typeof value === 'string' || typeof value === 'number') String(value).split('|').forEach(find);
  };
  const find = (id: string) => {
    if (id in names || !/^\w{2,40}$/.test(id)) return;
    for (const directory of directories) {
      const found = directory(id, firm);
      if (found) {
        names[id] = found;
        // A seat goes by the name of the employee who uses it.
        look(found.distributeEmployeeId);
        return;
      }
    }
  };
  look(answer);
  return names;
}
