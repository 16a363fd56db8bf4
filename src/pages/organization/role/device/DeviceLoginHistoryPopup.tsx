/*
 * Lists the logins made on one device in a popup, a card for each with the person, workplace,
 * time, address and map. History is rendered once there is a device and turns it into query
 * parameters; List fetches by these and hands each record to Visit.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DeviceAuthRecord, DeviceLoginRecord } from '@/api/record/organization/loginDevice';
import { MapPreview } from '@/components/form/place/MapPreview';
import { List } from '@/components/list/List';
import { PlaceLine } from '@/components/record/house/PlaceLine';
import { Card } from '@/components/ui/Card';
import { Popup } from '@/components/ui/dialog/Popup';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { DeviceUser, workplaceOf } from './DeviceUser';

interface DeviceLoginHistoryPopupProps {
  visible: boolean;
  device?: DeviceAuthRecord;
  onClose(): void;
}

/** Who has signed in on a device, when and where. */
export function DeviceLoginHistoryPopup({ device, ...sheet }: DeviceLoginHistoryPopupProps) {
  // The body asks for four fifths of the window, so 640 of 800, and follows a rotation because the
  // hook renders again. Its flexShrink lets it give way where the popup has less room.
  const { height } = useWindowDimensions();
  return (
    <Popup {...sheet} title="此设备历史登录信息">
      <View style={[styles.body, { height: height * 0.8 }]}>{device && <History device={device} />}</View>
    </Popup>
  );
}

/**
 * This and orders stand outside the component so that they are the same arrays at each render.
 */
const translateKeys = ['employeeId'];
/**
 * Descending by login time, so the latest login comes first.
 */
const orders = [{ asc: false, column: 'login_time' }];

function History({ device: { macAddress, companyId } }: { device: DeviceAuthRecord }) {
  // State without a setter: List gets the same params object at each render, with the values the
  // device had when History mounted.
  const [params] = useState({ macAddress, companyId, orders });
  return (
    <List
      fetchName="loginHistory"
      params={params}
      translateKeys={translateKeys}
      renderItem={(visit) => <Visit visit={visit} />}
    />
  );
}

/**
 * The account takes the note line, where DeviceUser would otherwise put the workplace; that is why
 * workplaceOf is called again for the line below.
 */
const Visit = ({ visit }: { visit: DeviceLoginRecord }) => (
  <Card apart style={styles.visit}>
    <DeviceUser info={visit.employeeIdInfo} note={`登录账号：${visit.accountNumber || '—'}`} />
    <View style={styles.line}>
      <Txt size={12} color="c6" numberOfLines={1} style={styles.workplace}>
        {workplaceOf(visit.employeeIdInfo)}
      </Txt>
      <Txt size={12} color="c9">
        {visit.loginTime}
      </Txt>
    </View>
    <PlaceLine text={visit.address || '—'} />
    <MapPreview x={visit.longitude} y={visit.latitude} height={80} marginTop={0} />
  </Card>
);

/**
 * The workplace takes the width that the time leaves over, and is cut to one line when it is too
 * long.
 */
const styles = StyleSheet.create({
  body: { flexShrink: 1, paddingTop: 10, backgroundColor: colors.bg },
  visit: { gap: 8 },
  line: { flexDirection: 'row', gap: 10 },
  workplace: { flex: 1 },
});
