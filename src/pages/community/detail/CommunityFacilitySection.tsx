import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { EditorSheet } from '@/components/form/editor/EditorSheet';
import { DetailCard, SectionGuide } from '@/components/record/detail/DetailCard';
import { facilityKeys, facilitys } from '@/components/record/house/detail/facilitys';
import { FacilityMark, HouseFacilities } from '@/components/record/house/detail/HouseFacilities';
import { EditLink } from '@/components/ui/EditLink';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { spacings } from '@/components/ui/theme';

interface CommunityFacilitySectionProps {
  residentialQuarterNo: string;
  /** Keys joined by "|". */
  facilities?: string;
}

/** What the community has for those who live there. */
export function CommunityFacilitySection({ residentialQuarterNo, facilities }: CommunityFacilitySectionProps) {
  const [editing, setEditing] = useState(false);
  return (
    <DetailCard
      title="小区设施"
      beside={<SectionGuide type="facilityInfo" />}
      right={<EditLink onPress={() => setEditing(true)} />}
    >
      <HouseFacilities facilities={facilities} />
      <EditorSheet<{ facilities: string }>
        visible={editing}
        title="小区设置"
        initValue={{ facilities: facilities ?? '' }}
        onClose={setEditing}
        save={({ facilities: chosen = '' }, write) =>
          write({
            fetchName: 'editCommunityFacilities',
            params: { residentialQuarterNo, facilities: chosen },
            success: () => Toast.show('操作成功'),
          })
        }
      >
        {(values, change) => (
          <FacilityChoice
            chosen={facilityKeys(values.facilities)}
            setChosen={(keys) => change({ facilities: keys.join('|') })}
          />
        )}
      </EditorSheet>
    </DetailCard>
  );
}

interface FacilityChoiceProps {
  /** Those that the app doesn't know stay among them. */
  chosen: readonly string[];
  setChosen(keys: string[]): void;
}

const FacilityChoice = ({ chosen, setChosen }: FacilityChoiceProps) => (
  <View style={styles.choice}>
    <Grid
      columns={4}
      items={facilitys.map((facility) => {
        const { key } = facility;
        const active = chosen.includes(key);
        return (
          <Touch
            key={key}
            accessibilityRole="checkbox"
            aria-checked={active}
            onPress={() => setChosen(active ? chosen.filter((one) => one !== key) : [...chosen, key])}
          >
            <FacilityMark facility={facility} active={active} />
          </Touch>
        );
      })}
    />
  </View>
);

const styles = StyleSheet.create({ choice: { paddingHorizontal: spacings.page, paddingTop: 10 } });
