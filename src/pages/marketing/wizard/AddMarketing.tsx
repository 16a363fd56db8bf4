/*
 * Leads through five steps that fill one form, then creates the campaign from it. The editor holds
 * the step number along with the form, so moving on, moving back and editing are all the same kind
 * of change. Going on first asks `stepProblem` about the current step, then either raises the step
 * or, at the last one, saves. If the outcome of a save is unclear, a notice leads to the list of
 * plans.
 */
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import { Header } from '@/components/ui/screen/Header';
import { LeaveConfirm } from '@/components/ui/screen/leave/LeaveConfirm';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, spacings } from '@/components/ui/theme';
import { useAppInfo } from '@/store/useAppInfo';
import { DomainAccountStep } from './account/DomainAccountStep';
import { HouseStep } from './HouseStep';
import { IdeaStep } from './IdeaStep';
import { KeywordStep } from './keyword/KeywordStep';
import { accountsOf, emptyForm, type MarketingForm, regionsOfHouses, type StepProps } from './marketingForm';
import { newCampaign } from './newCampaign';
import { PlanStep } from './plan/PlanStep';
import { StepBar } from './StepBar';
import { lastStep, stepProblem } from './stepProblem';
import { WizardBottomBar } from './WizardBottomBar';

/** Creates a campaign in five steps. */
export function AddMarketing({ route, navigation, title }: ScreenProps<'AddMarketing'>) {
  const companyId = useAppInfo(({ cId }) => cId) ?? '';
  const isSolo = useAppInfo((info) => info.isSolo);
  const sites = useRecord({
    fetchName: 'applicationList',
    params: { application: 'pc', companyId, size: 99, isMarketing: true },
  });
  // Loaded here and not within step 3, because leaving step 2 already uses the regions.
  const regions = useRecord({ fetchName: 'getMarketingCity' });
  const editor = useSave<MarketingForm & { step: number }>({
    name: route.name,
    opened: { step: 1, ...emptyForm(isSolo) },
    leave: () => navigation.goBack(),
  });
  const { values: form, change, saving, isUnsure } = editor;
  const { step } = form;
  // One account or one house is enough to ask before leaving; other entries alone don't count.
  const isStarted = accountsOf(form).length > 0 || Boolean(form.houses?.length);

  const next = () => {
    const problem = stepProblem(step, form);
    if (problem) return Toast.show(problem);
    // Has to come before the step is raised, as no view exists for a step beyond 5.
    if (step === lastStep) return create();
    // Leaving step 2 fills in the regions from the chosen houses, but just when none are chosen
    // yet, so that a return to the houses later keeps the user's own choice.
    const isPlaced = step !== 2 || Boolean(form.citys?.length);
    // As long as the regions haven't loaded, the houses are matched against an empty list.
    const citys = isPlaced ? form.citys : regionsOfHouses(form.houses ?? [], regions.data ?? []);
    change({ step: step + 1, citys });
  };
  const create = () =>
    editor.save({
      fetchName: 'addMarketing',
      about: 'new',
      params: newCampaign(form),
      success: () => Toast.show('创建成功'),
    });

  // Turns a step's key and value into a partial change: ('houses', list) becomes { houses: list }.
  const shared: StepProps = { form, handleUpdate: (key, value) => change({ [key]: value }) };
  // In the notice, `push` puts the plan list on top of this screen, so the filled form is still
  // there on return. The question before leaving is held back during a save.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <StepBar step={step} />
      <View style={styles.step} pointerEvents={saving ? 'none' : 'auto'}>
        {step === 1 && <DomainAccountStep {...shared} sites={sites} />}
        {step === 2 && <HouseStep {...shared} />}
        {step === 3 && <PlanStep {...shared} regions={regions} />}
        {step === 4 && <KeywordStep {...shared} />}
        {step === 5 && <IdeaStep {...shared} />}
      </View>
      {isUnsure && !saving && (
        <Touch style={styles.notice} onPress={() => navigation.push('Marketing', { screen: 'Plan' })}>
          <Txt size={12} color="warning" style={styles.text}>
            未收到创建结果，推广可能已经创建
          </Txt>
          <Txt size={12} color="primary">
            查看计划
          </Txt>
        </Touch>
      )}
      <WizardBottomBar step={step} disabled={saving} prev={() => change({ step: step - 1 })} next={next} />
      <LeaveConfirm hinder={isStarted && !saving} message="是否确认退出并返回（当前已填写内容不保存）？" />
    </Page>
  );
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 40,
    paddingHorizontal: spacings.page,
    backgroundColor: colors.warningBg,
  },
  text: { flex: 1 },
});
