/*
 * Draws a card whose top row holds tabs and whose body shows the content of the open one. Two
 * layers lie on top of each other: `TabIndicator` paints the tab shapes and the fade below them,
 * and the row of `TabTouch`es over it has the labels and takes the taps. Both layers split the
 * width evenly and share `tabHeight`, which keeps them aligned. The parent holds the active key
 * and has to change `children` along with it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../Card';
import { FitTxt } from '../FitTxt';
import { Txt } from '../Txt';
import { colors, spacings } from '../theme';
import { TabTouch } from './TabTouch';

interface TabCardProps<Key extends string> {
  tabs: readonly { label: string; subLabel?: string; key: Key }[];
  activeKey: Key;
  setActiveKey(key: Key): void;
  /** What the active tab opens. */
  children?: ReactNode;
}

/** A section of a page with several sides: the tab of the one that is open is part of the card below it. */
export function TabCard<Key extends string>({ tabs, activeKey, setActiveKey, children }: TabCardProps<Key>) {
  return (
    <Card style={styles.card}>
      <TabIndicator tabs={tabs} currentIndex={tabs.findIndex(({ key }) => key === activeKey)} />
      <View style={styles.row}>
        {tabs.map(({ label, subLabel, key }) => {
          // Compared by key here but by place in `TabIndicator`; the two agree as long as the keys
          // in `tabs` are unique.
          const active = key === activeKey;
          const color = active ? 'primary' : 'c3';
          return (
            <TabTouch key={key} active={active} style={styles.tab} onPress={() => setActiveKey(key)}>
              <FitTxt color={color}>
                {label}
                {subLabel && (
                  <Txt size={10} color={color}>
                    {subLabel}
                  </Txt>
                )}
              </FitTxt>
            </TabTouch>
          );
        })}
      </View>
      <View style={styles.content}>{children}</View>
    </Card>
  );
}

/**
 * With three tabs and index 1, cell 1 is tinted, a joint of its own reaches 20 to the left over
 * cell 0, and cell 2 holds the joint on the right. In each joint a cover with one round bottom
 * corner hides the tint except in that corner, which makes the outward curve. The first tab gets
 * no left joint and the last no right one, as there is no neighbour to draw on.
 */
interface TabIndicatorProps {
  /**
   * Only the number of tabs matters here, not what they are.
   */
  tabs: readonly unknown[];
  /**
   * It is -1 when no tab has the active key. Cell 0 would then count as the one after the active
   * tab; the check `i > 0` keeps a joint from being drawn there.
   */
  currentIndex: number;
}

/** Lies behind the tabs and lets the active one run into what it opens, with round corners on both sides. */
const TabIndicator = ({ tabs, currentIndex }: TabIndicatorProps) => (
  <View style={styles.indicator}>
    <View style={styles.row}>
      {tabs.map((_, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
        <View key={i} style={[styles.cell, i === currentIndex && styles.active]}>
          {i === currentIndex && i > 0 && (
            <View style={[styles.joint, styles.before]}>
              <View style={[styles.cover, styles.coverBefore]} />
            </View>
          )}
          {i === currentIndex + 1 && i > 0 && (
            <View style={styles.joint}>
              <View style={[styles.cover, styles.coverAfter]} />
            </View>
          )}
        </View>
      ))}
    </View>
    <LinearGradient colors={[tint, colors.cf]} style={styles.fade} />
  </View>
);

/**
 * The active cell, its joints and the top of the fade have to share this colour, or a seam would
 * show between them.
 */
const tint = '#f3faff';
const tabHeight = 40;
/**
 * Width of a joint, its offset to the left and the radius of its cover at once, so the curve spans
 * the joint exactly.
 */
const jointWidth = 20;

const styles = StyleSheet.create({
  card: { padding: 0, marginHorizontal: spacings.page, marginTop: spacings.card, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  tab: { flex: 1, height: tabHeight, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  content: { padding: spacings.card },
  indicator: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  cell: { flex: 1, height: tabHeight, backgroundColor: colors.cf },
  active: { borderTopLeftRadius: 10, borderTopRightRadius: 10, backgroundColor: tint },
  joint: { position: 'absolute', top: 0, left: 0, width: jointWidth, height: tabHeight, backgroundColor: tint },
  before: { left: -jointWidth },
  cover: { flex: 1, backgroundColor: colors.cf },
  coverBefore: { borderBottomRightRadius: jointWidth },
  coverAfter: { borderBottomLeftRadius: jointWidth },
  fade: { height: 60 },
});
