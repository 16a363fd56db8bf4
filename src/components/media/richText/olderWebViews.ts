/** Gives the page a method that the editor's packages call and that older web views of Android lack. */
function define(owner: object, name: string, method: unknown) {
  // Not enumerable, so that `for … in` doesn't list it.
  if (!(name in owner)) Object.defineProperty(owner, name, { value: method, writable: true, configurable: true });
}

// Missing before version 97.
define(Array.prototype, 'at', function (this: unknown[], index: number) {
  return this[index < 0 ? this.length + index : index];
});

define(Object, 'hasOwn', (owner: object, key: PropertyKey) => Boolean(Object.getOwnPropertyDescriptor(owner, key)));

define(Array.prototype, 'findLast', function (this: unknown[], wanted: Parameters<unknown[]['findLast']>[0]) {
  for (let i = this.length - 1; i >= 0; i--) if (wanted(this[i], i, this)) return this[i];
});

// Missing where nobody has ever updated the web view of Android 8.
define(Object, 'fromEntries', (entries: Iterable<[PropertyKey, unknown]>) => {
  const made: Record<PropertyKey, unknown> = {};
  for (const [key, value] of entries) made[key] = value;
  return made;
});

define(Array.prototype, 'flat', function (this: unknown[], depth = 1): unknown[] {
  const parts = this.map((part) => (Array.isArray(part) && depth > 1 ? part.flat(depth - 1) : part));
  return ([] as unknown[]).concat(...parts);
});

define(Array.prototype, 'flatMap', function (this: unknown[], change: Parameters<unknown[]['map']>[0]) {
  return ([] as unknown[]).concat(...this.map(change));
});

define(String.prototype, 'matchAll', function* (this: string, pattern: RegExp) {
  const search = new RegExp(pattern, pattern.flags);
  for (let match = search.exec(this); match; match = search.exec(this)) {
    if (!match[0]) search.lastIndex += 1;
    yield match;
  }
});
