import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/components/ui/screen/route';
import { emitRefresh } from '@/store/emitRefresh';
import type { SignalKey, SignalValue } from '@/store/signals';

/** Hands an answer to the opener, which hears it with `useAnswer`, and leaves. */
export function useHandBack() {
  const navigation = useNavigation<Navigation>();
  return <Key extends SignalKey>(key: Key, answer: SignalValue<Key>) => {
    emitRefresh(key, answer);
    navigation.goBack();
  };
}
