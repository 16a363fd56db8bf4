import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Popup } from '@/components/ui/dialog/Popup';
import { BottomActions } from '@/components/ui/screen/BottomActions';
import { colors, radii, spacings } from '@/components/ui/theme';
import { FieldInput } from '../FieldInput';

interface EntryProps {
  placeholder?: string;
  initValue?: string;
  onOk(text: string): void;
  onClose(): void;
}

/** Asks for one short text. */
export function TextEntryDialog({ visible, title, ...entry }: EntryProps & { visible: boolean; title: string }) {
  return (
    <Popup visible={visible} title={title} onClose={entry.onClose}>
      <Entry {...entry} />
    </Popup>
  );
}

function Entry({ placeholder, initValue = '', onOk, onClose }: EntryProps) {
  const [text, setText] = useState(initValue);
  return (
    <View>
      <FieldInput autoFocus value={text} onChangeText={setText} placeholder={placeholder} style={styles.box} />
      <BottomActions disabled={!text} onLeft={onClose} onRight={() => onOk(text)} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 44,
    margin: spacings.page,
    paddingHorizontal: 12,
    borderRadius: radii.card,
    backgroundColor: colors.cf6,
  },
});
