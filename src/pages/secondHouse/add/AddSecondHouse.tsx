/*
 * Runs the entry of a listing on one screen with two steps. The entered values and the current
 * step share one state from useSave, and both forms write into it through the same change
 * function. Each form hands a validate function up through its ref. Moving to the contacts needs a
 * home without errors; finishing needs contacts without errors, after which newListing turns the
 * input into what is sent and the detail screen of the new listing opens.
 */
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { openAdded } from '@/components/record/openAdded';
import { Header } from '@/components/ui/screen/Header';
import { useBackPress } from '@/components/ui/screen/leave/useBackPress';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { StepBar } from '@/components/ui/screen/StepBar';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { colors } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { AddSecondHouseBasicForm } from './AddSecondHouseBasicForm';
import { AddSecondHouseFooter, type Step } from './AddSecondHouseFooter';
import { ListingContactsForm } from './ListingContactsForm';
import { type EnteredListing, emptyListing, newListing, type StepHandle } from './newListing';

const steps = [
  { key: 'basic', label: '基本信息' },
  { key: 'contact', label: '联系人信息' },
] as const;

/** Enters a listing in two steps: the home, and whom to call about it. */
export function AddSecondHouse({ route, navigation, title }: ScreenProps<'AddSecondHouse'>) {
  const user = useAppInfo((info) => info.userInfo);
  const { values, change, save, saving } = useSave<EnteredListing & { step: Step }>({
    name: route.name,
    opened: { ...emptyListing, step: 'basic' },
    leave: (id) => openAdded(navigation, 'SecondHouseDetail', id),
  });
  // The step is taken off here, so that the forms and newListing get the listing alone.
  const { step, ...listing } = values;
  const home = useRef<StepHandle>(null);
  const contacts = useRef<StepHandle>(null);

  // All errors go into one message, joined by "、". A handle that is still null counts as having no
  // errors.
  const isComplete = (entered: StepHandle | null) => {
    Keyboard.dismiss();
    const errors = entered?.validate() ?? [];
    if (errors.length) Toast.show(errors.join('、'));
    return !errors.length;
  };
  // Only the way forward is checked. The way back is open even with unfinished contacts, which
  // stay in the state.
  const goTo = (next: Step) => {
    if (next === 'basic' || isComplete(home.current)) change({ step: next });
  };
  // In the second step, going back leads to the first one. During a save the handler leaves the
  // step as it is.
  useBackPress(step === 'contact', () => !saving && goTo('basic'));
  // Only the contacts are checked here, since goTo has checked the home before it opened this
  // step.
  const add = () => {
    if (!isComplete(contacts.current)) return;
    save({
      fetchName: 'addSecondHouse',
      params: newListing(listing, user),
      success: () => Toast.show('新增成功'),
    });
  };

  // Both steps stay mounted, which also keeps both refs filled: goTo and add can ask either form
  // for its errors.
  const lookOf = (shown: Step) => [styles.step, shown !== step && styles.hidden];
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <StepBar
        steps={steps.map((one) => ({ ...one, lit: one.key === step, disabled: saving || one.key === step }))}
        current={step}
        onPress={goTo}
      />
      <View style={styles.step} pointerEvents={saving ? 'none' : 'auto'}>
        <ScrollView style={lookOf('basic')} contentContainerStyle={styles.content}>
          <AddSecondHouseBasicForm ref={home} listing={listing} change={change} />
        </ScrollView>
        <ScrollView style={lookOf('contact')} contentContainerStyle={styles.content}>
          <ListingContactsForm ref={contacts} contacts={listing.contacts} change={change} />
        </ScrollView>
      </View>
      <AddSecondHouseFooter step={step} saving={saving} goTo={goTo} add={add} />
    </Page>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  // The other step is only hidden, so that its input and its scroll position stay.
  hidden: { display: 'none' },
  content: { paddingTop: 10, paddingBottom: 40 },
});
