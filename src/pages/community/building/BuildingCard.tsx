/*
 * Stacks the cards for one building: its figures, the switch for the building picture, the layouts
 * per unit and the people in charge, with an edit button at the end. The building comes in as a
 * prop and is not copied into state here, so a change shows once the parent passes a newer record.
 * The switch writes to the backend by itself, while all other changes go through handleEdit.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, View } from 'react-native';
import type { BuildingRecord } from '@/api/record/community/building';
import type { EmployeeRecord } from '@/api/record/organization/employee';
import { Toggle } from '@/components/form/choice/Toggle';
import { FieldFrame } from '@/components/form/FieldFrame';
import { Empty } from '@/components/list/Empty';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { colors, spacings } from '@/components/ui/theme';
import { useWrite } from '@/store/useWrite';
import { BuildingFigures } from './BuildingFigures';
import { PrincipalRow } from './PrincipalRow';
import { UnitRoomRows } from './UnitRoomRows';

interface BuildingCardProps {
  building: BuildingRecord;
  principals: readonly Partial<EmployeeRecord>[];
  /**
   * Removes the edit button and locks the picture switch; the figures, layouts and principals stay
   * visible.
   */
  disabled?: boolean;
  handleEdit(): void;
}

/** All that is known of one building. */
export function BuildingCard({ building, principals, disabled, handleEdit }: BuildingCardProps) {
  const { buildingNo, unitNum, buildingRule } = building;
  return (
    <>
      <Card style={styles.card}>
        <BuildingFigures building={building} />
      </Card>
      <PictureSwitch building={building} disabled={disabled} />
      {Number(unitNum) > 0 && (
        <DetailCard title="房间户型">
          {/* The key brings it back to the first unit when the units change. */}
          <UnitRoomRows key={`${buildingNo} ${unitNum} ${buildingRule}`} building={building} />
        </DetailCard>
      )}
      <BuildingPrincipalCard principals={principals} />
      {!disabled && (
        <Button label="编辑" icon={<Pencil size={14} color={colors.cf} />} style={styles.edit} onPress={handleEdit} />
      )}
    </>
  );
}

/** Whether the building shows on the picture of all buildings. */
function PictureSwitch({ building, disabled }: Pick<BuildingCardProps, 'building' | 'disabled'>) {
  const { buildingNo, picShow } = building;
  const { write, writing } = useWrite();
  // The stored flag is the reverse of what the switch shows: 1 means hidden. Number() lets the
  // text "1" count as well, and a missing value becomes NaN, so such a building counts as shown.
  const isHidden = Number(picShow) === 1;
  const step = isHidden ? '显示' : '隐藏';
  // Serves both the row and the switch in it, which are locked together while a write is running.
  const toggle = () => {
    const message = `是否确认在楼栋图中${step}该楼栋？`;
    // Sends the opposite of the present state: a building with picShow 1 is asked about with 显示
    // and sent 0, any other with 隐藏 and sent 1. Nothing is flipped locally, so the switch keeps
    // following the building prop.
    write({
      ask: { message, okText: step },
      fetchName: 'editBuildInfo',
      params: { buildingNo, picShow: isHidden ? 0 : 1 },
    });
  };
  return (
    <Card style={[styles.card, styles.row]}>
      <FieldFrame
        hiddenCard
        label="显示在楼栋图"
        disabled={disabled || writing}
        right={
          <View style={styles.right}>
            <Toggle label="显示在楼栋图" value={!isHidden} disabled={disabled || writing} onChange={toggle} />
          </View>
        }
        onPress={toggle}
      />
    </Card>
  );
}

/**
 * Shows the principals just as they are passed in; any filtering by company is up to the caller.
 */
const BuildingPrincipalCard = ({ principals }: Pick<BuildingCardProps, 'principals'>) => (
  <DetailCard title="楼盘负责人">
    {principals.map((principal) => (
      <PrincipalRow key={principal.employeeId} principal={principal} />
    ))}
    {!principals.length && <Empty tips="暂无负责人~" />}
  </DetailCard>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: spacings.page, marginTop: spacings.card },
  row: { padding: 0 },
  right: { marginLeft: 'auto' },
  edit: { margin: spacings.page },
});
