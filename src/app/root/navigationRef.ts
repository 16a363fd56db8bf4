import { createNavigationContainerRef } from '@react-navigation/native';

/** The navigator for what lives outside its screens. */
export const navigationRef = createNavigationContainerRef();
