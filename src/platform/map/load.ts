/**
 * Imports the gaode module on demand; later calls reuse it.
 */
export const load = () => import('./gaode');
