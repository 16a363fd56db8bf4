/*
 * Lays out the actions of a listing's page. Viewing, contacting and sharing are callbacks, since
 * they need the loaded listing that the page holds; follow-ups need only `secondHouseNo`, so the
 * bar opens them itself.
 */
import { useNavigation } from '@react-navigation/native';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Phone from 'lucide-react-native/icons/phone';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import Smartphone from 'lucide-react-native/icons/smartphone';
import { BarButton, BarMenu, BarShareMenu, HouseActionBar } from '@/components/record/house/detail/HouseActionBar';
import type { Navigation } from '@/components/ui/screen/route';

interface SecondHouseActionBarProps {
  secondHouseNo: string;
  /** Opens the listing's page on the consumer site. */
  view(): void;
  /**
   * What happens is up to the page, which goes to the contacts or shows the responsible agents,
   * depending on the user's company.
   */
  contact(): void;
  /** Shares the listing, or with `isAll` all listings of its community. */
  share(isAll: boolean): void;
}

export function SecondHouseActionBar({ secondHouseNo, view, contact, share }: SecondHouseActionBarProps) {
  // Taken from context instead of a prop, so the bar has to be rendered inside a navigator.
  const navigation = useNavigation<Navigation>();
  return (
    <HouseActionBar>
      <BarButton icon={Smartphone} label="C端查看" onPress={view} />
      <BarMenu
        icon={ShieldCheck}
        label="验真"
        options={[{ label: '短信验证' }, { label: '证件验证' }, { label: '邀请房东本人验证' }]}
      />
      <BarButton
        icon={MessageSquareText}
        label="跟进"
        onPress={() => navigation.push('CustomerFollows', { id: secondHouseNo, isSH: true })}
      />
      <BarButton icon={Phone} label="联系业主" onPress={contact} />
      <BarShareMenu
        options={[
          { label: '仅此套二手房', onPress: () => share(false) },
          { label: '该小区所有二手房', onPress: () => share(true) },
        ]}
      />
    </HouseActionBar>
  );
}
