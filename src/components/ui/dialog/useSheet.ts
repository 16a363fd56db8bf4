import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';

interface Sheet<About> {
  visible: boolean;
  about?: About;
}

/**
 * The state of a sheet that opens for one of many records, or with what an answer tells. `about` stays while the sheet
 * fades out, or its content would change before the user's eyes. An answer that comes while another screen is in front
 * opens nothing: the user would meet it on the way back.
 *
 *     const editor = useSheet<TimeLineEntry>();
 *     <Button label="编辑" onPress={() => editor.open(entry)} />
 *     <EntryEditor entry={editor.about} {...editor.state} />
 */
export function useSheet<About>() {
  const navigation = use(NavigationContext);
  const [{ visible, about }, setSheet] = useState<Sheet<About>>({ visible: false });
  return {
    about,
    open(next?: About) {
      if (navigation?.isFocused() ?? true) setSheet({ visible: true, about: next });
    },
    state: { visible, onClose: () => setSheet((sheet) => ({ ...sheet, visible: false })) },
  };
}
