import { useState } from 'react';

interface Sheet<About> {
  visible: boolean;
  about?: About;
}

/**
 * The state of a sheet that opens for one of many records. `about` stays while the sheet fades out, or its content
 * would change before the user's eyes.
 *
 *     const editor = useSheet<TimeLineEntry>();
 *     <Button label="编辑" onPress={() => editor.open(entry)} />
 *     <EntryEditor entry={editor.about} {...editor.state} />
 */
export function useSheet<About>() {
  const [{ visible, about }, setSheet] = useState<Sheet<About>>({ visible: false });
  return {
    about,
    open: (next?: About) => setSheet({ visible: true, about: next }),
    state: { visible, onClose: () => setSheet((sheet) => ({ ...sheet, visible: false })) },
  };
}
