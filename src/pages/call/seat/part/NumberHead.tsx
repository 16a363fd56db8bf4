import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';

interface NumberHeadProps {
  icon: LucideIcon;
  number?: string;
  place?: string;
  createTime?: string;
  /** Tags: the kind of the number, and whether it is assigned. */
  children: ReactNode;
}

/** A number and its city; the platform's staff also see since when the platform has it. */
export function NumberHead({ icon: Icon, number, place, createTime, children }: NumberHeadProps) {
  const isPlatform = useAppInfo((info) => info.isPlatform);
  return (
    <>
      <View style={styles.line}>
        <Icon size={16} color={colors.primary} />
        <Txt size={16} bold numberOfLines={1} style={styles.rest}>
          {number || '—'}
        </Txt>
        {children}
      </View>
      <View style={styles.line}>
        <View style={styles.rest}>
          <PlaceLine text={place || '—'} />
        </View>
        {isPlatform && (
          <Txt size={12} color="c9">
            新增时间：{createTime || '—'}
          </Txt>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rest: { flex: 1 },
});
