/*
 * Shows a company's main city and its secondary cities, and lets the platform's staff change both.
 * The choosing state decides which of two pickers is open, and the picked city goes to changeMain
 * or to add. A new main city simply replaces the old one. Adding and removing a secondary city
 * both end in changeSecondary, which builds the new list from a record read just before the write
 * instead of from the one on screen.
 */
import Plus from 'lucide-react-native/icons/plus';
import SquarePen from 'lucide-react-native/icons/square-pen';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Names } from '@/api/record/names';
import type { CompanyDetail, SecondaryCity } from '@/api/record/organization/companyDetail';
import { readList } from '@/api/value/readJson';
import { EmptyLine } from '@/components/list/EmptyLine';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { codesOf, toPlaceValue } from '@/components/picker/city/place';
import { DetailCard } from '@/components/record/detail/DetailCard';
import { EditLink } from '@/components/ui/button/EditLink';
import { MoreLink } from '@/components/ui/button/MoreLink';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { useConfirm } from '@/store/useConfirm';
import { useWrite } from '@/store/useWrite';

interface CompanyCitiesProps {
  company: CompanyDetail;
  isPlatform: boolean;
  names: Names;
}

const shownAtFirst = 6;

/** Where the company works; the platform's staff decide it. */
export function CompanyCities({ company, isPlatform, names }: CompanyCitiesProps) {
  const { id, companyId, mainCityCode } = company;
  const cities = readList<SecondaryCity>(company.secondaryCityCodes);
  // One state serves both pickers, so they can't be open together; undefined means that neither
  // is.
  const [choosing, setChoosing] = useState<'main' | 'secondary'>();
  // Goes from false to true and not back. The end of the slice is then undefined, which takes the
  // whole list.
  const [isWhole, setIsWhole] = useState(false);
  const { write, writing } = useWrite();
  const confirm = useConfirm();

  const close = () => setChoosing(undefined);
  // The code is a single value, so there is nothing to merge and no earlier read is needed.
  const changeMain = (code: string) => {
    close();
    write({ fetchName: 'companyUpdate', params: { id, companyId, mainCityCode: code } });
  };
  /** Others may have changed the list meanwhile: only this city joins it or leaves it. */
  const changeSecondary = (city: string, further: SecondaryCity[] = []) =>
    write({
      fetchName: 'companyUpdate',
      params: { id, companyId },
      readFirst: readFirst('companyDetail', { companyId }, ({ secondaryCityCodes }) => {
        // The city is taken out before anything is appended. From [A, B, A], removing A gives [B],
        // with both copies gone, and adding A gives [B, A], so a city that was already there moves
        // to the end instead of doubling. The entries are objects while city is text, hence the
        // comparison through toPlaceValue.
        const others = readList<SecondaryCity>(secondaryCityCodes).filter((one) => toPlaceValue(one) !== city);
        return { secondaryCityCodes: JSON.stringify([...others, ...further]) };
      }),
    });
  const add = (city: string) => {
    close();
    // The picker's value joins two codes with a bar: "11|22" becomes cityCode "11" and areaCode
    // "22", and a value without a bar gets an empty areaCode. The undivided text is still what
    // changeSecondary compares with.
    const [cityCode = '', areaCode = ''] = city.split('|');
    changeSecondary(city, [{ cityCode, areaCode }]);
  };
  // Codes without a name are skipped. If none has a name the join is empty, and 未知 takes its
  // place, so the row and the question about removal still have something to show.
  const nameOf = (city: SecondaryCity) =>
    codesOf(city)
      .flatMap((code) => names[code]?.name || [])
      .join('-') || '未知';
  // The list is touched only after the question has been agreed to. What is removed is found by
  // its codes and not by its row, so it doesn't matter if the list has moved meanwhile.
  const remove = async (city: SecondaryCity) => {
    const message = `确认要把【${nameOf(city)}】从该公司中移除？`;
    if (await confirm({ title: '移除次营城市', message, okText: '移除' })) changeSecondary(toPlaceValue(city));
  };

  // Without isPlatform the card gets no handler, and the buttons and pickers aren't rendered at
  // all. While a write runs, the main card, the add link and the remove buttons are all off, which
  // keeps a second change from starting here before the first is done.
  return (
    <>
      <Card onPress={isPlatform && !writing ? () => setChoosing('main') : undefined} style={[styles.card, styles.line]}>
        <Txt size={16} bold>
          主营城市
        </Txt>
        <View style={styles.main}>
          <Txt>{(mainCityCode && (names[mainCityCode]?.name ?? mainCityCode)) || '—'}</Txt>
          {isPlatform && <SquarePen size={14} color={colors.primary} />}
        </View>
      </Card>
      <DetailCard
        title={`次营城市(${cities.length})`}
        right={
          isPlatform && (
            <EditLink icon={Plus} label="追加" disabled={writing} onPress={() => setChoosing('secondary')} />
          )
        }
      >
        {cities.slice(0, isWhole ? undefined : shownAtFirst).map((city, i) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a city may be listed twice
          <View key={i} style={[styles.line, styles.city]}>
            <Txt style={styles.name}>{nameOf(city)}</Txt>
            {isPlatform && (
              <Touch
                accessibilityLabel={`移除${nameOf(city)}`}
                disabled={writing}
                hitSlop={10}
                onPress={() => remove(city)}
              >
                <X size={16} color={colors.c9} />
              </Touch>
            )}
          </View>
        ))}
        {cities.length === 0 && <EmptyLine text="暂无次营城市" />}
        {cities.length >= shownAtFirst && !isWhole && (
          <View style={styles.more}>
            <MoreLink label="查看全部" onPress={() => setIsWhole(true)} />
          </View>
        )}
      </DetailCard>
      {isPlatform && (
        <>
          <CityPicker
            visible={choosing === 'main'}
            title="选择主营城市"
            value={mainCityCode}
            onChange={changeMain}
            onClose={close}
          />
          <CityPicker
            changeOnSelected
            visible={choosing === 'secondary'}
            title="选择次营城市"
            level={2}
            onChange={add}
            onClose={close}
          />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spacings.page, marginTop: spacings.card },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  main: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  city: { minHeight: 24 },
  name: { flexShrink: 1 },
  more: { alignItems: 'center' },
});
