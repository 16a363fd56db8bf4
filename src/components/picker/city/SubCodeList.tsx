/*
 * Lists the parts of a city or area and reports the code of the one pressed. The list is loaded
 * anew when the parent place or the token changes, and a failure puts an error with a retry in its
 * place. The chosen code stays with the caller.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import type { PlaceCode } from '@/api/record/app/place';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { EmptyLine } from '@/components/list/EmptyLine';
import { NetError } from '@/components/list/NetError';
import { FlatList } from '@/components/ui/scroll/FlatList';
import { PickerRow } from '../PickerRow';

interface SubCodeListProps {
  /** The city or area whose parts are listed. */
  pid?: string;
  value?: string;
  changeValue(code: string): void;
  token?: string;
}

export function SubCodeList({ pid, value, changeValue, token }: SubCodeListProps) {
  // Undefined while there is no answer yet, which reads as loading; an empty array reads as no
  // data.
  const [codes, setCodes] = useState<PlaceCode[]>();
  const [error, setError] = useState<string>();
  const [cancelFlag] = useState<CancelFlag>({});

  const load = () => {
    // Cleared first, so that the former place's parts can't be chosen under the new one.
    setCodes(undefined);
    setError(undefined);
    if (!pid) return;
    request({
      fetchName: 'getSubCodes',
      params: { pid },
      token,
      cancelFlag,
      success: setCodes,
      fail({ message }) {
        Toast.failedLoad(message);
        setError(message);
      },
    });
  };
  // Gives the effect the current `load` without making it a dependency, which would run it after
  // each drawing.
  const begin = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place has other parts
  useEffect(() => begin(), [pid, token]);

  // Compared with undefined, since an empty message is a failure too.
  if (error !== undefined) return <NetError message={error} refresh={load} />;
  return (
    <FlatList
      data={codes}
      keyExtractor={({ codeId }) => String(codeId)}
      renderItem={({ item: { codeId, name } }) => (
        <PickerRow name={name} chosen={String(codeId) === value} onPress={() => changeValue(String(codeId))} />
      )}
      ListEmptyComponent={<EmptyLine room={48} text={codes ? '暂无数据' : '加载中...'} />}
    />
  );
}
