import type { SkeletonTemplate } from '#engine';
import { ColorFilter, SkeletonPlayer, timer } from '#engine';
import { LoadQueue } from '#src/game/resource/loader/impl/LoadQueue';
import { Logger } from '#src/kelto/tools/log/Logger';
import { SkTplRef } from '../role/SkTplRef';

/** Ms that a motion takes which can't be shown: others may wait for its end. */
const UNSEEN = 300;
/** Ms after which nobody waits for a motion whose file is still on its way. */
const PATIENCE = 3000;

/** A skeleton by its id. What is asked of it before its file is there plays as soon as it can. */
export abstract class SkAnimation extends SkeletonPlayer {
  miniGameSign = '';
  brightness = 0;
  contrast = 0;
  saturation = 0;
  hue = 0;
  private _resID = '';
  private _motion = 'idle';
  private _loop = true;
  /** The motion has been handed to the player. */
  private _played = false;
  private _asked = false;
  private _motionFinished = true;
  private _motionStartT = 0;
  private _circleT = 0;
  private _extPause = false;
  private _tplUrl = '';
  /** Its file can't be had for now. */
  private _isLost = false;
  private _colorFilter: ColorFilter | null = null;

  constructor(private readonly _aniMode: 0 | 2 = 0) {
    super();
    this.on('stopped', this, this.motionComplete);
  }

  /** Where its file lies; null without an id. */
  abstract get url(): string | null;

  get resID(): string {
    return this._resID;
  }
  set resID(value: string) {
    const next = `${value ?? ''}`;
    if (this._resID === next) return;
    this._resID = next;
    this._played = false;
    this.init(null);
    this.checkReleaseRef();
    this.checkLoadRes();
  }

  get motion(): string {
    return this._motion;
  }

  get loop(): boolean {
    return this._loop;
  }

  get motionFinished(): boolean {
    return this._motionFinished;
  }

  /** Ms that one pass of the motion takes; 0 is its own speed. */
  get circleT(): number {
    return this._circleT;
  }
  set circleT(value: number) {
    if (this._circleT === value) return;
    this._circleT = value;
    if (this._played) this._setRate();
  }

  get curFrameT(): number {
    return this.currentTime;
  }

  get maxFrameT(): number {
    return this.run?.motion.duration ?? 0;
  }

  motion2Index(motion: string): number {
    return this.template?.motionIndex(motion) ?? -1;
  }

  /** Ms at its own speed. */
  getAniDurationByMotion(motion: string): number {
    return this.template?.motions[this.motion2Index(motion)]?.duration ?? 0;
  }

  /** `force` begins again a motion that was asked for already. */
  changeMotion(motion: string, loop: boolean, force = false): void {
    if (!force && this._asked && this._motion === motion && this._loop === loop) return;
    this._asked = true;
    this._played = false;
    this._motion = motion;
    this._loop = loop;
    this._motionStartT = this.timer.now;
    if (!loop && !this.template) this.timer.once(PATIENCE, this, this._endUnseen);
    this.checkPlayMotion();
  }

  /** Paused by its owner: nothing else starts it again. */
  setExtPause(value: boolean): void {
    this._extPause = value;
    if (value) this.pause();
    else {
      this.resume();
      this.checkPlayMotion();
    }
  }

  override resume(): void {
    if (!this._extPause) super.resume();
  }

  adjustColor(): void {
    const filter = this._colorFilter ?? new ColorFilter();
    this._colorFilter = filter;
    filter.reset().brightness(this.brightness).contrast(this.contrast).saturation(this.saturation).hue(this.hue);
    if (!this.filters.includes(filter)) this.filters = [...this.filters, filter];
  }

  dispose(): void {
    this.stop();
    this.removeSelf();
  }

  checkLoadRes(): void {
    const { url } = this;
    if (!this.onStage || this._tplUrl === (url ?? '')) return;
    this.checkReleaseRef();
    if (!url) return;
    this._tplUrl = url;
    this._isLost = false;
    SkTplRef.refTpl(this, url, this._tplLoaded);
  }

  /** Off the stage others may have the memory; what it showed comes back with it. */
  checkReleaseRef(): void {
    if (this._tplUrl) SkTplRef.releaseTpl(this, this._tplUrl);
    this._tplUrl = '';
  }

  /** What it plays for the motion that was asked for. */
  protected get shownMotion(): string {
    return this._motion;
  }

  protected motionComplete(): void {
    this._motionFinished = true;
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (this.onStage) this.checkLoadRes();
    else this.checkReleaseRef();
  }

  protected override onDestroy(): void {
    this.checkReleaseRef();
    super.onDestroy();
  }

  protected checkPlayMotion(): void {
    const { template } = this;
    if (this._played || !(template || this._isLost) || !this._tplUrl || this.paused) return;
    this._played = true;
    const motion = this.shownMotion;
    if (!template || template.motionIndex(motion) < 0) {
      if (template && this._asked) Logger.getMe().error(`动作不存在-》${this._resID}---${this._motion}`, this);
      if (this._asked && !this._loop) this.timer.once(UNSEEN, this, this._endUnseen);
      return;
    }
    const rate = this._setRate();
    // A file that comes late finds the motion where it would be by now.
    const late = this._loop || !this._asked ? 0 : (this.timer.now - this._motionStartT) * rate;
    this._motionFinished = false;
    this.timer.clear(this, this._endUnseen);
    this.play(motion, this._loop, true, this.playStart + late);
  }

  private _tplLoaded(template: SkeletonTemplate | null): void {
    this._isLost = !template;
    if (template) this.init(template, this._aniMode);
    else timer.once(LoadQueue.REST, this, this._askAgain);
    this.checkPlayMotion();
    if (template) this.emit('loaded');
  }

  /** The line was down. What loops begins when it is back. */
  private _askAgain(): void {
    if (!this._isLost || !this.onStage) return;
    if (this._loop) this._played = false;
    this.checkReleaseRef();
    this.checkLoadRes();
  }

  private _endUnseen(): void {
    if (this._loop || this.playing) return;
    if (this.onStage) this.emit('stopped');
    else this._played = false;
  }

  private _setRate(): number {
    const duration = this.getAniDurationByMotion(this._motion);
    const rate = this._circleT > 0 && duration > 0 ? duration / this._circleT : 1;
    this.playbackRate(rate);
    return rate;
  }
}
