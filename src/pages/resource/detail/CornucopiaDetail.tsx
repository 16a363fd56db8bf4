/*
 * Loads one lead and shows its sections, with a bar at the bottom for turning it into a customer
 * or a house. `useLead` supplies the record, the lead and `become`, which is handed on to both the
 * transfer dialog and the panel of suspected customers. The sections can't open that panel
 * themselves; they call back into the sheet state held here. Everything sits inside
 * `FourProhibitionsDialog`, which gets the kind of the lead and the way back.
 */
import House from 'lucide-react-native/icons/house';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { usePull } from '@/components/record/detail/usePull';
import { BarButton, HouseActionBar, useBarRoom } from '@/components/record/house/detail/HouseActionBar';
import { TransferDialog, type TransferHandle } from '@/components/record/transfer/TransferDialog';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { LearnGuideButton } from '@/components/tutorial/LearnGuideButton';
import { useSheet } from '@/components/ui/dialog/useSheet';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { PullRefresh } from '@/components/ui/screen/PullRefresh';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { FourProhibitionsDialog } from '../lead/FourProhibitionsDialog';
import { SuspectCustomerPanel } from '../lead/suspect/SuspectCustomerPanel';
import { LeadSections } from './LeadSections';
import { conversionsOf } from './leadInfo';
import { useLead } from './useLead';

/** The page of a lead: where it came from, what it asks for, and what it can be turned into. */
export function CornucopiaDetail({ route, navigation }: ScreenProps<'CornucopiaDetail'>) {
  const { title = '', type, keyType, relatedNo, poolNo } = route.params;
  const isSolo = useAppInfo((info) => info.isSolo);
  // These three keys identify the lead, and `transfer` passes the same ones on, so the lead that
  // is shown is the one that is converted.
  const { record, lead, become } = useLead({ keyType, relatedNo, poolNo });
  const { refreshing, pull } = usePull(record.loading, record.refresh);
  // The dialog is driven by a call and not by props, hence the handle. It is null until the dialog
  // has mounted, and a transfer asked for before that does nothing.
  const transfers = useRef<TransferHandle>(null);
  // Remembers which search the panel was opened with: 1 by what was looked at, 2 by the address.
  // Before the first opening nothing is set, and the panel falls back to 1.
  const suspects = useSheet<1 | 2>();
  const barRoom = useBarRoom();

  // Empty until the lead is there, and also if the lead can't be converted. Then there is no bar,
  // and the scroll content ends with the normal page spacing instead of the room for the bar.
  const conversions = lead ? conversionsOf(lead, type, isSolo) : [];
  // One path for both buttons: `false` makes a customer of the lead, `true` a house.
  const transfer = (toHouse: boolean) =>
    transfers.current?.transfer({ keyType, relatedNo, poolNo, toHouse }, become, title);

  // The panel exists only for a 'resource' lead whose `trueFlag` isn't a number other than 0: '1'
  // removes it, while '0', an empty or a missing flag keeps it. `LeadSections` uses the same test
  // for the section that opens it, so the two must change together.
  return (
    <Page backgroundColor={colors.bg}>
      <FourProhibitionsDialog type={type} goBack={navigation.goBack}>
        <Header
          title={`${title}详情`}
          goBack={navigation.goBack}
          right={<LearnGuideButton type="cornucopia" text="教程" paddingR={0} />}
        />
        <WhenLoaded record={record}>
          {lead && (
            <ScrollView
              style={styles.page}
              contentContainerStyle={[styles.content, { paddingBottom: conversions.length ? barRoom : spacings.page }]}
              refreshControl={<PullRefresh refreshing={refreshing} onRefresh={pull} />}
            >
              <LeadSections type={type} lead={lead} openSuspects={suspects.open} />
            </ScrollView>
          )}
          {conversions.length > 0 && (
            <HouseActionBar>
              {conversions.includes('customer') && (
                <BarButton icon={UserRoundPlus} label="转客源" color={colors.primary} onPress={() => transfer(false)} />
              )}
              {conversions.includes('house') && (
                <BarButton icon={House} label="转房源" color={colors.primary} onPress={() => transfer(true)} />
              )}
            </HouseActionBar>
          )}
        </WhenLoaded>
        {lead && type === 'resource' && !Number(lead.trueFlag) && (
          <SuspectCustomerPanel
            {...suspects.state}
            info={lead}
            suspectType={suspects.about ?? 1}
            isRelated={lead.relations.length > 0}
            handleRelated={become}
          />
        )}
        <TransferDialog ref={transfers} />
      </FourProhibitionsDialog>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: spacings.card, paddingHorizontal: spacings.page, paddingTop: spacings.card },
});
