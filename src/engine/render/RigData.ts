import type { Armature } from 'pixi-dragonbones-runtime';
import type { SkeletonTemplate } from '../animation/SkeletonTemplate';
import { skFactory } from './SkFactory';
import { pixiTexture } from './textures';

const known = new WeakMap<SkeletonTemplate, RigData>();
let made = 0;
/** Poses a second that are computed once for all rigs of a template: as many as screens show. */
const POSES = 60;
/** Rigs kept for the next figure: effects come and go all the time. */
const MOST_SPARE = 12;

/** What all rigs of one template share. It goes with the last of them, once the template is destroyed. */
export class RigData {
  private _rigs = 0;
  private readonly _spare: Armature[] = [];
  /** Files can be loaded again while old rigs live, so the key is the template's and not the file's. */
  private readonly _key = `template ${++made}`;

  private constructor(private readonly _template: SkeletonTemplate) {
    const factory = skFactory();
    const data = factory.parseDragonBonesData(_template.file!, this._key);
    // Skins that are put on later find their pictures by it.
    if (data) data.name = this._key;
    factory.updateTextureAtlases(_template.textures.map(pixiTexture), this._key);
    _template.free = () => this._free();
  }

  static of(template: SkeletonTemplate): RigData {
    let data = known.get(template);
    if (!data) {
      data = new RigData(template);
      known.set(template, data);
    }
    return data;
  }

  /** The first figure of the file; null when it has none that can be drawn. */
  createRig(): Armature | null {
    const rig = this._spare.pop() ?? this._build();
    if (!rig) return null;
    this._rigs++;
    for (const texture of this._template.textures) texture.retain();
    return rig;
  }

  /** One that has put on other skins doesn't come back. */
  dropRig(rig: Armature, isDressed: boolean): void {
    if (isDressed || this._spare.length >= MOST_SPARE) rig.dispose();
    else this._spare.push(rig);
    this._rigs--;
    for (const texture of this._template.textures) texture.release();
    this._free();
  }

  private _build(): Armature | null {
    const figure = skFactory().getDragonBonesData(this._key)?.armatureNames[0];
    const rig = figure === undefined ? null : skFactory().buildArmature(figure, this._key);
    if (rig) rig.cacheFrameRate = POSES;
    return rig;
  }

  private _free(): void {
    if (this._rigs || !this._template.destroyed) return;
    for (const rig of this._spare.splice(0)) rig.dispose();
    known.delete(this._template);
    const factory = skFactory();
    factory.removeDragonBonesData(this._key);
    factory.removeTextureAtlasData(this._key);
  }
}
