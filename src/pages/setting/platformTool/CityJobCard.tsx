import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { Button } from '@/components/ui/button/Button';
import { Card } from '@/components/ui/Card';
import { Txt } from '@/components/ui/Txt';
import { colors } from '@/components/ui/theme';
import { CrawlerCityPicker } from './CrawlerCityPicker';
import type { CityJobState } from './useCityJob';

interface CityJobCardProps {
  /** Name of the work, for the button and the messages. */
  work: string;
  cities: readonly string[];
  state: CityJobState;
  error?: string;
  /** Says so when the service works on no city. */
  idle: boolean;
  start(city: string): void;
  /** Dialogs that belong to the service. */
  children?: ReactNode;
}

/** Starts a service for a city, and shows how far it is. */
export function CityJobCard({ work, cities, state, error, idle, start, children }: CityJobCardProps) {
  const [city, setCity] = useState<string>();
  const [choosing, setChoosing] = useState(false);
  const { city_name, cur_num = 0, task_length = 0 } = state.job ?? {};
  const isRunning = Boolean(city_name) && task_length > 0;
  return (
    <Card apart style={styles.card}>
      <ChoiceRow hiddenCard underLine label={`选择${work}城市`} text={city} onPress={() => setChoosing(true)} />
      <View style={styles.body}>
        <Button
          label="开始执行"
          size="small"
          disabled={!city}
          style={styles.start}
          onPress={() => city && start(city)}
        />
        {error !== undefined && (
          <Txt size={12} color="red" style={styles.text}>
            {error}
          </Txt>
        )}
        {(isRunning || idle) && (
          <Txt size={12} color="c6" style={styles.text}>
            {isRunning
              ? `当前正在${work}【${city_name}】，已完成${cur_num}条，总共${task_length}条`
              : '暂时没有执行的任务'}
          </Txt>
        )}
      </View>
      {state.busy && (
        <View style={styles.mask}>
          <ActivityIndicator color={colors.primary} />
          <Txt size={12} color="c6">
            加载中..
          </Txt>
        </View>
      )}
      <CrawlerCityPicker
        visible={choosing}
        cities={cities}
        value={city}
        onChange={setCity}
        onClose={() => setChoosing(false)}
      />
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: 'hidden' },
  body: { gap: 10, padding: 12 },
  start: { alignSelf: 'flex-end' },
  text: { lineHeight: 18 },
  mask: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
});
