import { loader, timer } from '#engine';
import { single } from '#src/kelto/framework/single';
import { releaseDelay } from './releaseDelay';

/** All resources that somebody uses, or did a while ago, by name. */
class References extends Map<string, ResRef> {}

/** Those that nobody uses, in the order in which they became free. */
class Unused extends Set<ResRef> {
  /** Disposes of those that have waited long enough. */
  check(clearNow = false): void {
    for (const ref of [...this]) {
      if (!clearNow && timer.now - ref.freeSince < ref.keptFor) continue;
      this.delete(ref);
      ref.disposeRes();
    }
    if (!this.size) timer.clear(this, this.check);
  }

  override add(ref: ResRef): this {
    if (!this.size) timer.loop(900, this, this.check);
    return super.add(ref);
  }
}

/** The users of one resource. Some time after the last has let go, it is disposed of. */
export class ResRef {
  private readonly _refers = new Set<object>();
  private _clearT = 0;

  constructor(readonly resName: string) {}

  /** Null when nobody has used it for a while. */
  static find(resName: string): ResRef | null {
    return single(References).get(resName) ?? null;
  }

  /** This user needs nothing any more. */
  static letGo(refer: object): void {
    for (const ref of single(References).values()) ref.checkDelRef(refer);
  }

  get refNum(): number {
    return this._refers.size;
  }

  get freeSince(): number {
    return this._clearT;
  }

  /** Ms from the last user on. */
  get keptFor(): number {
    return releaseDelay();
  }

  checkAddRef(refer: object): void {
    if (!this._refers.size) single(References).set(this.resName, this);
    this._refers.add(refer);
    single(Unused).delete(this);
  }

  checkDelRef(refer: object): void {
    if (this._refers.delete(refer) && !this._refers.size) this.becomeFree();
  }

  disposeRes(): void {
    single(References).delete(this.resName);
    loader.release(this.resName);
  }

  /** At once, if nobody uses it. */
  disposeUnused(): void {
    if (single(Unused).delete(this)) this.disposeRes();
  }

  /** Disposes at once of all that nobody uses. */
  static clearCheckingRes(): void {
    single(Unused).check(true);
  }

  /** Runs by itself while something waits. */
  static updateRef(): void {
    single(Unused).check();
  }

  /** The last user has let go. */
  protected becomeFree(): void {
    this._clearT = timer.now;
    single(Unused).add(this);
  }
}
