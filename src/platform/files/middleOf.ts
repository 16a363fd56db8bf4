/** The largest part around the centre with the proportions of `crop`, in whole pixels that the picture has. */
export function middleOf(width: number, height: number, crop: { width: number; height: number }) {
  const scale = Math.min(width / crop.width, height / crop.height);
  const part = {
    width: Math.min(width, Math.round(crop.width * scale)),
    height: Math.min(height, Math.round(crop.height * scale)),
  };
  return { ...part, originX: Math.floor((width - part.width) / 2), originY: Math.floor((height - part.height) / 2) };
}
