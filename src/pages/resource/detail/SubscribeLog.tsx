/*
 * Lists one user's appointments as lead cards, newest first, and lets the agent take them over.
 * The list fetches by `params`, `addToLead` turns each answer and its translated names into the
 * lead that a card shows, and a card's transfer goes through a ref to the one dialog at the end of
 * the page. `useLeadChanges` gets the list's ref, so the list must be the one that holds it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CornucopiaItem } from '@/api/record/resource/lead';
import { Empty } from '@/components/list/Empty';
import { List, type ListHandle } from '@/components/list/List';
import { TransferDialog, type TransferHandle } from '@/components/record/transfer/TransferDialog';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { LeadCard } from '../lead/card/LeadCard';
import { addToLead } from '../lead/leadRows';
import { useLeadChanges } from '../lead/useLeadChanges';

/**
 * Kept outside the component, so the list gets the same array on each render.
 */
const named = ['detail|houseNo|residentialQuarterNo|cityCode|areaCode|businessCode|companyId', 'companyId'];

/** The appointments of one user of the firm's sites, to be taken over one by one. */
export function SubscribeLog({ route, navigation, title }: ScreenProps<'SubscribeLog'>) {
  const { customerNo } = route.params;
  const isSolo = useAppInfo((info) => info.isSolo);
  const isPlatform = useAppInfo((info) => info.isPlatform);
  const eId = useAppInfo((info) => info.eId);
  // State without a setter keeps one object for the life of the page, so a new render doesn't hand
  // the list new params. It also means that `customerNo` is read once, when the page opens.
  const [params] = useState({
    keyType: '2-0',
    appointmentQueryDTO: { customerNo, orders: [{ asc: false, column: 'create_time' }] },
  });
  const list = useRef<ListHandle<CornucopiaItem>>(null);
  // One dialog serves all the cards. The `?.` at the call makes a transfer do nothing while the
  // dialog isn't mounted.
  const transfers = useRef<TransferHandle>(null);
  useLeadChanges(list);

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      {/* Without a number the backend would answer everybody's. */}
      {customerNo ? (
        <List
          ref={list}
          fetchName="getCornucopiaList"
          isEs
          params={params}
          translateKeys={named}
          formatRes={(lead, names) => addToLead(lead, names, { isSolo, eId })}
          renderHeader={<View style={styles.room} />}
          renderItem={(lead) => (
            <LeadCard
              lead={lead}
              isSolo={isSolo}
              isPlatform={isPlatform}
              transfer={(...lead) => transfers.current?.transfer(...lead)}
            />
          )}
        />
      ) : (
        <Empty tips="暂无数据~" />
      )}
      <TransferDialog ref={transfers} />
    </Page>
  );
}

/**
 * Leaves the same gap above the first card as the theme sets for cards.
 */
const styles = StyleSheet.create({ room: { height: spacings.card } });
