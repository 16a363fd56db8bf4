/*
 * Draws one agency as a card: the company with its registry facts, the coordinator with photo,
 * position and phone, and a row of actions. It keeps no state; it compares the record's company
 * with the user's to choose the actions, and passes presses on to the callbacks of its parent. The
 * block of company texts is exported too, and can stand without the card. Texts that are missing
 * or empty show as a dash.
 */
import { StyleSheet, View } from 'react-native';
import type { EcSourceRecord } from '@/api/record/newHouse/ecSource';
import { CardAction, CardActions } from '@/components/ui/button/CardActions';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { TagList } from '@/components/ui/tag/TagList';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { capitalText } from './capital';

interface EcSourceCardProps {
  source: EcSourceRecord;
  /** The user has made a customer of this agency. */
  isCustomer: boolean;
  edit(): void;
  remove(): void;
  /** Opens the agency's page as a customer, or makes it one first. */
  openCustomer(): void;
}

/** One agency of a project. Only the company that has entered it can change it. */
export function EcSourceCard({ source, isCustomer, edit, remove, openCustomer }: EcSourceCardProps) {
  const companyId = useAppInfo(({ cId }) => cId);
  // Decides whether deleting and editing are drawn at all; the third action shows for everybody.
  // The comparison is strict, so both numbers must have the same type to match.
  const isOwn = source.companyId === companyId;
  return (
    <Card style={styles.card}>
      <EcCompanyTexts company={source} />
      <View style={styles.coordinator}>
        <Avatar size={30} photo={source.coordinatorAvatar} />
        <Txt numberOfLines={1} style={styles.name}>
          {source.coordinatorName || '—'}
        </Txt>
        <TagList small tint tags={[source.coordinatorPositionName || '—']} />
        <Txt style={styles.phone}>{source.coordinatorPhone || '—'}</Txt>
      </View>
      <CardActions>
        {isOwn && <CardAction label="删除" onPress={remove} />}
        {isOwn && <CardAction label="编辑" onPress={edit} />}
        <CardAction label={isCustomer ? '客户详情' : '转客源'} color="primary" onPress={openCustomer} />
      </CardActions>
    </Card>
  );
}

/** The company with what the registry tells of it. */
export const EcCompanyTexts = ({ company }: { company: EcSourceRecord }) => (
  <>
    <Txt bold>{company.companyName || '—'}</Txt>
    <View style={styles.registry}>
      <Txt size={12} color="c9">
        法人代表：{company.legalName || '—'}
      </Txt>
      <Txt size={12} color="c9">
        注册资金：{capitalText(company)}
      </Txt>
    </View>
  </>
);

/**
 * A long `name` may shrink and is cut to one line, while the left margin of `phone` takes up the
 * free space and keeps the number at the right edge.
 */
const styles = StyleSheet.create({
  card: { gap: 10, paddingBottom: 0, borderWidth: 1, borderColor: colors.ce },
  registry: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  coordinator: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  phone: { marginLeft: 'auto' },
});
