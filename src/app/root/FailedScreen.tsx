/*
 * Shows a titled page with a way back and a load-failure message, whose button calls the `retry`
 * that the caller passes in.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/button/Button';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import { Txt } from '@/components/ui/Txt';

interface FailedScreenProps {
  title: string;
  /**
   * It holds no state of its own: leaving and loading again both happen in the caller's two
   * callbacks.
   */
  goBack(): void;
  retry(): void;
}

/** In the place of a screen that can't be loaded or drawn. */
export const FailedScreen = ({ title, goBack, retry }: FailedScreenProps) => (
  <Page>
    <Header title={title} goBack={goBack} />
    <View style={styles.message}>
      <Txt color="c9">页面加载失败，请检查网络后重试</Txt>
      <Button label="刷新" kind="light" onPress={retry} />
    </View>
  </Page>
);

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: 20, marginTop: 160 } });
