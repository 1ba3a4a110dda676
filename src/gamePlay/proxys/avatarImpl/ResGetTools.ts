import type { Sprite, Texture } from '#engine';
import { loader, Tween } from '#engine';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { ComBatSkEffect } from './animation/ComBatSkEffect';
import { ComBatSkRtEffect } from './animation/ComBatSkRtEffect';
import type { EffectAnimation } from './animation/EffectAnimation';
import { SkEffect } from './animation/SkEffect';
import { SkRtEff } from './animation/SkRtEff';
import type { Done, EffectID } from './animation/startEffect';
import { begin, isNone, make, put, start } from './animation/startEffect';
import { EffectManager } from './effect/EffectManager';

declare module '#engine' {
  interface SpriteEvents {
    /** A figure has played a motion to its end. */
    motionComplete: [];
  }
}

/** One of the two effects of `playOpenLoopSkEffect2`. */
interface EffectPart {
  readonly effID: EffectID;
  readonly motion: string;
  readonly cycleT?: number;
  readonly ctn?: Sprite;
  readonly center?: boolean;
  /** Added to its place when that is the centre. */
  readonly pox?: number;
  readonly poy?: number;
}

/** A figure as `playSequenceMotion` needs it. */
interface DollModel {
  readonly doll: Sprite & { changeMotion(motion: string, loop: boolean): void };
}

/** Each target's effect of `showTipOperEff`. */
const tipEffects = new WeakMap<Sprite, EffectAnimation>();

/** Puts effects into screens. What is looped stays until its owner takes it away. All give null without an id. */
export class ResGetTools {
  static playSkEffect(
    ctn: Sprite | null,
    effID: EffectID,
    motion = 'texiao',
    loop = false,
    cycleT = 0,
    center = true,
    onCompleted?: Done,
    miniGameSign = '',
  ): SkEffect | null {
    return start(make(SkEffect, effID, miniGameSign), ctn, motion, loop, cycleT, center, onCompleted);
  }

  /** With frames of its own. */
  static playSkRtEff(ctn: Sprite, effID: EffectID, motion = 'texiao', loop = false, cycleT = 0, center = true) {
    return start(make(SkRtEff, effID), ctn, motion, loop, cycleT, center);
  }

  /** At the pace of the battle. */
  static playComBatSkEffect(ctn: Sprite, effID: EffectID, motion = 'texiao', loop = false, cycleT = 0, center = true) {
    return start(make(ComBatSkEffect, effID), ctn, motion, loop, cycleT, center);
  }

  static playComBatSkRtEffect(
    ctn: Sprite,
    effID: EffectID,
    motion = 'texiao',
    loop = false,
    cycleT = 0,
    center = true,
  ) {
    return start(make(ComBatSkRtEffect, effID), ctn, motion, loop, cycleT, center);
  }

  /** In its place, but not playing. */
  static createSkEffect(ctn: Sprite | null, effID: EffectID, cycleT = 0, center = true): SkEffect | null {
    const effect = make(SkEffect, effID);
    if (!effect) return null;
    if (cycleT) effect.circleT = cycleT;
    put(effect, ctn, center);
    return effect;
  }

  /** An effect of single pictures. */
  static playEffect(
    ctn: Sprite,
    effID: EffectID,
    motion = 'start',
    loop = false,
    cycleT = 0,
    center = true,
  ): EffectAnimation | null {
    if (isNone(effID)) return null;
    const effect = EffectManager.getEffect(`${effID}`, motion, loop, cycleT);
    put(effect, ctn, center);
    return effect;
  }

  /** Opens once, then loops. */
  static playOpenLoopSkEffect(
    effID: EffectID,
    ctn: Sprite | null,
    motionOpen = 'open',
    motionLoop = 'loop',
    onOpenCompleted?: Done,
    center = true,
    cycleT = 0,
    miniGameSign = '',
  ): SkEffect | null {
    const effect = make(SkEffect, effID, miniGameSign);
    if (!effect) return null;
    effect.onceEff = false;
    return start(effect, ctn, motionOpen, false, cycleT, center, () => {
      onOpenCompleted?.();
      effect.circleT = 0;
      effect.changeMotion(motionLoop, true, true);
    });
  }

