/*
 * Draws a house's poster as one tree of views that the parent can capture through `ref`. The house
 * supplies the words and figures, the template supplies the top colour and the photo grid, and
 * `photos` fills the grid by slot. The grid decides which slots exist and asks for each one
 * through `renderPhoto`, so the lookup and the touch handling stay here while the layout stays in
 * the template. Nothing is kept in state: a press on a slot goes up through `pickMedia`, and
 * loading pictures report through `onAwait`, leaving the parent to hold the photos and the count.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ImageIcon from 'lucide-react-native/icons/image';
import QrCode from 'lucide-react-native/icons/qr-code';
import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { toUri } from '@/api/value/toUri';
import { FitTxt } from '@/components/ui/FitTxt';
import { Touch } from '@/components/ui/Touch';
import { Txt } from '@/components/ui/Txt';
import { GradientTag } from '@/components/ui/tag/GradientTag';
import { TagList } from '@/components/ui/tag/TagList';
import { DesignedTexts } from '@/components/ui/textScale';
import { colors, spacings } from '@/components/ui/theme';
import { type AwaitPicture, PosterPicture, Retry } from './PosterPicture';
import type { PosterHouse } from './posterHouse';
import type { PosterPhoto, PosterPhotos } from './posterSlots';
import type { Corner, PosterTemplate } from './posterTemplates';

/**
 * Everything the poster shows comes in through these props, so a new photo, template or code
 * appears as soon as the parent renders again.
 */
interface PosterBodyProps {
  /**
   * Points at the outer ground, not at the rounded poster, so the padding around the corners
   * belongs to the captured view. That view sets `collapsable={false}` because React Native may
   * otherwise flatten a view that only does layout, leaving no native view to capture.
   */
  ref: Ref<ViewInstance>;
  /**
   * Gaps are filled while drawing: a missing name becomes a dash, an empty tag list gets a
   * placeholder tag, and a figure that is missing or zero becomes a dash. A value of "0.00" counts
   * as zero, while a text such as 精装 turns into NaN and is shown as it is.
   */
  house: PosterHouse;
  /**
   * Can change without touching `photos`, since slots of different templates have different keys.
   */
  template: PosterTemplate;
  /**
   * A slot without an entry shows an icon and can still be pressed to choose a photo.
   */
  photos: PosterPhotos;
  /** The address of the code, a picture that opens the house's page in the mini program. */
  code?: string;
  /** Loads the code again; only set when loading it has failed. */
  retryCode?(): void;
  /**
   * Reaches the code and each photo alike. Only a mounted picture reports, so empty slots and the
   * code's placeholder icon hold nothing up. A picture that failed stays counted until a retry
   * draws it or it is removed.
   */
  onAwait: AwaitPicture;
  /** Opens the album to replace the photo in this slot. */
  pickMedia(slot: string): void;
}

