import { registerRootComponent } from 'expo';
import { AppRoot } from './src/app/root/AppRoot';

registerRootComponent(AppRoot);
