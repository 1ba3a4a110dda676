import { MeshSimple, Texture } from 'pixi.js';
import type { Armature, BuildArmaturePackage, Slot, SlotData } from 'pixi-dragonbones-runtime';
import { BaseObject, PixiFactory } from 'pixi-dragonbones-runtime';
import { SkPart } from './SkPart';
import { SkSlot } from './SkSlot';

class SkFactory extends PixiFactory {
  protected override _buildSlot(_dataPackage: BuildArmaturePackage, data: SlotData, armature: Armature): Slot {
    const slot = BaseObject.borrowObject(SkSlot);
    slot.init(data, armature, new SkPart(), new MeshSimple({ texture: Texture.EMPTY }));
    return slot;
  }

  /** Takes back the rigs that were disposed of. */
  recycle(): void {
    this._dragonBones.advanceTime(0);
  }
}

let factory: SkFactory | null = null;

/** Makes the figures' rigs. It runs by nobody's clock: each rig is moved by its player. */
export function skFactory(): SkFactory {
  factory ??= new SkFactory(null, false);
  return factory;
}
