/*
 * Shows one creative as an advertisement in a popup, under a switch between two kinds of device.
 * The popup hands the idea to an inner component that keeps the chosen device in its own state.
 * The idea's title and first description go straight on to the advertisement, so the switch moves
 * only its own highlight.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PromoIdea } from '@/api/record/marketing/campaign';
import { Card } from '@/components/ui/Card';
import { Popup } from '@/components/ui/dialog/Popup';
import { Segments } from '@/components/ui/tab/Segments';
import { colors } from '@/components/ui/theme';
import { IdeaAdvertisement } from './IdeaAdvertisement';

interface IdeaPreviewModalProps {
  visible: boolean;
  /**
   * Partial, so that an unfinished creative can be shown too: without an idea, both texts reach
   * the advertisement as undefined.
   */
  idea?: Partial<PromoIdea>;
  onClose(): void;
}

/** How people who search will see a creative. */
export const IdeaPreviewModal = ({ visible, idea, onClose }: IdeaPreviewModalProps) => (
  <Popup visible={visible} title="创意预览" onClose={onClose}>
    <Preview idea={idea} />
  </Popup>
);

/**
 * `as const` keeps the keys as the literals 'pc' and 'm' instead of plain strings, in line with
 * the union that the state below accepts.
 */
const devices = [
  { label: '计算机', key: 'pc' },
  { label: '移动', key: 'm' },
] as const;

function Preview({ idea }: Pick<IdeaPreviewModalProps, 'idea'>) {
  // The preview is the same for both devices.
  const [device, setDevice] = useState<'pc' | 'm'>('pc');
  return (
    <View style={styles.sheet}>
      <View style={styles.devices}>
        <Segments options={devices} activeKey={device} onChange={setDevice} />
      </View>
      <Card apart>
        <IdeaAdvertisement title={idea?.title} description={idea?.description1} />
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: 40, backgroundColor: colors.bg },
  devices: { width: 232, alignSelf: 'center' },
});