  /** One effect plays once, another loops after it. With `watiTime` that one fades in, so many ms before the first ends. */
  static playOpenLoopSkEffect2(
    once: EffectPart & { readonly onCompleted?: Done; readonly watiTime?: number },
    loop: EffectPart,
  ): { onceSk: SkEffect | null; loopSk: SkEffect | null } {
    const onceSk = make(SkEffect, once.effID);
    const loopSk = make(SkEffect, loop.effID);
    if (!onceSk || !loopSk) return { onceSk: null, loopSk: null };
    loopSk.onceEff = false;
    putPart(onceSk, once);
    putPart(loopSk, loop);
    const end = (): void => {
      once.onCompleted?.();
      onceSk.removeSelf();
    };
    begin(onceSk, once.motion, false, once.cycleT);
    const { watiTime } = once;
    if (watiTime) {
      loopSk.alpha = 0;
      begin(loopSk, loop.motion, true, loop.cycleT);
      const fade = (): void => {
        Tween.to(loopSk, { alpha: 1 }, Math.abs(onceSk.playDuration - watiTime), { complete: end });
      };
      if (onceSk.template) fade();
      else onceSk.once('loaded', onceSk, fade);
    } else
      onceSk.once('stopped', onceSk, () => {
        end();
        begin(loopSk, loop.motion, true, loop.cycleT);
      });
    return { onceSk, loopSk };
  }

  /** Plays the rest of the motion from `playStart` on, then loops it whole: that effect is the answer. */
  static playSkEffectFromMiddle(
    ctn: Sprite | null,
    effID: EffectID,
    playStart: number,
    motion = 'texiao',
    cycleT = 0,
    center = true,
    onCompleted?: Done,
  ): SkEffect | null {
    const first = make(SkEffect, effID);
    const second = make(SkEffect, effID);
    if (!first || !second) return null;
    first.playStart = playStart;
    second.visible = false;
    start(first, ctn, motion, false, cycleT, center, () => {
      onCompleted?.();
      first.removeSelf();
      second.visible = true;
      second.changeMotion(motion, true, true);
    });
    put(second, ctn, center);
    return second;
  }

  /** Effects one after another: id, motion, id, motion … */
  static playQueueSkEffect(
    effIDAndMotion: readonly string[],
    ctn: Sprite | null,
    center = true,
    onCompleted?: Done,
    onOneCompleted?: (index: number) => void,
  ): void {
    const next = (index: number): void => {
      const [id, motion] = effIDAndMotion.slice(2 * index);
      if (id === undefined) {
        onCompleted?.();
        return;
      }
      const done = (): void => {
        onOneCompleted?.(index);
        next(index + 1);
      };
      // One without an id counts as played.
      if (!ResGetTools.playSkEffect(ctn, id, motion, false, 0, center, done)) done();
    };
    if (effIDAndMotion?.length) next(0);
  }

  /** The last motion loops. */
  static playSequenceMotion({ doll }: DollModel, motions: readonly string[], onCompleted?: Done): void {
    let index = 0;
    const last = motions.length - 1;
    const caller = { next };
    function next(): void {
      if (index < last) {
        index++;
        doll.changeMotion(motions[index], index === last);
        return;
      }
      doll.off('motionComplete', caller);
      onCompleted?.();
    }
    doll.on('motionComplete', caller, next);
    doll.changeMotion(motions[0], false);
  }

  /** Shows or hides the one effect that is kept for the target. */
  static showTipOperEff(target: Sprite, showEff: boolean, effectId = '40002'): EffectAnimation | null {
    let effect = tipEffects.get(target) ?? null;
    if (!showEff) effect?.removeSelf();
    else if (effect) target.addChild(effect);
    else {
      effect = ResGetTools.playEffect(target, effectId, 'start', true);
      if (effect) tipEffects.set(target, effect);
    }
    return effect;
  }

  /** Behind a display of combat power. */
  static addCPBgEff(ctn: Sprite): void {
    ResGetTools.showTipOperEff(ctn, true, '40038');
  }

  /** A picture that is there from the start. */
  static getBaseUI(picName: string): Texture | null {
    return loader.get(ResUrls.getMe().getFullResUrl('uiOvBase', picName) ?? '', 'image');
  }
}

function putPart(effect: SkEffect, { ctn, center = false, pox = 0, poy = 0 }: EffectPart): void {
  put(effect, ctn, center);
  if (!ctn || !center) return;
  effect.x += pox;
  effect.y += poy;
}
