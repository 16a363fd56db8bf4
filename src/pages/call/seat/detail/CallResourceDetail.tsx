import { StyleSheet } from 'react-native';
import { Page } from '@/components/ui/screen/Page';
import { Txt } from '@/components/ui/Txt';

/** A direct number or an extension by itself; there is nothing to tell of them yet. */
export const CallResourceDetail = () => (
  <Page>
    <Txt style={styles.text}>详情</Txt>
  </Page>
);

const styles = StyleSheet.create({ text: { padding: 16 } });
