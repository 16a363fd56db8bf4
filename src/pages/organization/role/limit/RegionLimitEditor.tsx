/*
 * Edits a list of regions behind a switch. A picked region arrives as an id made of codes, which
 * are translated to names by a request before the region is added to the list. Closing the picker
 * or leaving the screen cancels that request, so a late answer can't add a region the user gave
 * up.
 */
import { useEffect, useRef, useState } from 'react';
import { type CancelFlag, request } from '@/api/request';
import { Toast } from '@/api/toast';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { SwitchLine } from '../SwitchLine';
import { Chips } from './Chips';
import type { LimitEditorProps } from './LimitEditorProps';

/** Limits an action to some regions. */
export function RegionLimitEditor({ data, changeData }: LimitEditorProps<2>) {
  const regions = data?.value ?? [];
  const [picking, setPicking] = useState(false);
  // One object for the life of the component: request gets it, and the cancel function is looked
  // up on it when needed.
  const naming = useRef<CancelFlag>({});
  useEffect(() => () => naming.current.cancel?.(), []);

  const close = () => {
    naming.current.cancel?.();
    setPicking(false);
  };
  /** A region is stored with its name, so the picker stays open until the name has loaded. */
  const add = (id: string) => {
    // A region that is already listed needs no request and just closes the picker.
    if (regions.some((region) => region.id === id)) return close();
    // An id 'a|b|c' gives three codes, whose names are later joined with '/'.
    const codes = id.split('|');
    request({
      fetchName: 'translateCode',
      params: codes,
      cancelFlag: naming.current,
      success(found) {
        const names = codes.map((code) => found[code]?.name);
        // One code without a name rejects the whole region, and the picker stays open for another
        // try.
        if (!names.every(Boolean)) return Toast.show('未查到区域名称，请稍后再试');
        changeData({ value: [...regions, { id, name: names.join('/') }] });
        setPicking(false);
      },
    });
  };

  return (
    <>
      <SwitchLine
        label="区域限制"
        value={Boolean(data?.limit)}
        onChange={(limit) => changeData({ limit, value: [] })}
      />
      {data?.limit && (
        <Chips
          chosen={regions}
          addLabel="选择区域"
          onAdd={() => setPicking(true)}
          onChange={(value) => changeData({ value })}
        />
      )}
      <CityPicker
        changeOnSelected
        visible={picking}
        title="选择城市-区域-商圈"
        level={3}
        onClose={close}
        onChange={add}
      />
    </>
  );
}
