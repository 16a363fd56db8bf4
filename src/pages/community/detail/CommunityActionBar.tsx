/*
 * Renders the bar of actions on a community: a menu with more, the import menu, the log,
 * collecting and sharing. Viewing and sharing are left to the page through props, while deleting
 * and collecting are described here as writes with a `fetchName` and its parameters. A deletion
 * ends with `onDeleted`, so the page decides what happens to itself afterwards.
 */
import { useNavigation } from '@react-navigation/native';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import FileDown from 'lucide-react-native/icons/file-down';
import History from 'lucide-react-native/icons/history';
import { Toast } from '@/api/toast';
import { CollectButton } from '@/components/record/house/detail/CollectButton';
import { BarButton, BarMenu, BarShareButton, HouseActionBar } from '@/components/record/house/detail/HouseActionBar';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

interface CommunityActionBarProps {
  /**
   * Identifies the community in the deletion, in the collection write and on the log page.
   */
  residentialQuarterNo: string;
  /**
   * Undefined while the page has no data yet.
   */
  isCollect?: boolean;
  /** Opens the community's page on the consumer site. */
  view(): void;
  share(): void;
  /** Called after the community was deleted. */
  onDeleted(): void;
}

export function CommunityActionBar({ residentialQuarterNo, isCollect, ...props }: CommunityActionBarProps) {
  const navigation = useNavigation<Navigation>();
  // Decides whether the menu offers deletion at all; other users don't see the entry.
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const { write } = useWrite();

  // The question is part of the write itself, so the warning and the request stay together. It
  // names the new and second-hand homes that are deleted too, because this can't be undone.
  const remove = () => {
    const message = '确认删除该小区？（此操作会同步删除相关新房及二手房，且无法恢复，请谨慎操作）';
    write({
      ask: { title: '删除小区', message, okText: '确认删除' },
      fetchName: 'deleteCommunity',
      params: { residentialQuarterNo },
      // Runs on success only, so the page isn't told of a deletion that failed.
      success() {
        Toast.show('操作成功');
        props.onDeleted();
      },
    });
  };

  return (
    <HouseActionBar>
      <BarMenu
        icon={Ellipsis}
        label="更多"
        options={[
          { label: '查看C端页面', onPress: props.view },
          { label: '推荐此楼盘' },
          ...(isPlatform ? [{ label: '删除小区', onPress: remove }] : []),
        ]}
      />
      <BarMenu
        icon={FileDown}
        color={colors.primary}
        label="导入二手房"
        options={[{ label: '下载导入模板' }, { label: '导入数据' }, { label: '查看导入结果' }]}
      />
      <BarButton
        icon={History}
        label="操作记录"
        onPress={() => navigation.push('OperateLog', { residentialQuarterNo })}
      />
      <CollectButton
        isCollect={isCollect}
        writeOf={(next) => ({
          fetchName: 'toggleCommunityCollection',
          params: { isCollect: next, residentialQuarterNo },
        })}
      />
      <BarShareButton onPress={props.share} />
    </HouseActionBar>
  );
}
