import { useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { PlaceCode } from '../../../api/record/place';
import { type CancelFlag, request } from '../../../api/request';
import { Txt } from '../../ui/Txt';
import { CodeRow } from './CodeRow';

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
        <CodeRow name={name} chosen={String(codeId) === value} onPress={() => changeValue(String(codeId))} />
      )}
      ListEmptyComponent={
        <Txt color="c9" style={styles.loading}>
          加载中...
        </Txt>
      }
    />
  );
}

const styles = StyleSheet.create({ loading: { textAlign: 'center', paddingTop: 48 } });
