/*
 * Shows up to three schools of one kind, with tabs to choose the kind and a button that leads to
 * the full list. The schools come from aroundDeviceInfo, a text in the community's record that
 * holds a list for each kind, so changing the tab reads another list from the same text and
 * requests nothing here. The button passes on the community's number and coordinates, but not the
 * chosen kind.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AroundPlaces, SchoolKind } from '@/api/record/community/aroundPlace';
import type { CommunityDetail } from '@/api/record/community/communityDetail';
import { readJson } from '@/api/value/readJson';
import { Empty } from '@/components/list/Empty';
import { SectionGuide } from '@/components/record/detail/DetailCard';
import { nearestFirst } from '@/components/record/house/detail/nearestPlace';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import type { Navigation } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { TabTouch } from '@/components/ui/tab/TabTouch';
import { colors, spacings } from '@/components/ui/theme';
import { schoolTypes } from '../map/aroundPlaces';
import { SchoolRow } from './SchoolRow';

interface SchoolSectionProps {
  /**
   * Needed for the button's navigation only; the schools shown here come from community.
   */
  residentialQuarterNo: string;
  community: CommunityDetail;
}

/** The schools nearest to a community; leads to all of them. */
export function SchoolSection({ residentialQuarterNo, community }: SchoolSectionProps) {
  const navigation = useNavigation<Navigation>();
  // Serves both as the key of the highlighted tab and as the key into the places read below, so
  // the keys of schoolTypes must match those of the record.
  const [active, setActive] = useState<SchoolKind>('kindergarten');
  const { longitude, latitude, aroundDeviceInfo } = community;
  // Sorting has to come before the cut: distances of 900, 300, 700 and 500 leave 300, 500 and 700,
  // whereas cutting first would keep 900 and lose 500. A kind that the record lacks reaches
  // nearestFirst as undefined.
  const schools = nearestFirst(readJson<AroundPlaces>(aroundDeviceInfo)[active]).slice(0, 3);

  // The tabs' touch areas grow upwards and downwards only, so that neighbours don't overlap.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        {schoolTypes.map(({ key, label }) => (
          <TabTouch key={key} active={key === active} hitSlop={{ top: 8, bottom: 8 }} onPress={() => setActive(key)}>
            <Txt size={key === active ? 16 : 14} color={key === active ? 'primary' : 'c9'}>
              {label}
            </Txt>
          </TabTouch>
        ))}
        <View style={styles.guide}>
          <SectionGuide type="schoolInfo" />
        </View>
      </View>
      {schools.map((school) => (
        <SchoolRow key={school.id ?? school.name} school={school} />
      ))}
      {!schools.length && <Empty />}
      <Button
        label="查看更多"
        kind="light"
        size="small"
        onPress={() => navigation.push('SchoolInfo', { residentialQuarterNo, longitude, latitude })}
      />
    </Card>
  );
}

/**
 * The guide fills the rest of the row and aligns its content to the right edge, away from the
 * tabs.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: spacings.page, marginTop: spacings.card },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 36,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderColor: colors.cf6,
  },
  guide: { flex: 1, alignItems: 'flex-end' },
});
