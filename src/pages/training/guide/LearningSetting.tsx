import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Toast } from '@/api/toast';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { useSave } from '@/components/form/editor/useSave';
import { useRecord } from '@/components/record/useRecord';
import { WhenLoaded } from '@/components/record/WhenLoaded';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { CardTabs } from '@/components/ui/tab/CardTabs';
import { colors, spacings } from '@/components/ui/theme';
import { readFirst } from '@/store/readFirst';
import { draftOf, type Edition, type EditionDraft, editedGuide, type GuideDraft } from './guideDraft';
import { LinkedCoursesCard } from './LinkedCoursesCard';

const editions = [
  { key: 'company', label: '公司课程' },
  { key: 'personal', label: '个人课程' },
] as const;

/** Links courses to a place in the app, where a button then offers them to everybody. */
export function LearningSetting({ navigation, route, title }: ScreenProps<'LearningSetting'>) {
  const { type } = route.params;
  const record = useRecord({ fetchName: 'guideDetail', params: { guideType: type } });
  const opened = draftOf(record.data ?? {});
  const { unsaved, keep, save, saving, leave } = useSave<GuideDraft>(route);
  const [edited, setEdited] = useState(unsaved);
  const [edition, setEdition] = useState<Edition>('company');
  const draft = edited ?? opened;
  const { items, examFlag } = draft[edition];

  const change = (part: Partial<GuideDraft>) => {
    const changed = { ...draft, ...part };
    setEdited(changed);
    keep(changed);
  };
  const changeEdition = (part: Partial<EditionDraft>) => change({ [edition]: { ...draft[edition], ...part } });
  const saveGuide = () =>
    save(draft, {
      fetchName: 'editGuide',
      readFirst: {
        ...readFirst('guideDetail', { guideType: type }, (now = {}) => ({
          ...(now.id && { id: now.id }),
          ...editedGuide(type, draftOf(now), opened, draft),
        })),
        // Nothing is stored yet for a place that was never set.
        add: 'addGuide',
      },
      success() {
        Toast.show('操作成功');
        leave(navigation.goBack);
      },
    });

  return (
    <Page backgroundColor={colors.bg}>
      <Header title={title} goBack={navigation.goBack} />
      <View style={styles.page}>
        <WhenLoaded record={record}>
          <ScrollView contentContainerStyle={styles.content}>
            <View pointerEvents={saving ? 'none' : 'auto'}>
              <CardSwitch
                label="个人版/公司版区分"
                tips="打开后，公司与个人可以针对同一位置的教程配置/查看不同的课程"
                value={draft.split}
                changeValue={(split) => {
                  change({ split });
                  setEdition('company');
                }}
              />
              {draft.split && <CardTabs tabs={editions} activeKey={edition} onChange={setEdition} />}
              <LinkedCoursesCard items={items} setItems={(linked) => changeEdition({ items: linked })} />
              <CardSwitch
                label="强制考试"
                tips="打开后，若课程需要考试，必须完成考试才能使用功能"
                value={examFlag}
                changeValue={(on) => changeEdition({ examFlag: on })}
              />
            </View>
          </ScrollView>
        </WhenLoaded>
      </View>
      <BottomActions hiddenLeftText disabled={!record.data} busy={saving} onRight={saveGuide} />
    </Page>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, content: { paddingTop: spacings.card } });
