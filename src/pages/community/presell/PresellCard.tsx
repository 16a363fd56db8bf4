/*
 * Draws one presale certificate: its number on top, then the photo beside the buildings and the
 * date, and a row of three buttons. It keeps no state; the buttons call back to the parent, which
 * does the viewing, editing or deleting. Missing facts are replaced by a dash, a hint or a bundled
 * drawing, so a half-filled certificate keeps the same layout.
 */
import { Image } from 'expo-image';
import type { LucideIcon } from 'lucide-react-native';
import IdCard from 'lucide-react-native/icons/id-card';
import Pencil from 'lucide-react-native/icons/pencil';
import Trash from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { PresaleCertificate } from '@/api/record/community/presaleCertificate';
import { toUri } from '@/api/value/toUri';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { TagList } from '@/components/ui/tag/TagList';
import { type Color, colors, radii } from '@/components/ui/theme';

interface PresellCardProps {
  certificate: PresaleCertificate;
  /** What to show for each building, by its stored name. */
  buildings: Record<string, string | undefined>;
  /** Disables the buttons that change the certificate. */
  disabled?: boolean;
  /**
   * Gets the `uri` that `toUri` makes of the stored image, so the parent can show it without
   * converting it.
   */
  view(url: string): void;
  edit(): void;
  remove(): void;
}

export function PresellCard({ certificate, buildings, disabled, view, edit, remove }: PresellCardProps) {
  const { num, bind, date, img } = certificate;
  // `bind` joins building names by '|': with '1|2' and only '1' in `buildings`, the tags are the
  // text for 1 and a plain 2. Viewing depends on there being an image and not on `disabled`, so it
  // stays possible where changes are not.
  return (
    <Card apart style={styles.card}>
      <Txt bold color="primary" numberOfLines={2} style={styles.plate}>
        {num || '—'}
      </Txt>
      <View style={styles.facts}>
        <Image source={img ? toUri(img) : require('@/asset/img/record/layout.svg')} style={styles.photo} />
        <View style={styles.text}>
          <TagList tint wrap tags={bind ? bind.split('|').map((id) => buildings[id] ?? id) : ['无绑定楼栋']} />
          <Txt size={12} color="c9">
            {date || '未填写发证日期'}
          </Txt>
        </View>
      </View>
      <View style={styles.actions}>
        <Action icon={IdCard} label="查看证件" disabled={!img} onPress={() => img && view(toUri(img, 'common').uri)} />
        <Action icon={Pencil} label="编辑" disabled={disabled} onPress={edit} />
        <Action icon={Trash} label="删除" color="red" disabled={disabled} onPress={remove} />
      </View>
    </Card>
  );
}

interface ActionProps {
  icon: LucideIcon;
  label: string;
  color?: Color;
  disabled?: boolean;
  onPress(): void;
}

function Action({ icon: Icon, label, color = 'primary', disabled, onPress }: ActionProps) {
  // Being disabled wins over the given colour, so a disabled delete button isn't red. This is the
  // colour's name: `Txt` takes it as it is, while the icon needs the value from `colors`.
  const look = disabled ? 'cc' : color;
  return (
    <Touch disabled={disabled} style={styles.action} onPress={onPress}>
      <Icon size={14} color={colors[look]} />
      <Txt size={12} color={look}>
        {label}
      </Txt>
    </Touch>
  );
}

/**
 * The card has no padding, so that the plate's background and the line above the buttons reach its
 * edges; `overflow` clips them to its outline.
 */
const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  plate: { paddingVertical: 10, paddingHorizontal: 12, lineHeight: 20, backgroundColor: colors.bg3 },
  facts: { flexDirection: 'row', gap: 12, padding: 12 },
  photo: { width: 90, height: 76, borderRadius: radii.card, backgroundColor: colors.bg },
  text: { flex: 1, justifyContent: 'space-between' },
  actions: { flexDirection: 'row', borderTopWidth: 1, borderColor: colors.cf6 },
  action: { flex: 1, height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
