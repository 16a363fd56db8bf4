import { Image } from 'expo-image';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { DuplicateCustomerCard } from './DuplicateCustomerCard';

const examples: { id: number; avatar?: string }[] = [{ id: 1 }, { id: 2 }];

/** Tells of customers who may be the same person; the backend doesn't look for them yet. */
export function DuplicateCustomerNotice() {
  const [expanded, setExpanded] = useState(false);
  const Arrow = expanded ? ChevronUp : ChevronDown;
  return (
    <View style={styles.notice}>
      <Touch accessibilityState={{ expanded }} style={styles.head} onPress={() => setExpanded(!expanded)}>
        <Txt size={12} color="c9">
          该客户与2个客户存在重复！
        </Txt>
        {!expanded && <Image source={require('@/asset/webp/loading.webp')} style={styles.moving} />}
        <View style={styles.arrow}>
          <Arrow size={8} color={colors.c9} />
        </View>
      </Touch>
      {expanded && examples.map((info) => <DuplicateCustomerCard key={info.id} info={info} />)}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 24 },
  moving: { width: 20, height: 20 },
  arrow: { marginLeft: 'auto' },
});
