/** Gives the page a method that the editor's packages call and that Android's web views lack before version 97. */
function define(owner: object, name: string, method: unknown) {
  // Not enumerable, so that `for … in` doesn't list it.
  if (!(name in owner)) Object.defineProperty(owner, name, { value: method, writable: true, configurable: true });
}

define(Array.prototype, 'at', function (this: unknown[], index: number) {
  return this[index < 0 ? this.length + index : index];
});

define(Object, 'hasOwn', (owner: object, key: PropertyKey) => Boolean(Object.getOwnPropertyDescriptor(owner, key)));

define(Array.prototype, 'findLast', function (this: unknown[], wanted: Parameters<unknown[]['findLast']>[0]) {
  for (let i = this.length - 1; i >= 0; i--) if (wanted(this[i], i, this)) return this[i];
});
