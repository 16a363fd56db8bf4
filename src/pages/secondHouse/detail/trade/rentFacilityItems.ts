/*
 * Joins the label and the icon of each rental facility into one list, ready to be drawn. The list
 * is built once, when the module loads. Its keys and their order come from `rentFacilities`; each
 * key then looks up its label there and its icon in `icons`, so the order within `icons` does not
 * matter.
 */
import type { LucideIcon } from 'lucide-react-native';
import AirVent from 'lucide-react-native/icons/air-vent';
import Bed from 'lucide-react-native/icons/bed';
import CookingPot from 'lucide-react-native/icons/cooking-pot';
import Elevator from 'lucide-react-native/icons/elevator';
import Fan from 'lucide-react-native/icons/fan';
import Flame from 'lucide-react-native/icons/flame';
import FlameKindling from 'lucide-react-native/icons/flame-kindling';
import Heater from 'lucide-react-native/icons/heater';
import Microwave from 'lucide-react-native/icons/microwave';
import Refrigerator from 'lucide-react-native/icons/refrigerator';
import Shirt from 'lucide-react-native/icons/shirt';
import ShowerHead from 'lucide-react-native/icons/shower-head';
import Sofa from 'lucide-react-native/icons/sofa';
import Tv from 'lucide-react-native/icons/tv';
import WashingMachine from 'lucide-react-native/icons/washing-machine';
import Wifi from 'lucide-react-native/icons/wifi';
import { type RentFacility, rentFacilities } from '@/api/record/secondHouse/listingParts';

/**
 * The `Record` over `RentFacility` makes the type check demand an icon for each facility, so a new
 * one can't reach the list with an undefined icon.
 */
const icons: Record<RentFacility, LucideIcon> = {
  bed: Bed,
  broadband: Wifi,
  tv: Tv,
  refrigerator: Refrigerator,
  airConditioner: AirVent,
  waterHeater: ShowerHead,
  kitchenHood: Fan,
  elevator: Elevator,
  sofa: Sofa,
  inductionCooker: CookingPot,
  microwaveOven: Microwave,
  closet: Shirt,
  heating: Heater,
  gasStove: FlameKindling,
  washingMachine: WashingMachine,
  naturalGas: Flame,
};

/** The facilities that can come with a rented home, in the order in which they are shown. */
export const rentFacilityItems = (Object.keys(rentFacilities) as RentFacility[]).map((key) => ({
  key,
  label: rentFacilities[key],
  icon: icons[key],
}));
