/*
 * Shows the check-ins of a viewing: one on the map, the first two as rows, and the rest behind a
 * link. Pressing a row's action changes which one the map shows. An editable viewing also has a
 * button that opens the check-in sheet.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import type { SignInEntry, TakeLookDetail } from '@/api/record/viewing/takeLook';
import { readList } from '@/api/value/readJson';
import { MapPreview } from '@/components/form/place/MapPreview';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { MoreLink } from '@/components/ui/button/MoreLink';
import type { Navigation } from '@/components/ui/screen/route';
import { SignInRow } from '../../trace/SignInRow';
import { employeeOf } from '../employeeOf';
import { SignInSheet } from './SignInSheet';

interface TakeSignCardProps {
  viewing: TakeLookDetail;
  names: Names;
  editable: boolean;
}

/** Who has checked in on a viewing, and where. */
export function TakeSignCard({ viewing, names, editable }: TakeSignCardProps) {
  const { lookId, lookSign } = viewing;
  const navigation = useNavigation<Navigation>();
  const [signing, setSigning] = useState(false);
  /** The check-in on the map. It holds only for this `lookSign`: after a new check-in the map shows the first one. */
  const [shown, setShown] = useState({ lookSign, index: 0 });
  // Compared while rendering, so no effect has to reset the state: an index that belongs to an
  // older text is ignored until the user picks again.
  const index = shown.lookSign === lookSign ? shown.index : 0;
  // An entry names its employee by id only, so the details are added here. The link hands over
  // this whole list, and its page gets the names along with it.
  const signIns = readList<SignInEntry>(lookSign).map((entry) => ({
    ...entry,
    employeeIdInfo: employeeOf(names, entry.employeeId),
  }));
  // Undefined when nobody has checked in, and then there is no map.
  const active = signIns[index];

  // The rows are cut from the start of the list, so a row's `i` is also its index in `signIns`,
  // and a pick made here is 0 or 1.
  return (
    <DetailCard title="带看签到" right={<MoreLink onPress={() => navigation.push('TakeSign', { info: signIns })} />}>
      {active && <MapPreview x={active.longitude} y={active.latitude} marginTop={0} />}
      <View style={styles.rows}>
        {signIns.slice(0, 2).map((sign, i) => (
          <SignInRow
            key={`${sign.employeeId} ${sign.createTime}`}
            sign={sign}
            isActive={i === index}
            locate={() => setShown({ lookSign, index: i })}
          />
        ))}
      </View>
      {editable && <Button label="签到" onPress={() => setSigning(true)} />}
      <SignInSheet lookId={lookId} visible={signing} onClose={setSigning} />
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  /** Each row has a margin above. */
  rows: { marginTop: -10 },
});
