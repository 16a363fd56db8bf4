import { AppState } from 'react-native';

/** Calls back once the app is active, at once if it is. */
export function whenActive(then: () => void) {
  const { currentState } = AppState;
  if (currentState !== 'background' && currentState !== 'inactive') return then();
  const returning = AppState.addEventListener('change', (now) => {
    if (now !== 'active') return;
    returning.remove();
    then();
  });
}
