import type { LucideIcon } from 'lucide-react-native';
import Download from 'lucide-react-native/icons/download';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import ImageIcon from 'lucide-react-native/icons/image';
import Tag from 'lucide-react-native/icons/tag';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShadowBox } from '@/components/ui/ShadowBox';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { type Color, colors, radii } from '@/components/ui/theme';

interface AlbumActionBarProps {
  /** Each is missing where the user may not, or has nothing to do. */
  remove?(): void;
  download?(): void;
  move?(): void;
  makeCover?(): void;
  isHome: boolean;
}

/** Floats below a photo or a video with what can be done with it. */
export function AlbumActionBar({ remove, download, move, makeCover, isHome }: AlbumActionBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { bottom: Math.max(16, bottom) }]}>
      <ShadowBox radius={radii.card} style={styles.bar}>
        <Action icon={Trash} label="删除" color="red" onPress={remove} />
        <Action icon={GraduationCap} label="教程" />
        <Action icon={Download} label="下载" onPress={download} />
        <Action icon={Tag} label="切换标签" onPress={move} />
        <Action icon={ImageIcon} label={isHome ? '已是封面' : '设为封面'} onPress={makeCover} />
      </ShadowBox>
    </View>
  );
}

interface ActionProps {
  icon: LucideIcon;
  label: string;
  color?: Color;
  onPress?(): void;
}

function Action({ icon: Icon, label, color = 'c3', onPress }: ActionProps) {
  const shown = onPress ? color : 'cc';
  return (
    <Touch disabled={!onPress} style={styles.action} onPress={onPress}>
      <Icon size={18} color={colors[shown]} />
      <Txt size={10} color={shown} numberOfLines={1}>
        {label}
      </Txt>
    </Touch>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 16, right: 16 },
  bar: { flexDirection: 'row', backgroundColor: colors.cf },
  action: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
