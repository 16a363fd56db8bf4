import { NetError } from '../../../components/list/NetError';
import { CardSkeleton } from '../../../components/list/skeleton/CardSkeleton';
import { useRecord } from '../../../components/record/useRecord';
import { Header } from '../../../components/ui/screen/Header';
import { Page } from '../../../components/ui/screen/Page';
import type { ScreenProps } from '../../../components/ui/screen/route';
import { colors } from '../../../components/ui/theme';
import { useAppInfo } from '../../../store/useAppInfo';
import { FollowEditor, SaveButton } from './FollowEditor';
import { draftOf, newDraft } from './followDraft';

/** Writes or changes a follow-up of a customer or of a listing, or a reply to one. */
export function WriteFollow({ route, navigation }: ScreenProps<'WriteFollow'>) {
  const task = route.params ?? {};
  const { followUpNo = '', edit, isSH } = task;
  const user = useAppInfo(({ userInfo }) => userInfo);
  const detail = isSH ? 'SHFollowDetail' : 'customerFollowDetail';
  const record = useRecord({
    fetchName: edit && followUpNo ? detail : undefined,
    params: { followUpNo },
    translateKeys: ['followUpEmployee'],
  });

  const title = `${edit ? '编辑' : '写'}${task.type === 'reply' ? '回访' : '跟进'}`;
  const { data, names, error, loading, refresh } = record;
  const start = edit && followUpNo ? data && draftOf(data, names) : newDraft(user);
  return (
    <Page backgroundColor={colors.bg}>
      {start ? (
        <FollowEditor key={followUpNo} title={title} task={task} start={start} goBack={navigation.goBack} />
      ) : (
        <>
          <Header title={title} goBack={navigation.goBack} right={<SaveButton disabled />} />
          {error === undefined ? <CardSkeleton /> : <NetError message={error} refresh={refresh} busy={loading} />}
        </>
      )}
    </Page>
  );
}
