import { registerRootComponent } from 'expo';
import { AppRoot } from '@/app/root/AppRoot';

const start = () => registerRootComponent(AppRoot);

// Phones ask for the app as soon as this file has run. In a browser it starts afterwards: for every error that is
// caught, V8 parses again all functions that are running, and this file would be one of them, with the whole app in it.
if (process.env.EXPO_OS === 'web') queueMicrotask(start);
else start();
