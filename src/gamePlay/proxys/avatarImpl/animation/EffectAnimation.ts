import { FramePlayer, timer } from '#engine';
import { EffectConfigTpl } from './EffectConfigTpl';
import { AnimationPack } from './resPack/AnimationPack';
import type { MotionPack } from './resPack/MotionPack';

declare module '#engine' {
  interface SpriteEvents {
    /** A frame effect has ended, and goes. */
    effectComplete: [];
  }
}

/** Half of a frame, when the tables say nothing. */
const MIDDLE = 256;

/** An effect of single pictures, one atlas for each motion and direction. */
export class EffectAnimation extends FramePlayer {
  private _mainId = '';
  private _motion = '';
  private _dir = 0;
  private _pack: AnimationPack | null = null;
  /** Has the next pictures, or will have them. */
  private _next: MotionPack | null = null;

  constructor() {
    super();
    this.on('stopped', this, this.loopComplete);
  }

  get dir(): number {
    return this._dir;
  }

  /** Empty ones stay as they are. */
  changeSkin(mainId: string, motion: string): void {
    this._mainId = mainId || this._mainId;
    this._motion = motion || this._motion;
    const row = EffectConfigTpl.find(this._mainId, this._motion);
    this.pivotX = row?.pivotX ?? MIDDLE;
    this.pivotY = row?.pivotY ?? MIDDLE;
    if (row?.cycleTime) this.cycleTime = row.cycleTime;
    this.blendMode = row?.addBlend ? 'add' : 'normal';
    this._load();
  }

  /** 0 to 7. */
  changeDir(dir: number): void {
    if (dir < 0 || dir > 7 || dir === this._dir) return;
    this._dir = dir;
    // Several turns in a frame are one.
    timer.callLater(this, this._load);
  }

  dispose(): void {
    this.stop();
    this.removeSelf();
  }

  protected loopComplete(): void {
    this.emit('effectComplete');
    this.dispose();
  }

  protected override advance(elapsed: number): void {
    this._change();
    super.advance(elapsed);
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) this._load();
    else this._letGo();
  }

  protected override onDestroy(): void {
    this._letGo();
    super.onDestroy();
  }

  private _load(): void {
    if (!this.onStage || !this._mainId || !this._motion) return;
    this._pack = AnimationPack.getPack(this._mainId, this._pack);
    this._next = this._pack.getMotion(this._motion, 'effect', this._dir);
    this._change();
  }

  /** Until the next pictures are there, it shows the old ones. */
  private _change(): void {
    const frames = this._next?.frms[this._dir];
    if (!frames) return;
    this._next = null;
    this.frames = frames;
  }

  private _letGo(): void {
    AnimationPack.delPack(this._pack);
    this._pack = this._next = null;
  }
}
