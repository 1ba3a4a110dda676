import * as pixi from 'pixi.js';
import { PixiFactory } from 'pixi-dragonbones-runtime';
import { SkeletonPlayer } from '../animation/SkeletonPlayer';
import type { Sprite } from '../display/Sprite';
import { stage } from '../display/Stage';
import type { Drawn } from './Drawn';
import { pixiTexture } from './textures';

type Item = pixi.Container;

/** For benchmarks: what the stage shows, in plain objects of the libraries, which come, move and go as there. */
export class BareScene {
  private readonly _root = new pixi.Container();
  private readonly _factory = new PixiFactory(null, false);
  private readonly _keys = new Map<object, string>();
  private readonly _items = new Map<Item, Item>();
  private readonly _rigs = new Map<Item, ReturnType<PixiFactory['buildArmature']>>();
  private _before = new Map<Item, pixi.Matrix>();

  private constructor(
    private readonly _renderer: pixi.Renderer,
    private readonly _step: number,
  ) {}

  /** Frames are so many ms apart. */
  static async make(step: number): Promise<BareScene> {
    const renderer = new pixi.WebGLRenderer();
    await renderer.init({ width: stage.clientWidth, height: stage.clientHeight, eventMode: 'none' });
    const scene = new BareScene(renderer, step);
    scene.follow();
    return scene;
  }

  /** Shows the same frame; gives the ms that this takes. */
  follow(): number {
    const shown = new Map(leaves(stage).map((leaf) => [leaf.item, leaf]));
    const gone = [...this._items.keys()].filter((item) => !shown.has(item));
    const come = [...shown.values()].filter(({ item }) => !this._items.has(item));
    for (const { player } of come) if (player?.template) this._read(player);
    const places = new Map([...shown.keys()].map((item) => [item, item.worldTransform.clone()]));
    const moves = [...places].flatMap(([item, { tx, ty }]) => {
      const from = this._before.get(item);
      const isSame = !from || (from.tx === tx && from.ty === ty);
      return isSame ? [] : [{ item, x: tx - from.tx, y: ty - from.ty }];
    });
    this._before = places;
    const start = performance.now();
    for (const item of gone) this._remove(item);
    // Else our next frame would clear away these, too.
    if (gone.length) PixiFactory.advanceTime(0);
    for (const leaf of come) this._add(leaf);
    for (const [item, own] of this._items)
      if (item instanceof pixi.Sprite && own instanceof pixi.Sprite && own.texture !== item.texture)
        own.texture = item.texture;
    const changed = performance.now() - start;
    // What lies between others costs more than what lies above all.
    if (come.length) this._root.addChild(...[...shown.keys()].flatMap((item) => this._items.get(item) ?? []));
    const moving = moves.flatMap(({ item, x, y }) => {
      const own = this._items.get(item);
      return own ? [{ own, x, y }] : [];
    });
    const moved = performance.now();
    for (const rig of this._rigs.values()) rig?.advanceTime(this._step / 1000);
    for (const { own, x, y } of moving) own.position.set(own.x + x, own.y + y);
    this._renderer.render(this._root);
    return changed + performance.now() - moved;
  }

  private _read({ template }: SkeletonPlayer): void {
    if (!template?.file || this._keys.has(template)) return;
    const key = `bare ${this._keys.size}`;
    this._keys.set(template, key);
    this._factory.parseDragonBonesData(template.file, key);
    this._factory.updateTextureAtlases(template.textures.map(pixiTexture), key);
  }

  private _add({ item, player, alpha, blendMode }: Leaf): void {
    const own = player ? this._figure(item, player) : copyOf(item);
    if (!own) return;
    own.setFromMatrix(item.worldTransform);
    own.alpha = alpha;
    own.blendMode = blendMode;
    this._items.set(item, this._root.addChild(own));
  }

  private _figure(item: Item, { run, template }: SkeletonPlayer): Item | null {
    const key = template && this._keys.get(template);
    if (!key) return null;
    const rig = this._factory.buildArmature(this._factory.getDragonBonesData(key)!.armatureNames[0], key)!;
    if (run) rig.animation.gotoAndPlayByTime(run.motion.name, run.position / 1000, run.loop ? 0 : 1);
    this._rigs.set(item, rig);
    return rig.display;
  }

  private _remove(item: Item): void {
    const own = this._items.get(item)!;
    const rig = this._rigs.get(item);
    this._items.delete(item);
    this._rigs.delete(item);
    own.removeFromParent();
    if (rig) rig.dispose();
    else own.destroy();
  }
}

interface Leaf {
  readonly item: Item;
  readonly alpha: number;
  readonly blendMode: Sprite['blendMode'];
  /** Of a figure or effect. */
  readonly player: SkeletonPlayer | null;
}

function leaves(sprite: Sprite, above = 1, blend: Sprite['blendMode'] = 'normal'): Leaf[] {
  const drawn = sprite.drawn as Drawn | null;
  const alpha = above * sprite.alpha;
  if (!drawn || !sprite.visible || !alpha) return [];
  const blendMode = sprite.blendMode === 'normal' ? blend : sprite.blendMode;
  const player = sprite instanceof SkeletonPlayer ? sprite : null;
  const own = drawn.content.items.map((item) => ({ item, alpha, blendMode, player }));
  return [...own, ...drawn.shown.flatMap((child) => leaves(child, alpha, blendMode))];
}

function copyOf(item: Item): Item | null {
  if (item instanceof pixi.NineSliceSprite) {
    const { bottomHeight, height, leftWidth, rightWidth, texture, topHeight, width } = item;
    return new pixi.NineSliceSprite({ texture, leftWidth, rightWidth, topHeight, bottomHeight, width, height });
  }
  if (item instanceof pixi.Graphics) return item.clone();
  return item instanceof pixi.Sprite ? new pixi.Sprite(item.texture) : null;
}
