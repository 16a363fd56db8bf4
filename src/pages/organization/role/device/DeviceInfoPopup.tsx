/*
 * Shows the details of one login device in a popup: where it last signed in, when, and on what
 * hardware. The popup is given an id, not a record; DeviceInfo fetches the details by that id, and
 * WhenLoaded stands between the request and the sections. Nothing is edited here.
 */
import { StyleSheet, View } from 'react-native';
import type { DeviceAuthDetail } from '@/api/record/organization/loginDevice';
import { MapPreview } from '@/components/form/place/MapPreview';
import { InfoList, type InfoRow } from '@/components/list/InfoList';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { Popup } from '@/components/ui/dialog/Popup';
import { SectionCard } from '@/components/ui/SectionCard';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { spacings } from '@/components/ui/theme';

interface DeviceInfoPopupProps {
  visible: boolean;
  /**
   * May be missing; the default in DeviceInfoPopup then supplies the string that DeviceInfo
   * demands.
   */
  id?: string;
  onClose(): void;
}

/** All that is known of a login device. */
export const DeviceInfoPopup = ({ id = '', ...sheet }: DeviceInfoPopupProps) => (
  <Popup {...sheet} title="其他信息">
    <DeviceInfo id={id} />
  </Popup>
);

/**
 * The const assertion keeps the type at the literal '50%' instead of widening it to string.
 */
const half = { width: '50%' } as const;

/**
 * The four half-width rows come first so that they pair up: brand beside systems, operatingSystem
 * beside version. A full-width row put between them would split a pair.
 */
const rowsOf = (device: DeviceAuthDetail): InfoRow[] => [
  { key: 'brand', label: '手机品牌', value: device.brand, ...half },
  { key: 'systems', label: '手机型号', value: device.systems, ...half },
  { key: 'operatingSystem', label: '操作系统', value: device.operatingSystem, ...half },
  { key: 'version', label: '版本号', value: device.version, ...half },
  { key: 'operator', label: '运营商', value: device.operator },
  { key: 'macAddress', label: '设备号', value: device.macAddress, showCopy: true },
  { key: 'hardwareNum', label: '硬件号', value: device.hardwareNum, numberOfLines: 3 },
];

/**
 * A component of its own, so that its request belongs to the popup's content: the hook runs when
 * DeviceInfo is rendered, not whenever the popup element is created.
 */
function DeviceInfo({ id }: { id: string }) {
  const record = useRecord({ fetchName: 'loginAuthDetail', params: { id } });
  // The children of WhenLoaded are evaluated before it decides what to show, so device.address and
  // rowsOf(device) are read even while there is no data. The fallback object keeps those reads
  // from throwing; they give undefined instead.
  const device = record.data ?? { id };
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <WhenLoaded record={record}>
        <SectionCard bordered title="最后登录地址">
          <InfoList infos={[{ key: 'address', hiddenLabel: true, value: device.address }]} />
          <View style={styles.map}>
            <MapPreview x={device.longitude} y={device.latitude} marginTop={0} />
          </View>
        </SectionCard>
        <SectionCard bordered title="时间信息">
          <InfoList
            infos={[
              { key: 'first', label: '首次登录时间', value: device.firstLoginTime },
              { key: 'authorized', label: '授权时间', value: device.authorizedTime },
              { key: 'last', label: '最后登录时间', value: device.lastLoginTime },
            ]}
          />
        </SectionCard>
        <SectionCard bordered title="设备信息">
          <InfoList infos={rowsOf(device)} />
        </SectionCard>
      </WhenLoaded>
    </ScrollView>
  );
}

/**
 * The minimum height keeps the popup from shrinking to almost nothing while there is little to
 * show.
 */
const styles = StyleSheet.create({
  content: { gap: 10, minHeight: 300, padding: spacings.page, paddingTop: 0 },
  map: { paddingHorizontal: spacings.card, paddingBottom: spacings.card },
});
