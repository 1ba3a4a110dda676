import { FramePlayer, loader, timer } from '#engine';
import { LoaderTask } from '../../../../game/resource/loader/impl/LoaderTask';
import { EffectConfigTpl } from './EffectConfigTpl';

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
  private readonly _task = LoaderTask.getTask('effect');
  private _mainId = '';
  private _motion = '';
  private _dir = 0;
  /** The atlas that it uses now. */
  private _resClip = '';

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
    const clip = `${this._motion}/A${this._dir}.json`;
    if (!this.onStage || !this._mainId || !this._motion || this._resClip === clip) return;
    this._letGo();
    this._resClip = clip;
    this._task.run(this._mainId, this._framesLoaded, this, { clip });
  }

  private _framesLoaded(paths: readonly string[], { resClip }: { readonly resClip?: string }): void {
    if (resClip === this._resClip) this.frames = paths.flatMap((path) => loader.get(path, 'image') ?? []);
  }

  private _letGo(): void {
    if (this._resClip) this._task.clearRefOnce(this, this._mainId, this._resClip);
    this._resClip = '';
  }
}
