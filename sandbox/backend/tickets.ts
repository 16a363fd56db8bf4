import { randomUUID } from 'node:crypto';

/** Codes that stand for a value for five minutes, or until they are used. */
export function tickets<Value>() {
  const issued = new Map<string, { value: Value; until: number }>();
  return {
    issue: (value: Value, code: string = randomUUID()): string => {
      issued.set(code, { value, until: Date.now() + 300_000 });
      return code;
    },
    read: (code: string): Value | undefined => {
      const ticket = issued.get(code);
      return ticket && ticket.until > Date.now() ? ticket.value : undefined;
    },
    end: (code: string) => void issued.delete(code),
  };
}
