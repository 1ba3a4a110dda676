import { loader, timer } from '#engine';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import { LoadQueue } from '#src/game/resource/loader/impl/LoadQueue';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { single } from '#src/kelto/framework/single';
import { MotionPack } from './MotionPack';

type AtlasType = 'effect' | 'avatar' | 'skill';

/** All packs that somebody shows, by id. */
class Packs extends Map<string, AnimationPack> {}

/** The pictures of one effect, for all that show it. It uses their atlases until the last of them goes. */
export class AnimationPack {
  /** Users. */
  count = 0;
  private readonly _motions = new Map<string, MotionPack>();

  private constructor(readonly mainId: string) {}

  /** In place of the old one, which may be the same. */
  static getPack(mainId: string, oldPack: AnimationPack | null = null): AnimationPack {
    const packs = single(Packs);
    const pack = packs.get(mainId) ?? new AnimationPack(mainId);
    packs.set(mainId, pack);
    pack.count++;
    AnimationPack.delPack(oldPack);
    return pack;
  }

  static delPack(pack: AnimationPack | null): void {
    if (!pack || --pack.count > 0) return;
    single(Packs).delete(pack.mainId);
    pack.clear();
  }

  /** Pictures that are still to come appear in the answer. */
  getMotion(motion: string, resType: AtlasType, dir: number): MotionPack {
    const pack = this._motions.get(motion) ?? new MotionPack();
    this._motions.set(motion, pack);
    if (!pack.urls[dir] && this.mainId && this.mainId !== '0') this._load(pack, dir, resType, `${motion}/A${dir}.json`);
    return pack;
  }

  clear(): void {
    timer.clearAll(this);
    LoaderTask.letGo(this);
  }

  private _load(pack: MotionPack, dir: number, resType: AtlasType, clip: string): void {
    const url = ResUrls.getMe().getFullResUrl(resType, this.mainId, clip) ?? '';
    pack.urls[dir] = url;
    const take = (paths: readonly string[]): void => {
      pack.frms[dir] = paths.flatMap((path) => loader.get(path, 'image') ?? []);
    };
    const known = loader.get(url, 'atlas');
    if (known) {
      LoaderTask.addRefOnceByUrl(this, url);
      take(known);
      return;
    }
    // The line was down: it shows when it is back.
    const error = (): void => timer.once(LoadQueue.REST, this, () => this._load(pack, dir, resType, clip));
    // Each load is a call of its own.
    LoaderTask.getTask(resType).run(this.mainId, take, {}, { clip, error, refer: this });
  }
}
