import type { SoundChannel } from '#engine';
import { Ease, Tween, timer } from '#engine';
import type { SkEffect } from '#game';
import { EventSoundRes, ResGetTools, SysRef, ViewSwitcher } from '#game';
import type { zhaohuan2UI } from '#views';
import { ring } from './swingBell';

const TOLL = 1016;
/** Ms after which nobody waits for the effect: its file may be late. */
const PATIENCE = 1500;
const DAWN = 180;
const COMES = 520;
const FLASH = 960;

/** The bell rings, the sky takes the colour of the best that comes, and somebody rises from the water. */
export class BellRinging {
  private _next: (() => void) | null = null;
  private _effect: SkEffect | null = null;
  /** Leads up to whoever comes. */
  private _omen: SoundChannel | null = null;

  constructor(private readonly _ui: zhaohuan2UI) {}

  get isPlaying(): boolean {
    return this._next !== null;
  }

  /** `quality` is that of the best hero, 0 if none comes alone. */
  play(quality: number, isWorthy: boolean, next: () => void): void {
    const { boxBell, boxEff, boxOmen, boxRing, imgCome, imgFlash, imgOmenRays } = this._ui;
    this.stop();
    this._next = next;
    boxRing.visible = true;
    boxOmen.getComponent(ViewSwitcher)?.changeView(`${quality}`);
    ring(boxBell);
    Object.assign(boxOmen, { alpha: 0, scaleX: 0.5, scaleY: 0.5 });
    Tween.to(boxOmen, { alpha: 1, scaleX: 1, scaleY: 1 }, 620, { delay: DAWN, ease: Ease.cubicOut });
    Object.assign(imgOmenRays, { alpha: 0, rotation: 0, visible: quality > 0 });
    Tween.to(imgOmenRays, { alpha: 0.9, rotation: 24 }, 900, { delay: DAWN });
    Object.assign(imgCome, { alpha: 0, scaleX: 0.7, scaleY: 0.1 });
    Tween.to(imgCome, { alpha: 0.9, scaleX: 1.15, scaleY: 1.15 }, 400, { delay: COMES, ease: Ease.cubicOut });
    Object.assign(imgFlash, { alpha: 0, scaleX: 0.3, scaleY: 0.3 });
    Tween.to(imgFlash, { alpha: 1, scaleX: 1.4, scaleY: 1.4 }, 240, { delay: FLASH, ease: Ease.sineInOut });
    SysRef.soundCtrl.playEffectSound(EventSoundRes.SUMMON_BELL, true);
    this._omen = SysRef.soundCtrl.playEffectSound(isWorthy ? EventSoundRes.SUMMON_2 : EventSoundRes.SUMMON_1, true);
    this._effect = ResGetTools.playSkEffect(boxEff, TOLL, 'texiao', false, 0, true, () => this._tolled());
    timer.once(PATIENCE, this, this._tolled);
  }

  private _tolled(): void {
    this._omen = null;
    this.finish();
  }

  /** What comes after it comes now, and only once. */
  finish(): void {
    const next = this._next;
    this.stop();
    next?.();
  }

  stop(): void {
    const { boxBell, boxOmen, boxRing, imgCome, imgFlash, imgOmenRays } = this._ui;
    this._next = null;
    timer.clear(this, this._tolled);
    this._omen?.stop();
    this._omen = null;
    this._effect?.destroy();
    this._effect = null;
    for (const part of [boxBell, boxOmen, imgCome, imgFlash, imgOmenRays]) Tween.clearAll(part);
    boxRing.visible = false;
  }
}
