import type { Method } from '#engine';
import { SkeletonTemplate, timer, Waiters } from '#engine';
import { LoadQueue } from '#src/game/resource/loader/impl/LoadQueue';
import { ResRef } from '#src/game/resource/loader/impl/ResRef';

/** Figures and effects use one skeleton template for each file. It goes 20 s after the last of them. */
export class SkTplRef extends ResRef {
  private _tpl = new SkeletonTemplate();
  private _state: 'missing' | 'loading' | 'parsed' = 'missing';
  /** When it could not be had. */
  private _missedAt = Number.NEGATIVE_INFINITY;
  private _remainRetryNum = 1;
  /** The last to ask hears first. */
  private readonly _waiters = new Waiters<[template: SkeletonTemplate | null]>(this.resName, true);

  /** The callback gets the template, or null when there is none: soon, but never inside this call. */
  static refTpl<C extends object>(
    refer: C,
    url: string,
    callback: Method<C, [template: SkeletonTemplate | null]>,
  ): SkTplRef {
    const known = ResRef.find(url);
    const ref = known instanceof SkTplRef ? known : new SkTplRef(url);
    ref.checkAddRef(refer);
    ref._waiters.add(refer, callback);
    if (ref._state === 'missing' && timer.now - ref._missedAt >= LoadQueue.REST) {
      ref._remainRetryNum = 1;
      ref.reLoad();
    }
    if (ref._state !== 'loading') timer.callLater(ref, ref._answer);
    return ref;
  }

  static releaseTpl(refer: object, url: string): void {
    ResRef.find(url)?.checkDelRef(refer);
  }

  get parsed(): boolean {
    return this._state === 'parsed';
  }

  get tpl(): SkeletonTemplate | null {
    return this.parsed ? this._tpl : null;
  }

  override get keptFor(): number {
    return Math.min(super.keptFor, 20_000);
  }

  reLoad(): void {
    this._state = 'loading';
    this._tpl.destroy();
    this._tpl = new SkeletonTemplate();
    this._tpl.once('parsed', this, this._loaded);
    this._tpl.once('error', this, this._failed);
    this._tpl.load(this.resName);
  }

  /** Who lets go hears no more of it. */
  override checkDelRef(refer: object): void {
    this._waiters.drop(refer);
    super.checkDelRef(refer);
  }

  override disposeRes(): void {
    this._tpl.destroy();
    super.disposeRes();
  }

  protected override becomeFree(): void {
    if (this._state === 'loading') this.disposeRes();
    else super.becomeFree();
  }

  private _loaded(): void {
    this._state = 'parsed';
    this._answer();
  }

  private _failed(): void {
    if (this._remainRetryNum-- > 0) {
      this.reLoad();
      return;
    }
    this._state = 'missing';
    this._missedAt = timer.now;
    this._answer();
  }

  private _answer(): void {
    this._waiters.tell(this.tpl);
  }
}
