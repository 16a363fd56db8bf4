/*
 * Edits which courses are linked to one place in the app and whether their exam is compulsory,
 * separately for companies and persons if wanted. The form editor holds the draft made from the
 * loaded guide, and the controls change parts of it. The chosen edition is only a matter of
 * display: it selects which fields of the draft the card and the exam switch work on. Saving
 * merges the draft onto a guide that is read first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { useFormEditor } from '@/components/form/editor/useFormEditor';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { draftOf, type GuideDraft, sentGuide } from './guideDraft';
import { LinkedCoursesCard } from './LinkedCoursesCard';

/**
 * The keys are also field names of the draft, so the tab on display directly selects the list to
 * edit.
 */
const editions = [
  { key: 'company', label: '公司课程' },
  { key: 'personal', label: '个人课程' },
] as const;

/** Links courses to a place in the app, where a button then offers them to everybody. */
export function LearningSetting({ navigation, route, title }: ScreenProps<'LearningSetting'>) {
  const { type } = route.params;
  const record = useRecord({ fetchName: 'guideDetail', params: { guideType: type } });
  const [edition, setEdition] = useState<'company' | 'personal'>('company');
  // There is no draft to open until the record has arrived.
  const { page, values, change } = useFormEditor<GuideDraft>({
    route,
    navigation,
    about: type,
    record,
    opened: record.data && draftOf(record.data),
    // The draft argument is ignored, because onto applies the edits to the guide just read. The
    // second argument names no as the field that identifies rows in both course lists. A guide
    // that does not exist yet is read as an empty object, and then no id is sent.
    save: (_, write, onto) =>
      write({
        fetchName: 'editGuide',
        readFirst: {
          ...readFirst('guideDetail', { guideType: type }, (now = {}) => ({
            ...(now.id && { id: now.id }),
            ...sentGuide(type, onto(draftOf(now), { company: 'no', personal: 'no' })),
          })),
          // Creates the record for a place that was never set.
          add: 'addGuide',
        },
      }),
  });
  // Before the draft exists, an empty guide stands in, so that the fields below can be read on the
  // first render.
  const { split, ...guide } = values ?? draftOf({});
  // Yields companyExam or personalExam, the switch that belongs to the edition on display.
  const examKey = `${edition}Exam` as const;

  // While a save runs, the form takes no touches, so the draft cannot change under it. The save
  // button needs a loaded record.
  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={page.goBack} />
      <View style={styles.page}>
        <WhenLoaded record={record}>
          <ScrollView contentContainerStyle={styles.content}>
            <View pointerEvents={page.saving ? 'none' : 'auto'}>
              <CardSwitch
                label="个人版/公司版区分"
                tips="打开后，公司与个人可以针对同一位置的教程配置/查看不同的课程"
                value={split}
                changeValue={(on) => {
                  change({ split: on });
                  // The tabs vanish when the split is turned off. Without this step the card could
                  // go on editing the personal list with no tab to show it.
                  setEdition('company');
                }}
              />
              {split && <CardTabs tabs={editions} activeKey={edition} onChange={setEdition} />}
              <LinkedCoursesCard items={guide[edition]} setItems={(linked) => change({ [edition]: linked })} />
              <CardSwitch
                label="强制考试"
                tips="打开后，若课程需要考试，必须完成考试才能使用功能"
                value={guide[examKey]}
                changeValue={(on) => change({ [examKey]: on })}
              />
            </View>
          </ScrollView>
        </WhenLoaded>
      </View>
      <BottomActions hiddenLeftText disabled={!record.data} busy={page.saving} onRight={page.save} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingTop: spacings.card } });
