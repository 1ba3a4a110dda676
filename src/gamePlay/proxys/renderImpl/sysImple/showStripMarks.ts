import type { Button, Panel, Sprite } from '#engine';

/** Arrows beside a strip of tabs that scrolls, and their red marks. */
interface StripMarks {
  readonly imgLeft: Sprite;
  readonly imgRight: Sprite;
  readonly imgTipLeft: Sprite;
  readonly imgTipRight: Sprite;
}

/** Shows arrows where there are more tabs, and marks where one out of sight has something to claim. */
export function showStripMarks(
  { imgLeft, imgRight, imgTipLeft, imgTipRight }: StripMarks,
  { hScrollBar: { max, min, value } }: Panel,
  tabs: readonly Button[],
  { dot, reach }: { readonly dot: string; readonly reach: number },
): void {
  const shown = tabs.filter(({ visible }) => visible);
  const lit = shown.filter((tab) => tab.getChildByName(dot)?.visible);
  imgTipLeft.visible = lit.some(({ width, x }) => value > x + width);
  imgTipRight.visible = lit.some(({ x }) => value + reach < x);
  imgLeft.visible = value !== min;
  imgRight.visible = value !== max;
}
