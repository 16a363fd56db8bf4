/*
 * Three cards about a visitor's device, ids and position, each drawn from the lead alone. The
 * first two keep their rows even when values are missing, while the map is left out entirely if a
 * coordinate is.
 */
import { StyleSheet, View } from 'react-native';
import { MapPreview } from '@/components/form/place/MapPreview';
import { InfoList } from '@/components/list/InfoList';
import { whole } from '@/components/list/infoRows';
import { SectionCard } from '@/components/ui/SectionCard';
import type { LeadInfo } from '../leadInfo';
import { ipRow } from './leadFacts';

export const DeviceSection = ({ lead }: { lead: LeadInfo }) => {
  // `extendObj` may come without `phoneInfo`, for instance when the stored JSON was cut off and
  // read as an empty object. The fallback then leaves the three phone rows without values instead
  // of failing.
  const { brand, platform, version } = lead.extendObj.phoneInfo ?? {};
  return (
    <SectionCard title="手机版本">
      <InfoList
        infos={[whole('手机型号', brand), whole('操作系统', platform), whole('版本号', version), ipRow(lead)]}
      />
    </SectionCard>
  );
};

/** The ids by which the platform identifies a visitor. */
export const IdInfoSection = ({ lead }: { lead: LeadInfo }) => (
  <SectionCard title="ID信息">
    <InfoList infos={[whole('userId', lead.customerNo), whole('openId'), whole('URL')]} />
  </SectionCard>
);

/** Where the visitor was; nothing without both coordinates. */
export const LocationSection = ({ lead: { latitude, longitude } }: { lead: LeadInfo }) =>
  Boolean(latitude && longitude) && (
    <SectionCard title="定位">
      <View style={styles.map}>
        <MapPreview x={longitude} y={latitude} height={100} marginTop={0} />
      </View>
    </SectionCard>
  );

const styles = StyleSheet.create({ map: { padding: 10 } });
