/*
 * Matches the listing's belongers with their titles and employee data and shows a card for each,
 * or a notice if none is left.
 */
import { StyleSheet, View } from 'react-native';
import { Empty } from '@/components/list/Empty';
import { belongersOf, belongerTitles } from '../../people/listingBelongers';
import { employeeIn, type ToldListing } from '../toldListing';
import { EmployeeBriefCard } from './EmployeeBriefCard';

interface BelongerListProps {
  listing: ToldListing;
  /** Missing where nothing can be edited. */
  edit?(): void;
}

/** The employees to whom a listing belongs, without those whom the backend no longer knows. */
export function BelongerList({ listing, edit }: BelongerListProps) {
  // The keys from Object.entries are strings, so Number turns "0" into the index 0 of
  // belongerTitles; both lists must keep the same order. Entries without a belonger or without
  // data in ts are dropped. The title is also the React key below, so titles must differ.
  const people = Object.entries(belongersOf(listing, listing.ts)).flatMap(([place, belonger]) =>
    belonger && listing.ts[belonger.employeeId]
      ? [{ tag: belongerTitles[Number(place)], info: employeeIn(listing.ts, belonger.employeeId) }]
      : [],
  );
  if (!people.length) return <Empty tips="暂无归属信息~" showBtn={Boolean(edit)} btnText="立即设置" onRefresh={edit} />;
  return (
    <View style={styles.list}>
      {people.map(({ tag, info }) => (
        <EmployeeBriefCard key={tag} showSex info={info} tag={tag} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 10 } });
