/*
 * Holds a fixed table that ties the key of a facility to its Chinese label and its icon, and a
 * helper that takes a record's joined string apart into such keys. The two meet through the key:
 * what the helper yields can be looked up in the table. The helper drops empty pieces, so
 * "garage||gym" gives "garage" and "gym", while null, undefined and an empty string give an empty
 * list. A key that the table lacks still comes through, since nothing is checked against it.
 */
import type { LucideIcon } from 'lucide-react-native';
import Baby from 'lucide-react-native/icons/baby';
import Bike from 'lucide-react-native/icons/bike';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import Elevator from 'lucide-react-native/icons/elevator';
import Footprints from 'lucide-react-native/icons/footprints';
import HeartPulse from 'lucide-react-native/icons/heart-pulse';
import Package from 'lucide-react-native/icons/package';
import Sofa from 'lucide-react-native/icons/sofa';
import SquareParking from 'lucide-react-native/icons/square-parking';
import Store from 'lucide-react-native/icons/store';
import Users from 'lucide-react-native/icons/users';
import Volleyball from 'lucide-react-native/icons/volleyball';
import WavesLadder from 'lucide-react-native/icons/waves-ladder';

export interface Facility {
  key: string;
  label: string;
  /**
   * The component itself and not an element, so size and colour are left to whoever draws it.
   */
  icon: LucideIcon;
}

/** What a community can have for those who live there, in the order in which it is shown. */
export const facilitys: readonly Facility[] = [
  { key: 'fitnessFacilities', label: '健身设施', icon: Bike },
  { key: 'garage', label: '地下车库', icon: SquareParking },
  { key: 'fairground', label: '儿童游乐', icon: Baby },
  { key: 'supermarket', label: '超市', icon: Store },
  { key: 'sportField', label: '运动场地', icon: Volleyball },
  { key: 'healthServices', label: '卫生服务', icon: HeartPulse },
  { key: 'deliveryLockers', label: '快递柜', icon: Package },
  { key: 'activityCenter', label: '活动中心', icon: Users },
  { key: 'elevator', label: '楼栋电梯', icon: Elevator },
  { key: 'swimmingPool', label: '泳池', icon: WavesLadder },
  { key: 'gym', label: '健身房', icon: Dumbbell },
  { key: 'club', label: '会所', icon: Sofa },
  { key: 'track', label: '跑道', icon: Footprints },
];

/** Records join the keys by "|". */
export const facilityKeys = (facilities?: string | null) => facilities?.split('|').filter(Boolean) ?? [];
