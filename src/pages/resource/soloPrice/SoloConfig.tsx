/*
 * Shows an entry card for the prices of single agents, with a summary of the default ones, and
 * leads to the screen where they are set. The summary comes from the record stored under
 * `everywhere` and is fetched again on a `resourcePriceConfig` refresh.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { SoloPriceRule } from '@/api/record/resource/soloPrices';
import { readJson } from '@/api/value/readJson';
import { useRecord } from '@/components/record/useRecord';
import { Card } from '@/components/ui/Card';
import { Header } from '@/components/ui/screen/Header';
import { Page } from '@/components/ui/screen/Page';
import type { ScreenProps } from '@/components/ui/screen/route';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { useRefreshListener } from '@/store/useRefreshListener';
import { everywhere, shownAmount, soloColumns } from './soloPrices';

/**
 * Needs an entry for each key of `soloColumns`, as the summary prints `labels[key]`.
 */
const labels = { resourceConfig: '资源', appointmentConfig: '预约', websiteUserConfig: '400' };

/** What can be set for single agents. */
export function SoloConfig({ navigation }: ScreenProps<'SoloConfig'>) {
  const record = useRecord({ fetchName: 'getResourceConfig', params: { cityCode: everywhere } });
  useRefreshListener('resourcePriceConfig', record.refresh);
  // Takes one price, `nhDiscountPrice`, from the JSON text of each column. Each piece ends with
  // its own separator, so they are joined with nothing between them.
  const prices = soloColumns.map(({ key }) => {
    const { nhDiscountPrice } = readJson<SoloPriceRule>(record.data?.[key]);
    return `${labels[key]}：${shownAmount(nhDiscountPrice)}币/条；`;
  });
  return (
    <Page backgroundColor={colors.bg}>
      <Header hiddenTitle goBack={navigation.goBack} />
      <View style={styles.content}>
        <Card apart style={styles.card} onPress={() => navigation.push('SoloResourcePriceConfig')}>
          <Txt size={16} bold>
            个人版资源价格设置
          </Txt>
          <Txt size={12} color="c6" style={styles.prices}>
            默认设置：{prices.join('')}
          </Txt>
          <Image source={require('@/asset/img/record/coins.svg')} style={styles.picture} />
        </Card>
      </View>
    </Page>
  );
}

/**
 * The picture reaches 100 from the card's right edge (10 + 90), while the text stops at 112 (16 +
 * 96), so they don't overlap.
 */
const styles = StyleSheet.create({
  content: { paddingTop: 10 },
  card: { gap: 10, padding: 16, paddingBottom: 20 },
  prices: { lineHeight: 20, paddingRight: 96 },
  picture: { position: 'absolute', right: 10, bottom: 8, width: 90, height: 60 },
});
