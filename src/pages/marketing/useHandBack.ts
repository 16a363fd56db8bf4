import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import type { SignalKey, SignalValue } from '@/store/signals';

/** Sends an answer to the screen that opened this one, which gets it with `useAnswer`, and goes back. */
export function useHandBack() {
  const navigation = useNavigation<Navigation>();
  return <Key extends SignalKey>(key: Key, answer: SignalValue<Key>) => {
    emitRefresh(key, answer);
    navigation.goBack();
  };
}
