/*
 * Shows a small menu beside the column of buttons, over a transparent backdrop that covers the
 * screen. The entries are built on each render, those that the user may not see are dropped, and
 * the place of the menu is worked out from the number that remains. Two entries hand over to
 * `useCustomerImport`, the others open a screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { menuConfig } from '@/api/appConfig';
import { customerImport } from '@/api/record/customer/importTask';
import { Overlay } from '@/components/ui/dialog/Overlay';
import type { Navigation } from '@/components/ui/screen/route';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { colors, radii } from '@/components/ui/theme';
import { device } from '@/platform/device';
import { setting } from '@/platform/settings';
import { useAppInfo } from '@/store/useAppInfo';
import { useCustomerImport } from './useCustomerImport';

/**
 * The styles and the placing of the menu both use this height, so an entry of another height would
 * shift the menu.
 */
const entryHeight = 47;

interface CustomerListMenuProps {
  /** Where the column of buttons begins on the screen; without it the menu is closed. */
  top?: number;
  /**
   * The parent must clear `top` here, as the menu keeps no open state of its own.
   */
  onClose(): void;
}

/** What is needed less often: importing customers, and what happened to all of them. */
export function CustomerListMenu({ top, onClose }: CustomerListMenuProps) {
  const navigation = useNavigation<Navigation>();
  // Decides about 客户足迹 alone; the other entries are shown to everyone who can open the menu.
  const seesFootprints = useAppInfo(({ isPlatform, cId }) => isPlatform || cId === setting('FOOTPRINT_COMPANY'));
  const { downloadExample, upload } = useCustomerImport();
  const { height } = useWindowDimensions();

  const entries: { label: string; run(): unknown; hidden?: boolean; waits?: boolean }[] = [
    { label: '下载导入模板', run: downloadExample },
    // On iPhones the menu stays open while the user picks the file.
    { label: '导入数据', run: upload, waits: device.system === 'ios' },
    { label: '查看导入结果', run: () => navigation.push('ImportResult', { taskType: customerImport }) },
    {
      label: '客户跟进',
      run: () => navigation.push('CustomerFollows', { showCustomer: true, menuId: menuConfig.customerList }),
    },
    { label: '客户足迹', run: () => navigation.push('CustomerTrack', { isAll: true }), hidden: !seesFootprints },
  ];
  // Labels serve as React keys below, so they must differ from each other.
  const shown = entries.filter(({ hidden }) => !hidden);
  // A hidden entry moves the menu down by one height, which keeps its bottom edge in place. With
  // all five shown, the menu begins 20 below `top` and ends at 20 + 235 = 255; with four it begins
  // at 67 and ends at 255 again.
  const offset = 20 + entryHeight * (entries.length - shown.length);
  // The window may get lower while the menu is open.
  const lowest = height - entryHeight * shown.length;

  return (
    <Overlay visible={top !== undefined} onClose={onClose} at="fill" backdropColor="transparent">
      <View style={[styles.menu, { top: Math.min((top ?? 0) + offset, lowest) }]}>
        {shown.map(({ label, run, waits }) => (
          <Touch
            key={label}
            style={styles.entry}
            onPress={async () => {
              // Other entries close the menu first, so that it does not lie over the screen they
              // open.
              if (!waits) onClose();
              await run();
              // `upload` resolves once the file is picked and handed on, or when none was picked,
              // so the menu does not stay open until the transfer is done.
              if (waits) onClose();
            }}
          >
            <Txt>{label}</Txt>
          </Touch>
        ))}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: 74,
    width: 130,
    borderRadius: radii.card,
    backgroundColor: colors.cf,
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.15)',
  },
  entry: { height: entryHeight, justifyContent: 'center', paddingHorizontal: 16 },
});
