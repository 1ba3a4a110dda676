import * as pixi from 'pixi.js';
import { PixiFactory } from 'pixi-dragonbones-runtime';
import type { Sprite } from '#engine';
import { mainLoop, pointer, SkeletonPlayer, stage } from '#engine';
import { CretType, SysRef } from '#game';
import { pointOf, shownSprites } from '../../../../../../../test/walk/findSprite';
import type { Drawn } from '../../../../../../engine/render/Drawn';
import { pixiTexture } from '../../../../../../engine/render/textures';
import type { FightRecord } from './FightRecord';

const HEROES = [100105, 100405, 200305, 301205, 100305, 200505];
const TURNS = 40;
const STEP = 16;
const FRAMES = 10;
const ROUNDS = 250;
const LIFE = 1_000_000;
/** One in so many blows is critical. */
const CRITICAL = 6;

/** Frames of a battle of twelve, each blow with its numbers and effects, against the libraries alone showing the same. */
export default async function benchBattle(): Promise<{ name: string; ratio: number; goal: number }[]> {
  await import('../../../../../../main');
  for (const name of ['newAgreeBoxBtnSure', 'btnEnterGame', 'btnCreate']) await tap(name);
  await until(() => pointOf('btnBag'));
  SysRef.combatChlgManager.handleChlgCombat(record(), true);
  await until(() => SysRef.stageField.round > 0);
  const step = mainLoop.step.bind(mainLoop);
  // From now on frames come from here alone.
  mainLoop.step = () => {};
  skipGraphicsCard();
  const bare = await BareScene.make();
  const times: [ours: number, bare: number][] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const ours = time(() => step(STEP));
    times.push([ours, bare.follow()]);
    // Messages come in, and what was thrown away is collected.
    if (round % 10 === 0) await new Promise((done) => setTimeout(done, 0));
  }
  const sum = (index: 0 | 1): number => times.reduce((all, each) => all + each[index], 0);
  return [{ name: 'A battle of twelve against the libraries alone', ratio: sum(0) / sum(1), goal: 1.25 }];
}

function time(frame: () => void): number {
  const start = performance.now();
  for (let i = 0; i < FRAMES; i++) frame();
  return performance.now() - start;
}

async function until(isSo: () => unknown): Promise<void> {
  while (!isSo()) await new Promise((done) => setTimeout(done, 100));
}

async function tap(name: string): Promise<void> {
  await until(() => pointOf(name));
  await new Promise((done) => setTimeout(done, 1000));
  const { x, y } = pointOf(name)!;
  pointer.down(x * stage.clientScale, y * stage.clientScale);
  pointer.up(x * stage.clientScale, y * stage.clientScale);
}

/** Only the time of scripts counts: calls that the card answers do nothing, for both sides. */
function skipGraphicsCard(): void {
  const calls = ['drawElements', 'bufferData', 'bufferSubData', 'texImage2D', 'texSubImage2D', 'clear'] as const;
  for (const call of calls) WebGL2RenderingContext.prototype[call] = () => {};
}

/** Everyone strikes all six of the other side, again and again. */
function record(): FightRecord {
  const carobjs = Array.from({ length: 12 }, (_, i) => {
    const cardid = HEROES[i % 6];
    const feature = [CretType.getTpl(cardid)!.sceneModel, 0, 0, 0];
    const place = { tmpid: i + 1, cardpos: i % 6, isplayerteam: i < 6 };
    return { ...place, cardid, cardlev: 50, feature, nowhp: LIFE, maxhp: LIFE, xsenergy: 5000, star: 5, task: 1 };
  });
  const lives = new Map(carobjs.map(({ tmpid }) => [tmpid, LIFE]));
  let blows = 0;
  const hit = (tmpid: number, attackertmpid: number) => {
    const finalhp = lives.get(tmpid)! - 500;
    lives.set(tmpid, finalhp);
    const damagemask = blows++ % CRITICAL ? 1 : 4;
    const rest = { elechangehp: 0, effecttype: 0, shield: 0, xsshield: 0, xsenergy: 5000, relive: 0 };
    return { specialeffects: [], maineffect: { tmpid, attackertmpid, changehp: -500, finalhp, damagemask, ...rest } };
  };
  const actions = () =>
    carobjs.map(({ feature, isplayerteam, tmpid }, i) => {
      const targets = carobjs.filter((other) => other.isplayerteam !== isplayerteam);
      const castskills = {
        skillid: feature[0] * 10 + 1 + (i % 2),
        skilllv: 1,
        targets: targets.map((target) => hit(target.tmpid, tmpid)),
      };
      return { tmpid, actiontype: 0, switchs: [], xsenergyfinal: 5000, castskills };
    });
  const sides = { leftgs: [], rightgs: [], leftvip: [], rightvip: [], leftcamps: [], rightcamps: [] };
  const rounds = Array.from({ length: TURNS }, () => ({
    ...{ statuseffects: [], xsenergychanges: [], leftElixir: 0, rightElixir: 0 },
    allaction: { actions: actions() },
  }));
  const names = { attackername: '左', targetname: '右' };
  return { ver: 0, insid: 1001, carobjs, backobjs: [], beautys: [], rounds, ...sides, ...names } as never;
}

