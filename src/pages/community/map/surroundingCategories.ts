/*
 * Lists the kinds of surroundings of a community, each with a label and an icon. The keys are
 * those by which `placesOf` picks a list out of the stored JSON, so a key that differs from the
 * stored one would find no places.
 */
import type { LucideIcon } from 'lucide-react-native';
import Baby from 'lucide-react-native/icons/baby';
import Bus from 'lucide-react-native/icons/bus';
import Coffee from 'lucide-react-native/icons/coffee';
import Dumbbell from 'lucide-react-native/icons/dumbbell';
import GraduationCap from 'lucide-react-native/icons/graduation-cap';
import Hospital from 'lucide-react-native/icons/hospital';
import Landmark from 'lucide-react-native/icons/landmark';
import School from 'lucide-react-native/icons/school';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import TrainFront from 'lucide-react-native/icons/train-front';
import Utensils from 'lucide-react-native/icons/utensils';
import type { AroundKind } from '@/api/record/community/aroundPlace';

export interface SurroundingCategory {
  label: string;
  /**
   * Typed as `AroundKind`, so a key outside that type fails to compile.
   */
  key: AroundKind;
  Icon: LucideIcon;
}

/**
 * The three school kinds share their keys with `schoolTypes` but not their labels: `highSchool` is
 * 中学 here and 附近初中 there.
 */
export const surroundingCategories: readonly SurroundingCategory[] = [
  { label: '地铁', key: 'subway', Icon: TrainFront },
  { label: '公交', key: 'bus', Icon: Bus },
  { label: '医院', key: 'hospital', Icon: Hospital },
  { label: '银行', key: 'bank', Icon: Landmark },
  { label: '购物', key: 'shopping', Icon: ShoppingCart },
  { label: '健身', key: 'fitness', Icon: Dumbbell },
  { label: '休闲', key: 'leisure', Icon: Coffee },
  { label: '餐饮', key: 'repast', Icon: Utensils },
  { label: '幼儿园', key: 'kindergarten', Icon: Baby },
  { label: '小学', key: 'primarySchool', Icon: School },
  { label: '中学', key: 'highSchool', Icon: GraduationCap },
];
