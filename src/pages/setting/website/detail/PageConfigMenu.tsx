/*
 * Draws a row of settings tiles and opens the screen of the pressed one. It takes no site, so the
 * screens open without an id.
 */
import { useNavigation } from '@react-navigation/native';
import LayoutTemplate from 'lucide-react-native/icons/layout-template';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Question from 'lucide-react-native/icons/message-circle-question-mark';
import Share2 from 'lucide-react-native/icons/share-2';
import { Toast } from '@/api/toast';
import { FieldFrame } from '@/components/form/FieldFrame';
import type { Navigation } from '@/components/ui/screen/route';
import { type IconTile, IconTiles } from './IconTiles';

/**
 * A tile's `path` decides what a press does: with one its screen is pushed, without one a short
 * message appears. The literal type keeps it to a route that `navigation.push` accepts without
 * further parameters.
 */
const tiles: (IconTile & { path?: 'QuickQuestion' })[] = [
  { label: '页面配置', icon: LayoutTemplate },
  { label: '广告配置', icon: Megaphone },
  { label: '快捷问题', icon: Question, path: 'QuickQuestion' },
  { label: '分享配置', icon: Share2 },
];

/** Opens the settings of what a site's pages show beside their content. */
export function PageConfigMenu() {
  const navigation = useNavigation<Navigation>();
  return (
    <FieldFrame label="配置">
      <IconTiles tiles={tiles} onPress={({ path }) => (path ? navigation.push(path) : Toast.show('开发中'))} />
    </FieldFrame>
  );
}
