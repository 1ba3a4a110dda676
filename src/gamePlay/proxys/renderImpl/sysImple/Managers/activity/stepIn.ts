import type { Sprite } from '#engine';
import { Ease, Tween } from '#engine';

/** Ms after which the guest comes in, and how long that takes. */
const WAITS = 350;
const STEPS = 600;
/** How much nearer the guest then stands, with the feet where they are at the door. */
const NEARER = 1.12;
const FEET = { x: 400, y: 822 };
/** The sheet makes room for the hem. */
const SINKS = 104;

export interface Doorstep {
  readonly days: Sprite;
  readonly guest: Sprite;
  readonly sheet: Sprite;
  readonly sign: Sprite;
}

/** On the last day the guest steps over the threshold and the sheet sinks; before it both are where the scene has them. */
export function stepIn({ days, guest, sheet, sign }: Doorstep, isIn: boolean, moves: boolean): void {
  const scale = isIn ? NEARER : 1;
  const sinks = isIn ? SINKS : 0;
  const goals = [
    [guest, { scaleX: scale, scaleY: scale, x: FEET.x * (1 - scale), y: FEET.y * (1 - scale) + sinks }],
    [days, { y: Number(days.ui.y) + sinks }],
    [sign, { y: Number(sign.ui.y) + sinks }],
    [sheet, { height: Number(sheet.ui.height) - sinks }],
  ] as const;
  for (const [sprite, goal] of goals) {
    Tween.clearAll(sprite);
    if (moves)
      Tween.to(sprite as Sprite & Record<string, number>, goal, STEPS, { delay: WAITS, ease: Ease.cubicInOut });
    else Object.assign(sprite, goal);
  }
}