type Item = pixi.Container;

/** What the battle shows, in objects of the libraries: they come, move and go as there. */
class BareScene {
  private readonly _root = new pixi.Container();
  private readonly _factory = new PixiFactory(null, false);
  private readonly _keys = new Map<object, string>();
  private readonly _items = new Map<Item, Item>();
  private readonly _rigs = new Map<Item, ReturnType<PixiFactory['buildArmature']>>();
  private _before = new Map<Item, pixi.Matrix>();

  private constructor(private readonly _renderer: pixi.Renderer) {}

  static async make(): Promise<BareScene> {
    const renderer = new pixi.WebGLRenderer();
    await renderer.init({ width: stage.clientWidth, height: stage.clientHeight, eventMode: 'none' });
    const scene = new BareScene(renderer);
    scene.follow();
    return scene;
  }

  /** Shows the same change within as many frames; gives the ms that this takes. */
  follow(): number {
    const shown = new Map(leaves().map((leaf) => [leaf.item, leaf]));
    const gone = [...this._items.keys()].filter((item) => !shown.has(item));
    const come = [...shown.values()].filter(({ item }) => !this._items.has(item));
    for (const { player } of come) if (player?.template) this._read(player);
    const places = new Map([...shown.keys()].map((item) => [item, item.worldTransform.clone()]));
    const moves = [...places].flatMap(([item, { tx, ty }]) => {
      const from = this._before.get(item);
      const isSame = !from || (from.tx === tx && from.ty === ty);
      return isSame ? [] : [{ item, x: (tx - from.tx) / FRAMES, y: (ty - from.ty) / FRAMES }];
    });
    this._before = places;
    const start = performance.now();
    for (const item of gone) this._remove(item);
    for (const leaf of come) this._add(leaf);
    for (const [item, own] of this._items)
      if (item instanceof pixi.Sprite && own instanceof pixi.Sprite && own.texture !== item.texture)
        own.texture = item.texture;
    const moving = moves.flatMap(({ item, x, y }) => {
      const own = this._items.get(item);
      return own ? [{ own, x, y }] : [];
    });
    for (let i = 0; i < FRAMES; i++) {
      for (const rig of this._rigs.values()) rig?.advanceTime(STEP / 1000);
      for (const { own, x, y } of moving) own.position.set(own.x + x, own.y + y);
      this._renderer.render(this._root);
    }
    return performance.now() - start;
  }

  private _read({ template }: SkeletonPlayer): void {
    if (!template?.file || this._keys.has(template)) return;
    const key = `bare ${this._keys.size}`;
    this._keys.set(template, key);
    this._factory.parseDragonBonesData(template.file, key);
    this._factory.updateTextureAtlases(template.textures.map(pixiTexture), key);
  }

  private _add({ item, player, alpha }: Leaf): void {
    const own = player ? this._figure(item, player) : copyOf(item);
    if (!own) return;
    own.setFromMatrix(item.worldTransform);
    own.alpha = alpha;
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
  /** Of a figure or effect. */
  readonly player: SkeletonPlayer | null;
}

function leaves(): Leaf[] {
  const alphas = new Map<Sprite | null, number>();
  return [...shownSprites(stage)].flatMap((sprite) => {
    const alpha = (alphas.get(sprite.parent) ?? 1) * sprite.alpha;
    alphas.set(sprite, alpha);
    const player = sprite instanceof SkeletonPlayer ? sprite : null;
    return ((sprite.drawn as Drawn | null)?.content.items ?? []).map((item) => ({ item, alpha, player }));
  });
}

function copyOf(item: Item): Item | null {
  if (item instanceof pixi.NineSliceSprite) {
    const { bottomHeight, height, leftWidth, rightWidth, texture, topHeight, width } = item;
    return new pixi.NineSliceSprite({ texture, leftWidth, rightWidth, topHeight, bottomHeight, width, height });
  }
  if (item instanceof pixi.Graphics) return item.clone();
  return item instanceof pixi.Sprite ? new pixi.Sprite(item.texture) : null;
}
