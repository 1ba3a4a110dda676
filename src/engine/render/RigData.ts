import type { Armature } from 'pixi-dragonbones-runtime';
import type { SkeletonPlayer } from '../animation/SkeletonPlayer';
import type { SkeletonTemplate } from '../animation/SkeletonTemplate';
import { FigureLook } from './FigureLook';
import { skFactory } from './SkFactory';
import { pixiTexture } from './textures';

type Skins = Pick<SkeletonPlayer, 'skin' | 'slotSkins'>;

const known = new WeakMap<SkeletonTemplate, RigData>();
let made = 0;

/** What all figures of one template share. It goes with the last of them, once the template is destroyed. */
export class RigData {
  private _figures = 0;
  private readonly _looks = new Map<string, FigureLook>();
  /** Files can be loaded again while old figures live, so the key is the template's and not the file's. */
  private readonly _key = `template ${++made}`;
  /** The first figure of the file, if it has one that can be drawn. */
  private readonly _name: string | undefined;

  private constructor(private readonly _template: SkeletonTemplate) {
    const factory = skFactory();
    const data = factory.parseDragonBonesData(_template.file!, this._key);
    // Skins find their pictures by it.
    if (data) data.name = this._key;
    factory.updateTextureAtlases(_template.textures.map(pixiTexture), this._key);
    this._name = data?.armatureNames[0];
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

  /** Somebody shows it from now on, until `drop`. */
  keep(): void {
    this._figures++;
    for (const texture of this._template.textures) texture.retain();
  }

  drop(): void {
    this._figures--;
    for (const texture of this._template.textures) texture.release();
    this._free();
  }

  /** Null when there is nothing to draw. */
  lookOf({ skin, slotSkins }: Skins): FigureLook | null {
    const { _name: name } = this;
    if (name === undefined) return null;
    const key = [skin, ...slotSkins].join();
    let look = this._looks.get(key);
    if (!look) {
      look = new FigureLook(() => dress(skFactory().buildArmature(name, this._key)!, { skin, slotSkins }));
      this._looks.set(key, look);
    }
    return look;
  }

  private _free(): void {
    if (this._figures || !this._template.destroyed) return;
    for (const look of this._looks.values()) look.dispose();
    this._looks.clear();
    known.delete(this._template);
    const factory = skFactory();
    factory.recycle();
    factory.removeDragonBonesData(this._key);
    factory.removeTextureAtlasData(this._key);
  }
}

function dress(rig: Armature, { skin, slotSkins }: Skins): Armature {
  const { armatureData } = rig;
  const whole = skin && armatureData.getSkin(skin);
  if (whole) skFactory().replaceSkin(rig, whole);
  for (const [slot, name] of slotSkins) {
    const other = armatureData.getSkin(name);
    const rest = armatureData.sortedSlots.map((each) => each.name).filter((each) => each !== slot);
    if (other) skFactory().replaceSkin(rig, other, false, rest);
  }
  return rig;
}
