/** A heavy package, for the first map on screen. */
export const loadMap = () => import('./gaode');
