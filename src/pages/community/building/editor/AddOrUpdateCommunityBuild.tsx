import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/api/toast';
import { checkedValues } from '@/components/form/editor/checkedValues';
import { EditorPage } from '@/components/form/editor/EditorPage';
import { useSave } from '@/components/form/editor/useSave';
import { Form, type FormHandle } from '@/components/form/Form';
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
  type BuildingValues,
  changedBuilding,
  draftOf,
  fitted,
  lacksLayouts,
  sentBuilding,
  sentBuildings,
  sizeOf,
} from './buildingDraft';
import { buildingFormSchema } from './buildingFormSchema';
import { UnitRoomLayoutGrid } from './UnitRoomLayoutGrid';

const modes = [
  { key: 'single', label: '单条' },
  { key: 'multiple', label: '批量' },
] as const;

/** Adds one building or many at once, or edits one. */
export function AddOrUpdateCommunityBuild({ route, navigation }: ScreenProps<'AddOrUpdateCommunityBuild'>) {
  const { residentialQuarterNo, building } = route.params;
  const buildingNo = building?.buildingNo;
  const user = useAppInfo(({ userInfo }) => userInfo) as Principal;
  const editor = { name: route.name, params: { residentialQuarterNo, buildingNo } };
  const { unsaved, keep, save, saving, leave } = useSave<BuildingDraft>(editor);
  const [draft, setDraft] = useState(() => unsaved ?? draftOf(building, user));
  const form = useRef<FormHandle<BuildingValues>>(null);
  const { mode, values, positions, principals } = draft;
  const { unitNum, unitRule } = values;

  const change = (part: Partial<BuildingDraft>) => {
    const changed = fitted({ ...draft, ...part });
    setDraft(changed);
    keep(changed);
  };
  const changeValue = (key: string, entered: Partial<BuildingValues>) => {
    if (key !== 'nameRule') return change({ values: entered });
    // A number is no name, and a name no number.
    form.current?.updateData({ buildingName: '' });
    change({ values: { ...entered, buildingName: '' } });
  };

  const saveBuilding = () => {
    if (!checkedValues(form.current)) return;
    if (lacksLayouts(draft, building)) return Toast.show('房间户型必须关联');
    const success = () => {
      Toast.show('操作成功');
      leave(navigation.goBack);
    };
    const one = sentBuilding(residentialQuarterNo, draft);
    if (building)
      save(draft, {
        fetchName: 'editBuildInfo',
        params: { ...one, buildingNo: building.buildingNo },
        readFirst: readFirst('getBuilds', { residentialQuarterNo, size: 999 }, ({ records = [] }) => {
          const now = records.find((stored) => stored.buildingNo === buildingNo) ?? building;
          return changedBuilding(residentialQuarterNo, draft, draftOf(building, user), draftOf(now, user));
        }),
        success,
      });
    else if (mode === 'single') save(draft, { fetchName: 'addBuild', params: one, success });
    else save(draft, { fetchName: 'addBuildBatch', params: sentBuildings(residentialQuarterNo, draft), success });
  };

  return (
    <EditorPage
      title="编辑楼栋信息"
      choice={!building && <TabStrip tabs={modes} activeTab={mode} changeTab={({ key }) => change({ mode: key })} />}
      goBack={navigation.goBack}
      save={saveBuilding}
      saving={saving}
    >
      <Form
        ref={form}
        forms={buildingFormSchema(mode)}
        defaultValue={values}
        changeValue={(key, _value, entered) => changeValue(key, entered)}
      />
      <BuildingRoomCounts values={values} />
      {positions.length > 0 && (
        <UnitRoomLayoutGrid
          // Other units start with the first.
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

function BuildingRoomCounts({ values }: { values: Partial<BuildingValues> }) {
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
