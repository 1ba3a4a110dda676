import { host } from '../host/Host';
import type { Measurer } from '../text/textWidths';

/** Measures with the fonts that the host draws with. */
export function measureOnCanvas(): Measurer {
  const context = host.makeCanvas(1, 1)!.getContext('2d')!;
  let last = '';
  return (text, font) => {
    // Setting a font costs more than measuring with it.
    if (font !== last) context.font = last = font;
    return context.measureText(text).width;
  };
}
