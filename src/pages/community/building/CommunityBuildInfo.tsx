/*
 * Loads a community's buildings, keeps one of them active and shows its details below a strip of
 * chips. useCommunityBuildings supplies the record, useBuildings derives the list and the active
 * building from it, and a chip press goes back through choose. Adding and editing happen on
 * another page, which is pushed with or without a building.
 */
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { useCommunityBuildings } from '@/components/record/house/building/useCommunityBuildings';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { Header } from '@/components/ui/screen/Header';
import { HeaderAction } from '@/components/ui/screen/HeaderAction';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { BuildingCard } from './BuildingCard';
import { BuildingChips } from './BuildingChips';
import { principalsOf } from './principalsOf';
import { useBuildings } from './useBuildings';

/** The buildings of a community, one at a time; a new house shows them without changing them. */
export function CommunityBuildInfo({ route, navigation }: ScreenProps<'CommunityBuildInfo'>) {
  // Set by the page that opens this one. It hides the add button and is handed to the card, which
  // then drops its edit button and locks its switch.
  const { residentialQuarterNo, disabled } = route.params;
  const record = useCommunityBuildings(residentialQuarterNo);
  // With no building to show, active is empty and the page falls back to the empty text, where the
  // add button in the header still works unless disabled.
  const { buildings, active, choose } = useBuildings(record.data);
  // Only principals of the user's own company are passed to the card. A building looked after
  // solely by other companies therefore shows the card's text for no principals.
  const companyId = useAppInfo(({ cId }) => cId);
  // The building in the params is what makes the editor edit; without it, as in add, the same page
  // creates. The edit button exists only while there is an active building, so active is set when
  // this runs.
  const edit = () => navigation.push('AddOrUpdateCommunityBuild', { residentialQuarterNo, building: active });
  const add = () => navigation.push('AddOrUpdateCommunityBuild', { residentialQuarterNo });
  return (
    <Page backgroundColor={colors.bg}>
      <Header
        title="楼栋信息"
        goBack={navigation.goBack}
        right={
          <View style={styles.actions}>
            <LearnGuideButton type="buildInfo" />
            {!disabled && <HeaderAction icon={Plus} label="新增楼栋" hiddenLabel onPress={add} />}
          </View>
        }
      />
      <WhenLoaded record={record}>
        {active ? (
          <>
            <View style={styles.chips}>
              <BuildingChips infos={buildings} activeInfo={active} setActiveInfo={choose} />
            </View>
            <ScrollView contentContainerStyle={styles.content}>
              <BuildingCard
                building={active}
                principals={principalsOf(active).filter((one) => one.companyId === companyId)}
                disabled={disabled}
                handleEdit={edit}
              />
            </ScrollView>
          </>
        ) : (
          <Empty tips="暂无楼栋信息~" />
        )}
      </WhenLoaded>
    </Page>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row' },
  chips: { paddingHorizontal: spacings.page, paddingVertical: 8, backgroundColor: colors.cf },
  content: { paddingBottom: 30 },
});
