/*
 * Turns the check-ins handed over in the route into stops and shows them through `StopsMap`.
 * Nothing is fetched here.
 */
import { pointAt } from '@/components/media/stops/mapStops';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { SignInRow } from './SignInRow';
import { StopsMap } from './StopsMap';

/** Where people checked in on a viewing. */
export function TakeSign({ route, navigation, title }: ScreenProps<'TakeSign'>) {
  // The index serves as the id, so two check-ins by one person stay separate stops. `sign` travels
  // along whole because `renderStop` needs it for the row.
  const stops = route.params.info.map((sign, i) => ({
    id: String(i),
    at: pointAt(sign.latitude, sign.longitude),
    person: sign.employeeId,
    photo: sign.employeeIdInfo?.photo,
    sign,
  }));
  return (
    <Page>
      <Header title={title} goBack={navigation.goBack} />
      <StopsMap
        stops={stops}
        renderStop={({ sign }, _index, isActive, select) => (
          <SignInRow sign={sign} isActive={isActive} locate={select} />
        )}
      />
    </Page>
  );
}
