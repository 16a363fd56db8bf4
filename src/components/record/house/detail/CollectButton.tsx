import Star from 'lucide-react-native/icons/star';
import { useEffect, useRef, useState } from 'react';
import type { RequestOptions } from '@/api/request';
import { colors } from '@/components/ui/theme';
import type { WriteName } from '@/store/staleAfter';
import { useWrite } from '@/store/useWrite';
import { BarButton } from './HouseActionBar';

interface CollectButtonProps<Name extends WriteName> {
  /** As the page was loaded last; what is tapped afterwards counts. */
  isCollect?: boolean;
  writeOf(isCollect: boolean): Pick<RequestOptions<Name>, 'fetchName' | 'params'>;
}

/** Keeps a house among those that the user has collected. It shows each tap at once. */
export function CollectButton<Name extends WriteName>({ isCollect = false, writeOf }: CollectButtonProps<Name>) {
  const [collected, setCollected] = useState(isCollect);
  const wanted = useRef(isCollect);
  const stored = useRef(isCollect);
  const { write, writing } = useWrite();
  useEffect(() => {
    if (wanted.current !== stored.current) return;
    wanted.current = isCollect;
    stored.current = isCollect;
    setCollected(isCollect);
  }, [isCollect]);

  /** One write after the other, so that the last tap is the one that stays. */
  const store = () => {
    const next = wanted.current;
    if (next === stored.current) return;
    write({
      ...writeOf(next),
      success() {
        stored.current = next;
      },
      final(ok) {
        if (ok) return store();
        wanted.current = stored.current;
        setCollected(stored.current);
      },
    });
  };
  const toggle = () => {
    wanted.current = !wanted.current;
    setCollected(wanted.current);
    if (!writing) store();
  };

  return (
    <BarButton
      icon={Star}
      filled={collected}
      color={collected ? colors.primary : undefined}
      label={collected ? '已收藏' : '收藏'}
      onPress={toggle}
    />
  );
}
