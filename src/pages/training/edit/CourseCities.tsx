/*
 * Edits the cities of a course as chips plus a picker that adds one at a time. The list lives in
 * the parent as a joined string, and each change hands back a whole new string.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { FieldFrame } from '@/components/form/FieldFrame';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { useNames } from '@/components/picker/useNames';
import { Txt } from '@/components/ui/Txt';
import { chipRoom, RemovableChip } from '@/components/ui/tag/RemovableChip';

interface CourseCitiesProps {
  /** Codes joined by "|"; none means the whole country. */
  value?: string;
  /**
   * Gets an empty string when the last city is removed, which again means the whole country.
   */
  changeValue(value: string): void;
}

/** The cities that a course is made for. */
export function CourseCities({ value, changeValue }: CourseCitiesProps) {
  // Undefined until the first press, so the picker mounts only when needed; afterwards false just
  // hides it.
  const [open, setOpen] = useState<boolean>();
  // Splitting an empty string gives one empty code, which the filter drops.
  const codes = value?.split('|').filter(Boolean) ?? [];
  const names = useNames(codes);
  // A city already listed closes the picker without a change, which also keeps the chip keys
  // unique.
  const add = (code: string) => {
    setOpen(false);
    if (!codes.includes(code)) changeValue([...codes, code].join('|'));
  };
  return (
    <>
      <FieldFrame
        required
        label="适配城市"
        right={
          <Txt color={codes.length ? 'primary' : 'c3'} style={{ marginLeft: 'auto' }}>
            {codes.length ? '追加城市' : '全国'}
          </Txt>
        }
        onPress={() => setOpen(true)}
      >
        {codes.length > 0 && (
          <View style={chipRoom}>
            {codes.map((code) => (
              <RemovableChip
                key={code}
                label={names[code]?.name || '未知'}
                remove={() => changeValue(codes.filter((one) => one !== code).join('|'))}
              />
            ))}
          </View>
        )}
      </FieldFrame>
      {open !== undefined && (
        <CityPicker visible={open} title="选择城市" level={1} onChange={add} onClose={() => setOpen(false)} />
      )}
    </>
  );
}