/** The poster of a house, which is saved and shared as a picture. */
export function PosterBody({ ref, house, template, photos, code, retryCode, onAwait, pickMedia }: PosterBodyProps) {
  // In the wide window of a tablet the letters, which don't grow, would be lost on it.
  const width = Math.min(useWindowDimensions().width, 440) - 80;
  // A window 390 wide gives a poster of 390 - 80 = 310 by 1.8 × 310 = 558, and from 440 upwards it
  // stays 360 by 648. `Grid` needs its capital letter, because JSX takes a lowercase tag for a
  // built-in element.
  const { Grid, startColor } = template;
  return (
    <DesignedTexts>
      <View ref={ref} collapsable={false} style={styles.ground}>
        <View style={[styles.poster, { width, height: 1.8 * width }]}>
          <LinearGradient colors={[startColor, colors.cf]} style={StyleSheet.absoluteFill} />
          <View style={styles.top}>
            <FitTxt size={16} bold>
              {house.name || '—'}
            </FitTxt>
            <View style={styles.tags}>
              {house.offer && <GradientTag small text={house.offer} colors={['#838EB0', '#243282']} marginRight={6} />}
              {house.isBargain && <GradientTag small text="捡漏房" colors={['#B4AF92', '#61533D']} marginRight={6} />}
              <View style={styles.rest}>
                <TagList small tint wrap tags={house.tags.length ? house.tags : ['暂无标签']} />
              </View>
            </View>
          </View>
          <View style={styles.figures}>
            {house.figures.map(({ label, value, unit }) => (
              <View key={label} style={styles.figure}>
                <FitTxt bold color="primary">
                  {Number(value) === 0 || !value ? '—' : value}
                  {unit && (
                    <Txt size={10} color="c9">
                      {unit}
                    </Txt>
                  )}
                </FitTxt>
                <Txt size={10} color="c9">
                  {label}
                </Txt>
              </View>
            ))}
          </View>
          <View style={styles.photos}>
            <Grid
              width={width}
              renderPhoto={(slot, corner) => (
                <Photo photo={photos[slot]} corner={corner} onAwait={onAwait} onPress={() => pickMedia(slot)} />
              )}
            />
          </View>
          <View style={styles.foot}>
            <View style={styles.code}>
              {!code && <QrCode size={40} strokeWidth={1} color={colors.cc} />}
              {code && <PosterPicture src={code} onAwait={onAwait} />}
              {retryCode && <Retry onPress={retryCode} />}
            </View>
            <Txt size={10} color="c9">
              长按识别查看更多房源信息
            </Txt>
          </View>
        </View>
      </View>
    </DesignedTexts>
  );
}

/**
 * What the grid's `renderPhoto` passes on for a single slot.
 */
interface PhotoProps {
  photo?: PosterPhoto;
  /**
   * Also the key of a style below, so a new corner needs a style of the same name.
   */
  corner: Corner;
  onAwait: AwaitPicture;
  /**
   * Takes no slot, because the caller has already bound it.
   */
  onPress(): void;
}

/**
 * One touch area serves both the empty and the filled slot, so a photo is replaced the same way as
 * it is first chosen. The label comes after the picture in order to lie on top of it.
 */
const Photo = ({ photo, corner, onAwait, onPress }: PhotoProps) => (
  <Touch accessibilityLabel={photo ? `更换${photo.name}` : '选择图片'} style={styles.photo} onPress={onPress}>
    {!photo && <ImageIcon size={26} color={colors.cc} />}
    {photo && <PosterPicture src={toUri(photo.src, '/no-tesmora-com').uri} onAwait={onAwait} />}
    {photo && (
      <View style={[styles.name, styles[corner]]}>
        <Txt size={8} color="cf" numberOfLines={1}>
          {photo.name}
        </Txt>
      </View>
    )}
  </Touch>
);

/**
 * The poster's height is fixed, so `photos` takes what `top`, `figures` and `foot` leave over;
 * more lines of tags therefore mean less room for the grid.
 */
const styles = StyleSheet.create({
  /** The background behind the poster's round corners, which would be transparent in the picture. */
  ground: { padding: spacings.card, backgroundColor: colors.bg },
  poster: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.cf,
    borderRadius: 10,
    backgroundColor: colors.cf,
    boxShadow: `0 2px 10px ${colors.bg2}`,
    overflow: 'hidden',
  },
  top: { gap: 8, paddingTop: spacings.page, paddingHorizontal: spacings.page },
  tags: { flexDirection: 'row', alignItems: 'flex-start' },
  rest: { flex: 1 },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: 6, padding: spacings.page, paddingBottom: 8 },
  figure: { flexShrink: 1, gap: 2 },
  photos: { flex: 1, justifyContent: 'center' },
  photo: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.cf9,
    overflow: 'hidden',
  },
  name: {
    position: 'absolute',
    minWidth: 36,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    backgroundColor: '#005A9E',
  },
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0 },
  bottomLeft: { bottom: 0, left: 0 },
  bottomRight: { bottom: 0, right: 0 },
  foot: { alignItems: 'center', gap: 6, paddingTop: 6, paddingBottom: 12 },
  code: {
    width: 70,
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.cf,
    overflow: 'hidden',
  },
});
