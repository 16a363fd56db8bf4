import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import type { PlaceCode } from '@/api/record/app/place';
import { type CancelFlag, request } from '@/api/request';
import { EmptyLine } from '@/components/list/EmptyLine';
import { PickerRow } from '../PickerRow';

interface SubCodeListProps {
  /** The city or area whose parts are listed. */
  pid?: string;
  value?: string;
  changeValue(code: string): void;
  token?: string;
}

export function SubCodeList({ pid, value, changeValue, token }: SubCodeListProps) {
  const [codes, setCodes] = useState<PlaceCode[]>([]);
  const [cancelFlag] = useState<CancelFlag>({});

  useEffect(() => {
    setCodes([]);
    if (pid) request({ fetchName: 'getSubCodes', params: { pid }, token, cancelFlag, success: setCodes });
  }, [pid, token, cancelFlag]);

  return (
    <FlatList
      data={codes}
      keyExtractor={({ codeId }) => String(codeId)}
      renderItem={({ item: { codeId, name } }) => (
        <PickerRow name={name} chosen={String(codeId) === value} onPress={() => changeValue(String(codeId))} />
      )}
      ListEmptyComponent={<EmptyLine room={48} text="加载中..." />}
    />
  );
}
