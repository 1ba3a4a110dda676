import type { TextBlock, TextRun } from '../text/TextBlock';
import { cssFont } from '../text/textWidths';

type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D;

/** Draws a text with its top left corner at 0, 0. The context is already scaled by `resolution`, pixels for one unit. */
export function drawText(context: Context, block: TextBlock, resolution: number): void {
  const { runs, gradient } = block;
  context.textBaseline = 'alphabetic';
  context.lineJoin = 'round';
  // All outlines first, so that none covers the letters beside it.
  for (const run of runs) {
    const { stroke, strokeColor } = run.style;
    if (!stroke) continue;
    context.strokeStyle = strokeColor;
    // Half of the line lies under the letters.
    context.lineWidth = stroke * 2;
    write(context, run, resolution, (text, x, y) => context.strokeText(text, x, y));
  }
  const blend = gradient && fillOf(context, gradient);
  for (const run of runs) {
    context.fillStyle = blend ?? run.style.color;
    write(context, run, resolution, (text, x, y) => context.fillText(text, x, y));
    if (run.style.underline) underline(context, run, resolution);
  }
}

function write(
  context: Context,
  { text, x, y, style }: TextRun,
  resolution: number,
  draw: (text: string, x: number, y: number) => void,
): void {
  const { letterSpacing } = style;
  context.font = cssFont(style);
  // Letters stand sharpest on a whole pixel.
  const baseline = Math.round(y * resolution) / resolution;
  if ('letterSpacing' in context) context.letterSpacing = `${letterSpacing}px`;
  else if (letterSpacing) {
    let at = x;
    for (const letter of text) {
      draw(letter, at, baseline);
      at += (context as Context).measureText(letter).width + letterSpacing;
    }
    return;
  }
  draw(text, x, baseline);
}

function underline(context: Context, { x, y, width, style }: TextRun, resolution: number): void {
  const thickness = Math.max(Math.round((style.fontSize / 16) * resolution), 1) / resolution;
  const top = Math.round((y + style.fontSize * 0.1) * resolution) / resolution;
  context.fillRect(x, top, width, thickness);
}

function fillOf(context: Context, { start, end, colors }: NonNullable<TextBlock['gradient']>): CanvasGradient {
  const fill = context.createLinearGradient(...start, ...end);
  colors.forEach((color, i) => {
    fill.addColorStop(colors.length > 1 ? i / (colors.length - 1) : 0, color);
  });
  return fill;
}
