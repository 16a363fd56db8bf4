/*
 * Lists the schools near a community, one kind at a time, and adds more through a search on the
 * map. The loaded record feeds both the list and the test for duplicates, so adding has to wait
 * for it. A school chosen in the search comes back through add, which stores it and closes the
 * search on success.
 */
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { NearbyPlace } from '@/api/mapService';
import type { SchoolKind } from '@/api/record/community/aroundPlace';
import { Toast } from '@/api/toast';
import { Empty } from '@/components/list/Empty';
import { StaticRecyclerList } from '@/components/list/StaticRecyclerList';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { FootBar } from '@/components/ui/screen/FootBar';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { HeaderTabs } from '@/components/ui/tab/HeaderTabs';
import { colors, spacings } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { SchoolRow } from '../section/SchoolRow';
import { placesOf, schoolTypes, useAroundPlaces } from './aroundPlaces';
import { SchoolMapSearchModal } from './SchoolMapSearchModal';

/** The schools near a community; more of them are picked on a map. */
export function SchoolInfo({ route, navigation }: ScreenProps<'SchoolInfo'>) {
  const { residentialQuarterNo, ...place } = route.params;
  // A missing coordinate becomes NaN here, not undefined. Both NaN and 0 are falsy, which is what
  // search tests before it opens the map.
  const center = { longitude: Number(place.longitude), latitude: Number(place.latitude) };
  const record = useAroundPlaces(residentialQuarterNo);
  // Storing a school doesn't touch the list itself; new data comes in through this refresh.
  useRefreshListener('community', record.refresh);
  const [kind, setKind] = useState<SchoolKind>('kindergarten');
  const [searching, setSearching] = useState(false);
  const { write, writing } = useWrite();

  const around = record.data?.aroundDeviceInfo;
  const schools = placesOf(around, kind);

  const search = () => {
    // The map is centred on the community, so without usable coordinates the search stays closed
    // and a message appears instead.
    if (center.longitude && center.latitude) setSearching(true);
    else Toast.show('数据异常，无法跳转');
  };
  // The kind comes from the search, where another tab may have been chosen since it was opened, so
  // it can differ from the `kind` of this page. The picture is called photo in a found place but
  // photos in the request.
  const add = ({ photo, ...school }: NearbyPlace, type: SchoolKind) => {
    // Ids are compared within one kind only: a school listed as a kindergarten can still be added
    // under another kind.
    if (placesOf(around, type).some(({ id }) => id === school.id)) return Toast.show('该学校已存在，无需重复追加');
    write({
      fetchName: 'addSchoolInfo',
      params: { ...school, photos: photo, type, residentialQuarterNo },
      // The search is closed only here, so after a failed write it stays open with its choice and
      // the same school can be sent again.
      success() {
        Toast.show('操作成功');
        setSearching(false);
      },
    });
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header
        goBack={navigation.goBack}
        titleComponent={<HeaderTabs tabs={schoolTypes} activeKey={kind} onChange={setKind} />}
      />
      <View style={styles.list}>
        <WhenLoaded record={record}>
          {schools.length ? (
            <StaticRecyclerList
              infos={schools}
              height={75}
              renderItem={(school) => (
                <Card apart>
                  <SchoolRow school={school} />
                </Card>
              )}
            />
          ) : (
            <Empty tips="暂无学校信息~" />
          )}
        </WhenLoaded>
      </View>
      <FootBar style={styles.bar}>
        {/* Disabled until the list is loaded: it tells which schools are there already. */}
        <Button
          square
          label="新增"
          icon={<Plus size={16} color={colors.cf} />}
          disabled={!record.data || record.loading}
          onPress={search}
        />
      </FootBar>
      <SchoolMapSearchModal
        visible={searching}
        center={center}
        kind={kind}
        busy={writing || record.loading}
        onConfirm={add}
        onClose={() => setSearching(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingTop: spacings.card },
  bar: { paddingHorizontal: spacings.page, paddingVertical: 12 },
});
