const table = 'parts';
let opened: Promise<IDBDatabase> | undefined;

const open = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open('tesmora-files');
    request.onupgradeneeded = () => request.result.createObjectStore(table);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function run<Answer>(ask: (parts: IDBObjectStore) => IDBRequest<Answer>): Promise<Answer> {
  opened ??= open();
  const transaction = (await opened).transaction(table, 'readwrite');
  const request = ask(transaction.objectStore(table));
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

/** All parts of a file: in a key a list sorts after every number. */
const partsOf = (name: string) => IDBKeyRange.bound([name], [name, []]);

/** Files that outlive the page, written part by part: what there is of one stays when the page closes. */
export const keptParts = {
  put: (name: string, index: number, part: Blob) => run((parts) => parts.put(part, [name, index])),
  all: (name: string): Promise<Blob[]> => run((parts) => parts.getAll(partsOf(name))),
  remove: (name: string) => run((parts) => parts.delete(partsOf(name))),
};
