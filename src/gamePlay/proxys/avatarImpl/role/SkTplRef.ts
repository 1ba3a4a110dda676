import type { Method } from '#engine';
import { SkeletonTemplate, timer } from '#engine';
import { LoadQueue } from '#src/game/resource/loader/impl/LoadQueue';
import { ResRef } from '#src/game/resource/loader/impl/ResRef';
import { single } from '#src/kelto/framework/single';

type Callback<C> = Method<C, [template: SkeletonTemplate | null]>;

/** The one reference of each URL. */
class References extends Map<string, SkTplRef> {}

/** Figures and effects use one skeleton template for each file. It goes 20 s after the last of them. */
export class SkTplRef extends ResRef {
  private _tpl = new SkeletonTemplate();
  private _parsed = false;
  private _loadError = false;
  private _failedAt = 0;
  /** The last user left while it was loading. */
  private _needReload = false;
  private _remainRetryNum = 1;
  private _cbArr: { readonly refer: object; readonly callback: Callback<object> }[] = [];

  /** The callback gets the template, or null when there is none: soon, but never inside this call. */
  static refTpl<C extends object>(refer: C, url: string, callback: Callback<C>): SkTplRef {
    const all = single(References);
    let ref = all.get(url);
    if (!ref) {
      ref = new SkTplRef(url);
      all.set(url, ref);
      ref.reLoad();
    }
    ref.checkAddRef(refer);
    ref._cbArr.push({ refer, callback: callback as Callback<object> });
    if (ref._needReload) ref.reLoad();
    if (ref._loadError && timer.now - ref._failedAt >= LoadQueue.REST) ref._tryAnew();
    if (ref._parsed || ref._loadError) timer.callLater(ref, ref._answer);
    return ref;
  }

  static releaseTpl(refer: object, url: string): void {
    const ref = single(References).get(url);
    if (!ref) return;
    ref._cbArr = ref._cbArr.filter((waiting) => waiting.refer !== refer);
    ref.checkDelRef(refer);
  }

  get parsed(): boolean {
    return this._parsed;
  }

  get tpl(): SkeletonTemplate | null {
    return this._parsed ? this._tpl : null;
  }

  override get keptFor(): number {
    return Math.min(super.keptFor, 20_000);
  }

  reLoad(): void {
    this._needReload = false;
    this._tpl.destroy();
    this._tpl = new SkeletonTemplate();
    this._tpl.once('parsed', this, this._loaded);
    this._tpl.once('error', this, this._failed);
    this._tpl.load(this.resName);
  }

  override disposeRes(): void {
    this._tpl.destroy();
    single(References).delete(this.resName);
    super.disposeRes();
  }

  protected override becomeFree(): void {
    if (!this._parsed && !this._loadError) {
      this._tpl.destroy();
      this._needReload = true;
    }
    super.becomeFree();
  }

  private _loaded(): void {
    this._parsed = true;
    this._answer();
  }

  private _failed(): void {
    if (this._remainRetryNum-- > 0) this.reLoad();
    else {
      this._loadError = true;
      this._failedAt = timer.now;
      this._answer();
    }
  }

  private _tryAnew(): void {
    this._loadError = false;
    this._remainRetryNum = 1;
    this.reLoad();
  }

  /** The last to ask hears first. */
  private _answer(): void {
    for (let next = this._cbArr.pop(); next; next = this._cbArr.pop()) next.callback.call(next.refer, this.tpl);
  }
}
