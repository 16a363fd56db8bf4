/*
 * Edits a draft of a building and sends it in one of three ways: as a single new building, as a
 * batch, or as an update. draftOf makes the draft, useFormEditor holds it, and the form, the
 * layout grid and the principal editor all report through the same change function. The
 * sentBuilding and sentBuildings helpers turn the draft into request params. An update first reads
 * the stored buildings again and merges into them.
 */
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { Form } from '@/components/form/Form';
import { InfoList } from '@/components/list/InfoList';
import { householdsOf } from '@/components/record/house/building/buildingNames';
import { Card } from '@/components/ui/Card';
import type { ScreenProps } from '@/components/ui/screen/route';
import { TabStrip } from '@/components/ui/tab/TabStrip';
import { readFirst } from '@/store/readFirst';
import { useAppInfo } from '@/store/useAppInfo';
import type { Principal } from '../principalsOf';
import { BuildingPrincipalEditor } from './BuildingPrincipalEditor';
import {
  type BuildingDraft,
  buildingLists,
  draftOf,
  fitted,
  lacksLayouts,
  sentBuilding,
  sentBuildings,
  sizeOf,
} from './buildingDraft';
import { buildingFormSchema } from './buildingFormSchema';
import { UnitRoomLayoutGrid } from './UnitRoomLayoutGrid';

/**
 * The key is kept in the draft as mode, where it selects the form's fields and, on saving, the
 * request.
 */
const modes = [
  { key: 'single', label: '单条' },
  { key: 'multiple', label: '批量' },
] as const;

/** Adds one building or many at once, or edits one. */
export function AddOrUpdateCommunityBuild({ route, navigation }: ScreenProps<'AddOrUpdateCommunityBuild'>) {
  const { residentialQuarterNo, building } = route.params;
  const buildingNo = building?.buildingNo;
  const user = useAppInfo(({ userInfo }) => userInfo) as Principal;
  const opened = draftOf(building, user);
  const { page, form, change, ...editor } = useFormEditor<BuildingDraft>({
    route,
    navigation,
    about: [residentialQuarterNo, buildingNo],
    opened,
    // Unit and floor figures decide which homes exist, so the positions are fitted again to the
    // entered values laid over the opened ones.
    follow: (changed, entered) => ({
      positions: fitted({ ...opened, ...entered }).positions,
      // Buildings are named by a number or by a text: what was typed for one doesn't fit the other.
      ...(changed === 'nameRule' && { buildingName: '' }),
    }),
    // The order of the checks matters: layouts first, as they hold for all three requests, then
    // the two ways of adding, so that what remains is an edit.
    save(entered, write, onto) {
      if (lacksLayouts(entered, building)) return Toast.show('房间户型必须关联');
      // The mode counts only when adding; an edit has no mode tabs and sends one building.
      if (!building && entered.mode === 'multiple')
        return write({ fetchName: 'addBuildBatch', params: sentBuildings(residentialQuarterNo, entered) });
      const one = sentBuilding(residentialQuarterNo, entered);
      if (!building) return write({ fetchName: 'addBuild', params: one });
      write({
        fetchName: 'editBuildInfo',
        params: { ...one, buildingNo: building.buildingNo },
        // All firms edit the same building, and saving overwrites the whole of it.
        readFirst: readFirst('getBuilds', { residentialQuarterNo, size: 999 }, ({ records = [] }) => {
          // Starts from the stored version so that what others saved in the meantime is kept. If
          // the list no longer has the building, the one this page was opened with is used.
          const now = records.find((stored) => stored.buildingNo === buildingNo) ?? building;
          // The user's entries go onto the fresh draft before fitted runs, because the positions
          // have to match the merged unit figures, not the stored ones.
          return sentBuilding(residentialQuarterNo, fitted(onto(draftOf(now, user), buildingLists)));
        }),
      });
    },
  });
  // Until the editor has values, the opened draft stands in, so the parts below the form can be
  // drawn from the start.
  const { values = opened } = editor;
  const { mode, positions, principals, unitNum, unitRule } = values;

  return (
    <EditorPage
      title="编辑楼栋信息"
      choice={!building && <TabStrip tabs={modes} activeTab={mode} changeTab={({ key }) => change({ mode: key })} />}
      {...page}
    >
      {form && <Form {...form} forms={buildingFormSchema(mode)} />}
      <BuildingRoomCounts values={values} />
      {positions.length > 0 && (
        <UnitRoomLayoutGrid
          // The key brings it back to the first unit when the units change.
          key={`${unitNum} ${unitRule}`}
          residentialQuarterNo={residentialQuarterNo}
          unitNum={unitNum}
          unitRule={unitRule}
          positions={positions}
          handleChange={(linked) => change({ positions: linked })}
        />
      )}
      <BuildingPrincipalEditor
        principals={principals}
        isAdd={!building}
        handleChange={(chosen) => change({ principals: chosen })}
      />
    </EditorPage>
  );
}

function BuildingRoomCounts({ values }: { values: BuildingDraft }) {
  // Both totals come from the same size. The second one sets unitNum to 1, so a building of three
  // units is counted as if it had a single one.
  const size = sizeOf(values);
  return (
    <Card apart style={styles.counts}>
      <InfoList
        paddingTop={12}
        paddingH={12}
        infos={[
          { key: 'building', label: '楼座总户数', value: householdsOf(size) },
          { key: 'unit', label: '单元总户数', value: householdsOf({ ...size, unitNum: 1 }) },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ counts: { padding: 0 } });
