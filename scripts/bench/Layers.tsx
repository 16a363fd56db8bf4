/*
 * Draws a row that counts its own presses, with an edit button whose popup is nested inside the
 * row's Touch. The count in the text thus tells whether a press in the popup has also reached the
 * row. Deleting asks a question first, and the answer decides whether the popup closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { ConfirmHost } from '@/components/ui/dialog/ConfirmHost';
import { Popup } from '@/components/ui/dialog/Popup';
import { TapShield } from '@/components/ui/dialog/TapShield';
import { Page } from '@/components/ui/screen/Page';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { useConfirm } from '@/store/useConfirm';

/** A sheet that belongs to a pressable row, as in lists of replies, and a confirmation over it. */
export default function Layers() {
  const [opened, setOpened] = useState(0);
  const [editing, setEditing] = useState(false);
  const confirm = useConfirm();
  const remove = async () => {
    // A falsy answer leaves the popup as it is; a truthy one closes it, and no record is deleted
    // here.
    if (await confirm({ title: '删除客户', okText: '删除' })) setEditing(false);
  };
  return (
    <Page>
      <Touch style={styles.row} onPress={() => setOpened(opened + 1)}>
        <Txt>{`打开${opened}次`}</Txt>
        <Button label="编辑" onPress={() => setEditing(true)} />
        <Popup visible={editing} title="编辑客户" onClose={setEditing}>
          <View style={styles.sheet}>
            <Txt>说明文字</Txt>
            <Button label="删除客户" onPress={remove} />
          </View>
        </Popup>
      </Touch>
      <ConfirmHost />
      <TapShield />
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, gap: 20, padding: 20 },
  sheet: { gap: 20, padding: 20 },
});
