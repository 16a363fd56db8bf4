import Download from 'lucide-react-native/icons/download';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import ImageIcon from 'lucide-react-native/icons/image';
import Tag from 'lucide-react-native/icons/tag';
import Trash from 'lucide-react-native/icons/trash-2';
import { ActionBar } from '@/components/media/ActionBar';

interface AlbumActionBarProps {
  /** An action is missing where the user may not take it, or where it makes no sense. */
  remove?(): void;
  download?(): void;
  move?(): void;
  makeCover?(): void;
  isHome: boolean;
}

/** What can be done with a photo or a video of an album. */
export const AlbumActionBar = ({ remove, download, move, makeCover, isHome }: AlbumActionBarProps) => (
  <ActionBar
    actions={[
      { icon: Trash, label: '删除', onPress: remove },
      { icon: GraduationCap, label: '教程' },
      { icon: Download, label: '下载', onPress: download },
      { icon: Tag, label: '切换标签', onPress: move },
      { icon: ImageIcon, label: isHome ? '已是封面' : '设为封面', onPress: makeCover },
    ]}
  />
);
