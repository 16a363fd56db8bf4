import { type ComponentType, lazy, use } from 'react';
import { Provider } from 'react-redux';
import { persistor } from '@/store/persistor';
import { store } from '@/store/store';

const parts: Record<string, ComponentType | undefined> = {
  '#list': lazy(() => import('./LongList')),
  '#fields': lazy(() => import('./EveryField')),
  '#house': lazy(() => import('./House')),
  '#layers': lazy(() => import('./Layers')),
  '#sorted': lazy(() => import('./Sorted')),
};

/** The part of the app that the address's hash names, with the app's store and what was saved in it. */
export default function Part() {
  use(persistor.ready);
  const Named = parts[location.hash];
  return <Provider store={store}>{Named && <Named />}</Provider>;
}
