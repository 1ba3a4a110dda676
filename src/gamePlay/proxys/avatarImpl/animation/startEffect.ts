/*
 * Makes an effect from an id, starts its motion and hangs it into a container. An id that stands
 * for no effect gives null, which start hands through, so make and start can be chained without a
 * check in between.
 */
import type { Sprite } from '#engine';
import type { SkEffect } from './SkEffect';

/** Digits; "0" or nothing is no effect. */
export type EffectID = string | number | null | undefined;
export type Done = () => void;

export function isNone(effID: EffectID): boolean {
  return !effID || effID === '0';
}

export function make<T extends SkEffect>(type: new () => T, effID: EffectID, miniGameSign = ''): T | null {
  if (isNone(effID)) return null;
  const effect = new type();
  effect.miniGameSign = miniGameSign;
  effect.resID = `${effID}`;
  return effect;
}

export function begin(effect: SkEffect, motion: string, loop: boolean, cycleT = 0): void {
  effect.changeMotion(motion, loop, true);
  // Set after the motion has changed; 0 keeps what the effect has.
  if (cycleT) effect.circleT = cycleT;
}

export function start<T extends SkEffect>(
  effect: T | null,
  ctn: Sprite | null,
  motion: string,
  loop: boolean,
  cycleT: number,
  center: boolean,
  onCompleted?: Done,
): T | null {
  if (!effect) return null;
  begin(effect, motion, loop, cycleT);
  put(effect, ctn, center);
  // The wrapper keeps the event's arguments away from the callback.
  if (onCompleted) effect.once('stopped', effect, () => onCompleted());
  return effect;
}

/** Half pixels are cut off. */
export function put(effect: Sprite, ctn: Sprite | null | undefined, center: boolean): void {
  if (!ctn) return;
  if (center) {
    // A container 101 wide gives 50.
    effect.x = Math.floor(ctn.width / 2);
    effect.y = Math.floor(ctn.height / 2);
  }
  ctn.addChild(effect);
}
