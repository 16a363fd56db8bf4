/*
 * Offers what can be done with a project from the bottom of its page: open related pages, collect,
 * share and, for platform users, delete. Viewing and sharing are left to the parent through
 * callbacks, while deletion and collecting are described here as writes. The project's number goes
 * under different names: newHouseNo for the deletion and the log, hbNewHouseNo for the collection
 * and id for the broker page.
 */
import { useNavigation } from '@react-navigation/native';
import ChartPie from 'lucide-react-native/icons/chart-pie';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import History from 'lucide-react-native/icons/history';
import { Toast } from '@/api/toast';
import { CollectButton } from '@/components/record/house/detail/CollectButton';
import { BarButton, BarMenu, BarShareButton, HouseActionBar } from '@/components/record/house/detail/HouseActionBar';
import type { Navigation } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { useWrite } from '@/store/useWrite';

interface NewHouseActionBarProps {
  newHouseNo: string;
  isCollect?: boolean;
  /** Opens the project's page on the consumer site. */
  view(): void;
  share(): void;
  /** Called once the project is deleted. */
  onDeleted(): void;
}

export function NewHouseActionBar({ newHouseNo, isCollect, view, share, onDeleted }: NewHouseActionBarProps) {
  const navigation = useNavigation<Navigation>();
  // Decides whether the menu gets its delete entry.
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const { write } = useWrite();

  // The ask part carries the texts of a confirmation, which warns that the deletion can't be
  // undone.
  const remove = () => {
    const message = '确认删除该楼盘（此操作无法恢复）？';
    write({
      ask: { title: '删除楼盘', message, okText: '删除' },
      fetchName: 'deleteNewHouse',
      params: { newHouseNo },
      // Runs after the write has succeeded; the parent is told last, as it may leave the page and
      // unmount this bar.
      success() {
        Toast.show('操作成功');
        onDeleted();
      },
    });
  };

  return (
    <HouseActionBar>
      <BarMenu
        icon={Ellipsis}
        label="更多"
        options={[
          {
            label: '经纪人沟通板块',
            onPress: () => navigation.push('BrokerCommunication', { id: newHouseNo }),
          },
          { label: '查看C端页面', onPress: view },
          { label: '推荐此楼盘' },
          ...(isPlatform ? [{ label: '删除楼盘', onPress: remove }] : []),
        ]}
      />
      <BarButton icon={ChartPie} color={colors.cc} label="聚数" />
      <BarButton
        icon={History}
        label="操作记录"
        onPress={() => navigation.push('OperateLog', { fetchName: 'newHouseLog', newHouseNo })}
      />
      <CollectButton
        isCollect={isCollect}
        writeOf={(next) => ({
          fetchName: 'toggleNewHouseCollection',
          params: { isCollect: next, hbNewHouseNo: newHouseNo },
        })}
      />
      <BarShareButton onPress={share} />
    </HouseActionBar>
  );
}
