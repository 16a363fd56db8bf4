/**
 * Imports the leaflet module on demand; later calls reuse it.
 */
export const loadMap = () => import('./leaflet');
