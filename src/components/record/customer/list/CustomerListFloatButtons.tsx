/*
 * Floats a column of buttons over the bottom right corner of the customer list, with an arrow that
 * folds all but itself. The buttons open the tutorial, a new customer, the map search or a menu of
 * rarer actions. To open that menu, the last button measures where the column stands in the window
 * and keeps its y in `menuTop`. This one value says both that the menu is open and where it goes,
 * and closing the menu sets it back to undefined.
 */
import { useNavigation } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import Ellipsis from 'lucide-react-native/icons/ellipsis';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { FloatButton } from '@/components/ui/button/FloatButton';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { CustomerListMenu } from './CustomerListMenu';

/** What can be done beside reading the list of customers. `cityCode` is the city that the list shows. */
export function CustomerListFloatButtons({ cityCode }: { cityCode?: string }) {
  const navigation = useNavigation<Navigation>();
  // Solo users get no 更多 button, and as nothing else sets `menuTop`, the menu cannot open for
  // them.
  const isSolo = useAppInfo((info) => info.isSolo);
  const [expanded, setExpanded] = useState(true);
  // Only undefined means closed; 0 is a valid position.
  const [menuTop, setMenuTop] = useState<number>();
  // `collapsable={false}` on this view keeps Android from flattening it away, which would leave
  // nothing to measure.
  const column = useRef<ViewInstance>(null);
  // The column is held by its bottom edge, so folding moves the arrow down and unfolding moves it
  // up: the icon points where it will go.
  const Arrow = expanded ? ChevronDown : ChevronUp;

  return (
    <View ref={column} collapsable={false} style={styles.column}>
      <Touch
        style={styles.arrow}
        accessibilityLabel={expanded ? '收起' : '展开'}
        onPress={() => setExpanded(!expanded)}
      >
        <Arrow size={16} color={colors.primary} />
      </Touch>
      {expanded && (
        <>
          <LearnGuideButton type="customerList" text="教程" row={false} size={18} textSize={10} height={47} />
          <FloatButton icon={UserPlus} label="新增" onPress={() => navigation.push('AddCustomer')} />
          <FloatButton
            icon={MapPinned}
            label="地图找客"
            onPress={() => navigation.push('MapSearch', { type: 'loupan', city: cityCode, customer: true })}
          />
          {!isSolo && (
            <FloatButton
              icon={Ellipsis}
              label="更多"
              onPress={() => column.current?.measureInWindow((_x, y) => setMenuTop(y))}
            />
          )}
        </>
      )}
      <CustomerListMenu top={menuTop} onClose={() => setMenuTop(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: spacings.page,
    bottom: 64,
    minWidth: 44,
    borderRadius: 12,
    backgroundColor: colors.bg3,
    boxShadow: '0 2px 10px rgba(0, 90, 160, 0.2)',
  },
  arrow: { height: 28, alignItems: 'center', justifyContent: 'center' },
});
