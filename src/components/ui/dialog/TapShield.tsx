/** Phones need none: `hearsTouches` stops the touch, while a view above the screen would take its scrolling too. */
export const TapShield = () => null;
