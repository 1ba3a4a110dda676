import { loader, timer } from '#engine';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { LoadQueue } from '#src/game/resource/loader/impl/LoadQueue';
import { releaseDelay } from '#src/game/resource/loader/impl/releaseDelay';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { single } from '#src/kelto/framework/single';
import { MotionPack } from './MotionPack';

type AtlasType = 'effect' | 'avatar' | 'skill';

/** All packs by id, and since when nobody uses them. */
class Packs extends Map<string, AnimationPack> {
  readonly unused = new Map<AnimationPack, number>();

  clearRes(): void {
    for (const [pack, since] of this.unused) {
      if (timer.now - since < releaseDelay()) continue;
      pack.clear();
      this.unused.delete(pack);
      this.delete(pack.mainId);
    }
    if (!this.unused.size) timer.clear(this, this.clearRes);
  }
}

/** The pictures of one effect, for all that show it. They go some time after the last of them. */
export class AnimationPack {
  /** Users. */
  count = 0;
  private readonly _motions = new Map<string, MotionPack>();

  private constructor(readonly mainId: string) {}

  /** In place of the old one, which may be the same. */
  static getPack(mainId: string, oldPack: AnimationPack | null = null): AnimationPack {
    const packs = single(Packs);
    AnimationPack.delPack(oldPack);
    const pack = packs.get(mainId) ?? new AnimationPack(mainId);
    packs.set(mainId, pack);
    packs.unused.delete(pack);
    pack.count++;
    return pack;
  }

  static delPack(pack: AnimationPack | null): void {
    if (!pack || --pack.count > 0) return;
    const packs = single(Packs);
    if (!packs.unused.size) timer.loop(1000, packs, packs.clearRes);
    packs.unused.set(pack, timer.now);
  }

  /** Pictures that are still to come appear in the answer. */
  getMotion(motion: string, resType: AtlasType, dir: number): MotionPack {
    const pack = this._motions.get(motion) ?? new MotionPack();
    this._motions.set(motion, pack);
    if (pack.urls[dir] || !this.mainId || this.mainId === '0') return pack;
    const clip = `${motion}/A${dir}.json`;
    const url = ResUrls.getMe().getFullResUrl(resType, this.mainId, clip) ?? '';
    pack.urls[dir] = url;
    const build = (paths: readonly string[]): void => {
      pack.frms[dir] = paths.flatMap((path) => loader.get(path, 'image') ?? []);
    };
    const askAgain = (): void => {
      pack.urls[dir] = '';
      LoaderTask.getTask(resType).clearRefOnceByUrl(this, url);
      if (this.count > 0) this.getMotion(motion, resType, dir);
    };
    // The line was down: it shows when it is back.
    const error = (): void => timer.once(LoadQueue.REST, { askAgain }, askAgain);
    // The pack counts as the one user of its atlases; each load is a call of its own.
    LoaderTask.addRefOnceByUrl(this, url);
    LoaderTask.getTask(resType).run(this.mainId, build, {}, { clip, addRef: false, error });
    return pack;
  }

  clear(): void {
    for (const { urls } of this._motions.values())
      for (const url of urls) if (url) LoaderTask.getTask('effect').clearRefOnceByUrl(this, url, true);
    this._motions.clear();
  }
}
