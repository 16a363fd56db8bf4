/*
 * Opens a picker for the community's layouts and shows the pictures of the chosen one as
 * checkboxes. It keeps only whether the picker is open; the layout and the pictures left out
 * belong to the parent. What is stored is the exclusion, so a layout starts with all its pictures
 * taken.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RoomLayoutRecord } from '@/api/record/community/roomLayout';
import { Toast } from '@/api/toast';
import { toUri } from '@/api/value/toUri';
import { ChoiceRow } from '@/components/form/ChoiceRow';
import { RoomLayoutPickerModal } from '@/components/record/community/RoomLayoutPickerModal';
import { Grid } from '@/components/ui/Grid';
import { Touch } from '@/components/ui/Touch';
import { SelectMark } from '@/components/ui/tag/SelectMark';
import { colors } from '@/components/ui/theme';
import { picturesOf } from './newListing';

interface LayoutPictureFieldProps {
  /**
   * The picker needs this number and is mounted only when there is one. Until then, pressing the
   * row just asks for a community.
   */
  residentialQuarterNo?: string;
  layout?: RoomLayoutRecord | null;
  /** Addresses of the layout's pictures that the listing doesn't get. */
  leftOut: readonly string[];
  /**
   * The parent's withLayout empties leftOut with each choice, so exclusions from an earlier layout
   * don't carry over.
   */
  onChoose(layout: RoomLayoutRecord): void;
  onLeaveOut(sources: string[]): void;
}

/** Chooses the home's layout, and which of the layout's pictures the listing gets. */
export function LayoutPictureField({ residentialQuarterNo, layout, leftOut, ...props }: LayoutPictureFieldProps) {
  const [picking, setPicking] = useState(false);
  // picturesOf drops entries without an address, so each src can serve as key and as the mark of
  // what is left out.
  const sources = picturesOf(layout).map(({ src }) => src);
  // Answers a new array and leaves the old one untouched. With ['a'] left out, pressing 'a' gives
  // [], and pressing 'b' gives ['a', 'b'].
  const toggle = (src: string) =>
    props.onLeaveOut(leftOut.includes(src) ? leftOut.filter((one) => one !== src) : [...leftOut, src]);

  return (
    <>
      <ChoiceRow
        label="户型图"
        text={layout ? '更换' : undefined}
        onPress={() => (residentialQuarterNo ? setPicking(true) : Toast.show('请选择小区'))}
      >
        {sources.length > 0 && (
          <View style={styles.pictures}>
            <Grid
              columns={4}
              items={sources.map((src, at) => {
                // An unchecked picture keeps its mark, only in grey, so it is still seen to be
                // selectable.
                const isTaken = !leftOut.includes(src);
                return (
                  <Touch
                    key={src}
                    accessibilityRole="checkbox"
                    aria-checked={isTaken}
                    accessibilityLabel={`图片${at + 1}`}
                    onPress={() => toggle(src)}
                  >
                    <Image source={toUri(src)} style={styles.picture} contentFit="cover" />
                    <View style={styles.mark}>
                      <SelectMark isActive size={18} color={isTaken ? undefined : colors.cc} />
                    </View>
                  </Touch>
                );
              })}
            />
          </View>
        )}
      </ChoiceRow>
      {residentialQuarterNo && (
        <RoomLayoutPickerModal
          visible={picking}
          title="选择户型"
          residentialQuarterNo={residentialQuarterNo}
          onClose={() => setPicking(false)}
          onConfirm={(chosen) => {
            setPicking(false);
            props.onChoose(chosen);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { paddingHorizontal: 12 },
  picture: { width: '100%', aspectRatio: 1 / 0.7, borderRadius: 6, backgroundColor: colors.cf6 },
  mark: { position: 'absolute', top: 2, right: 2 },
});
