import { StyleSheet } from 'react-native';
import { Page } from '@/components/ui/screen/Page';
import { Txt } from '@/components/ui/Txt';

/** The page of a direct number or an extension, which has no content yet. */
export const CallResourceDetail = () => (
  <Page>
    <Txt style={styles.text}>详情</Txt>
  </Page>
);

const styles = StyleSheet.create({ text: { padding: 16 } });
