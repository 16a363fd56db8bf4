/*
 * Lists a community's layouts as cards and sends each tap to the right place: the detail page, the
 * editor, the sorting page or useLayoutActions. Loading is left to LayoutList, which gets the
 * community's number and a function that draws one card. The disabled flag of the route takes away
 * sorting, adding and the buttons on the cards, and is passed on so that the detail page is
 * limited too.
 */
import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { LayoutList } from '@/components/record/community/LayoutList';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors } from '@/components/ui/theme';
import { type LayoutAction, RoomLayoutCard } from './RoomLayoutCard';
import { useLayoutActions } from './useLayoutActions';

/** The layouts of a community. From the page of a new house they can only be looked at. */
export function RoomLayoutList({ route, navigation, title }: ScreenProps<'RoomLayoutList'>) {
  // The price belongs to the community and not to one layout, so the same value goes to each card
  // and on to the detail page.
  const { residentialQuarterNo, disabled, price } = route.params;
  // Called once for the whole list; the cards share it and each passes in its own layout.
  const actions = useLayoutActions();
  // Without an id the same route opens the editor for a new layout. The button for adding
  // therefore calls it inside an arrow function, which keeps the press event from arriving as the
  // id.
  const edit = (id?: string) => navigation.push('EditRoomLayout', { residentialQuarterNo, id });

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title={title}
        goBack={navigation.goBack}
        right={
          <View style={styles.actions}>
            <LearnGuideButton type="roomlayoutList" />
            {!disabled && (
              <>
                <HeaderAction
                  hiddenLabel
                  icon={ArrowDownUp}
                  label="排序"
                  onPress={() => navigation.push('RoomLayoutSort', { residentialQuarterNo })}
                />
                <HeaderAction hiddenLabel icon={Plus} label="新增" onPress={() => edit()} />
              </>
            )}
          </View>
        }
      />
      <LayoutList
        residentialQuarterNo={residentialQuarterNo}
        renderItem={(layout) => {
          const { roomLayoutNo } = layout;
          // Editing is a matter of navigation and is handled here. The other actions are looked up
          // by name, so 'toggleShown' calls actions.toggleShown(layout).
          const act = (action: LayoutAction) => (action === 'edit' ? edit(roomLayoutNo) : actions[action](layout));
          // Leaving out handleAction, and not passing a flag, is what makes a card hide its
          // buttons.
          return (
            <RoomLayoutCard
              layout={layout}
              price={price}
              open={() => navigation.push('RoomLayoutDetail', { id: roomLayoutNo, disabled, price })}
              handleAction={disabled ? undefined : act}
            />
          );
        }}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ actions: { flexDirection: 'row' } });
