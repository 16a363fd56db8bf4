/*
 * Draws a card with a button that copies the session's token and one radio row for each distinct
 * backend address. Pressing a row dispatches its address to the store, and the same store value,
 * read back through useAppState, moves the mark to that row.
 */
import { StyleSheet } from 'react-native';
import { urlConfig } from '@/api/appConfig';
import { session } from '@/api/session';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { copyText } from '@/platform/clipboard';
import { update } from '@/store/section/systemInfo';
import { store, useAppState } from '@/store/store';

/** The backends' addresses, without repeated and empty ones. */
const backends = [...new Set(Object.values(urlConfig))].filter(Boolean);

/** For developers: copies the user's token, and chooses the backend. */
export function DevPanel() {
  // An empty or unset choice falls back to the ppe address, so the mark stands there before anyone
  // has chosen; the fallback isn't written to the store.
  const baseUrl = useAppState(({ systemInfo }) => systemInfo.baseUrl) || urlConfig.ppe;
  return (
    <Card apart style={styles.card}>
      <Button label="复制TOKEN" kind="light" onPress={() => copyText(session.token)} />
      {backends.map((url) => (
        <Touch
          key={url}
          accessibilityRole="radio"
          accessibilityState={{ checked: url === baseUrl }}
          style={styles.backend}
          onPress={() => store.dispatch(update({ baseUrl: url }))}
        >
          <SelectMark isActive={url === baseUrl} />
          <Txt style={styles.url}>{url}</Txt>
        </Touch>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 12 },
  backend: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
  url: { flex: 1 },
});
