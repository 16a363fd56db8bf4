/*
 * Runs the screen of login devices: List fetches the records, DeviceCard draws each, and a card
 * opens one of three sheets, for granting, details or history. Each sheet holds what it is about
 * through useSheet. Granting and withdrawing go to the same toggleLoginAuth with opposite status;
 * granting first collects a remark in TextSheet, withdrawing only passes a question along. The
 * list reloads when the loginAuth listener fires.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { DeviceAuthRecord } from '@/api/record/organization/loginDevice';
import { List, type ListHandle } from '@/components/list/List';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { useWrite } from '@/store/useWrite';
import { TextSheet } from '../TextSheet';
import { DeviceCard } from './DeviceCard';
import { DeviceInfoPopup } from './DeviceInfoPopup';
import { DeviceLoginHistoryPopup } from './DeviceLoginHistoryPopup';
import { useDeviceRight } from './useDeviceRight';

const translateKeys = ['employeeId', 'authorizedEmployeeId'];

/** On which devices employees have signed in, and which of them are authorised. */
export function LoginAuth({ navigation }: ScreenProps<'LoginAuth'>) {
  // Two separate rights: a user may hold one without the other, and actionOf checks the one that
  // fits the device's status.
  const mayGrant = useDeviceRight('confirm');
  const mayWithdraw = useDeviceRight('cancel');
  const list = useRef<ListHandle<DeviceAuthRecord>>(null);
  // The list is told to reload through its ref, since this screen holds no records itself. The
  // optional call covers a refresh that comes while no list is mounted.
  useRefreshListener('loginAuth', () => list.current?.reload());
  // Granting and details need only the id. History keeps the whole record, because its query is
  // made from macAddress and companyId.
  const granted = useSheet<string>();
  const details = useSheet<string>();
  const history = useSheet<DeviceAuthRecord>();
  const { write } = useWrite();

  // Sends false outright rather than the opposite of what is shown, so sending it twice asks for
  // the same state.
  const withdraw = (id: string) =>
    write({
      ask: { title: '取消授权', message: '确认取消该设备的登录授权么？' },
      fetchName: 'toggleLoginAuth',
      params: { id, status: false },
    });
  // Gives the card its handler, or undefined without the matching right. For an authorised device
  // only mayWithdraw counts: a user who may grant but not withdraw gets undefined there.
  const actionOf = ({ id, status }: DeviceAuthRecord) => {
    if (status) return mayWithdraw ? () => withdraw(id) : undefined;
    return mayGrant ? () => granted.open(id) : undefined;
  };

  return (
    <Page backgroundColor={colors.bg}>
      <Header title="搜索框" goBack={navigation.goBack} />
      <Txt size={12} color="c9" style={styles.filters}>
        筛选组件
      </Txt>
      <List
        ref={list}
        fetchName="loginAuthList"
        translateKeys={translateKeys}
        renderItem={(device) => (
          <DeviceCard
            device={device}
            showHistory={() => history.open(device)}
            showDetails={() => details.open(device.id)}
            toggle={actionOf(device)}
          />
        )}
      />
      <TextSheet
        {...granted.state}
        isComplete={Boolean}
        title="同意授权"
        label="授权备注"
        about={[granted.about]}
        save={(remarks, write) => {
          // Without an id nothing is written. The write used here is the one TextSheet hands to
          // save, which hides the screen's own write that withdraw uses.
          const { about: id } = granted;
          if (id) write({ fetchName: 'toggleLoginAuth', params: { id, status: true, remarks } });
        }}
      />
      <DeviceInfoPopup id={details.about} {...details.state} />
      <DeviceLoginHistoryPopup device={history.about} {...history.state} />
    </Page>
  );
}

const styles = StyleSheet.create({
  filters: { lineHeight: 36, textAlign: 'center', backgroundColor: colors.cf },
});
