/** Lasts as long as the page. */
function memory(): Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> {
  const values = new Map<string, string>();
  return {
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => void values.set(key, value),
    removeItem: (key) => void values.delete(key),
  };
}

/** The browser's own storage; for a user who blocks site data, looking at it is already an error. */
function allowed(name: 'localStorage' | 'sessionStorage') {
  try {
    return globalThis[name];
  } catch {
    return memory();
  }
}

export const siteData = allowed('localStorage');
export const tabData = allowed('sessionStorage');
