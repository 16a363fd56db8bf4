/*
 * A token reads `employeeId.uuid.signature`, so checking it takes just the key and the list of
 * employees, with no store of open sessions.
 */
import { randomUUID } from 'node:crypto';
import type { Employee } from '../areas/organization/employees';
import { sign } from '../keys';

/** Sign-in tokens; being signed they outlive a restart of the sandbox. */
export function sessions(employees: Employee[]) {
  const ended = new Set<string>();
  const bare = (authorization = '') => authorization.replace(/^Bearer /, '');
  return {
    open: (user: Employee): string => {
      const text = `${user.employeeId}.${randomUUID()}`;
      return `${text}.${sign(text)}`;
    },
    userOf: (authorization?: string): Employee | undefined => {
      const token = bare(authorization);
      // Works as long as no employeeId holds a dot; UUIDs and Base64 have none.
      const [id, random, signature] = token.split('.');
      if (signature !== sign(`${id}.${random}`) || ended.has(token)) return undefined;
      // Looked up at each call, so locking an employee also stops the tokens already handed out.
      return employees.find(({ employeeId, locked }) => employeeId === id && !locked);
    },
    end: (authorization?: string) => void ended.add(bare(authorization)),
  };
}
