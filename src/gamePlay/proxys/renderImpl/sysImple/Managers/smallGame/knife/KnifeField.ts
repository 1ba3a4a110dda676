/*
 * Runs one pass as a simulation advanced by `step`, without drawing anything itself. Each frame
 * moves the clock, runs delayed callbacks, lets everybody move, finds which circles began to
 * touch, and then pushes bodies apart. `_began` hands a new touch to the item, the static item or
 * `clash`; falls come back through `npcDie`, which can end the pass. Sights, sounds and results
 * leave through the `KnifeRun` given to the constructor. Once `over` has run, `step` does nothing,
 * so callbacks still waiting in the field don't run.
 */
import { MGameTools } from '../MGameTools';
import type { Character } from './Character';
import type { Collider, Mark } from './Collider';
import { isBody } from './Collider';
import { Contacts } from './Contacts';
import type { Place } from './clashes';
import { clash, ownerOf } from './clashes';
import type { Knife } from './Knife';
import { KnifeDropSelfItem } from './KnifeDropSelfItem';
import { KnifeItem } from './KnifeItem';
import { MGKnifeBoss } from './MGKnifeBoss';
import type { MGKnifeNpc } from './MGKnifeNpc';
import { MGKnifePlayer } from './MGKnifePlayer';
import { MGKnifeRefreshManager } from './MGKnifeRefreshManager';
import { MGKnifeStaticItem } from './MGKnifeStaticItem';
import type { MGknifeBaseTpl } from './MGknifeBaseTpl';
import { MGknifedropTpl } from './MGknifedropTpl';
import { MGknifeItemTpl } from './MGknifeItemTpl';
import type { MGknifelevelTpl } from './MGknifelevelTpl';
import { KILLS } from './MGknifelevelTpl';
import { MGknifemapTpl } from './MGknifemapTpl';

/** Ms of a frame. */
export const FRAME = 1000 / 60;
/** Seconds until what was dropped can be picked. */
const SETTLES = 1;

/** What can be seen and heard of it at this moment; all else is read from the field. */
export interface FieldShow {
  sound(name: string): void;
  clash(who: Character, at: Place): void;
  hit(who: Character, by: Character): void;
  /** A knife flies off. */
  lost(who: Character, knife: Knife): void;
  picked(item: KnifeItem): void;
}

/** Where a run leads. */
export interface KnifeRun {
  readonly show: FieldShow;
  /** The player brought somebody down. */
  count(who: Character): void;
  over(win: boolean): void;
  leadTo(passId: number): void;
}

/** The rules of one pass: who is on its field and what happens there, frame by frame. */
export class KnifeField {
  readonly width: number;
  readonly height: number;
  player: MGKnifePlayer;
  /** Ms that were played here. */
  now = 0;
  killNpcNum = 0;
  killBossNum = 0;
  createFightNpcNum = 0;
  createInteraItem = 0;
  isGameOver = false;
  private _characters: (MGKnifeNpc | MGKnifeStaticItem)[] = [];
  private _items: KnifeItem[] = [];
  private readonly _contacts = new Contacts();
  private _later: { readonly at: number; readonly run: () => void }[] = [];
  private readonly _refreshList: readonly MGKnifeRefreshManager[];

  /** Who comes from another pass brings along what they have. */
  constructor(
    readonly passTpl: MGknifelevelTpl,
    private readonly _run: KnifeRun,
    player?: MGKnifePlayer,
  ) {
    const [width = 0, height = 0] = MGknifemapTpl.getMapById(passTpl.mapId)?.size ?? [];
    this.width = width;
    this.height = height;
    this.player = player ?? new MGKnifePlayer(this);
    const [x, y] = passTpl.point;
    // `place` needs the width and height, so they are set above; the refreshers come after this
    // and find the player standing.
    this.enter(this.player, { x, y });
    this._refreshList = passTpl.refrTact.flatMap((id) => MGKnifeRefreshManager.create(id, this) ?? []);
    for (const refresh of this._refreshList) refresh.refreshByCond();
  }

  get show(): FieldShow {
    return this._run.show;
  }
  get characters(): readonly (MGKnifeNpc | MGKnifeStaticItem)[] {
    return this._characters;
  }
  get items(): readonly KnifeItem[] {
    return this._items;
  }
  /** So many fighters must still fall. */
  get left(): number {
    return this.passTpl.type === KILLS ? this.passTpl.maxFightNpc - this.killNpcNum : 0;
  }

  /** The last of them are falling already. */
  get isWon(): boolean {
    // Somebody falling isn't in `killNpcNum` until `npcDie`, so with 2 left and both falling this
    // is true already.
    const falling = this._characters.filter(({ collider, isDying }) => isDying && collider.label === 'fightNpc');
    return falling.length > 0 && falling.length >= this.left && !this.player.isDying;
  }

  enter(player: MGKnifePlayer, at: Place): void {
    this.player = player;
    // Set before `init`, which schedules through `master`: on the old field, the delay would wait
    // for steps of that field.
    player.master = this;
    player.stopMove();
    this.place(player, at.x, at.y);
    player.init();
  }

  /** Runs in so many ms of play. */
  after(ms: number, run: () => void): void {
    // Measured in played frames: 40 ms asked for at 0 run in the third frame, when `now` is 50.
    this._later.push({ at: this.now + ms, run });
  }

  /** One frame. */
  step(): void {
    if (this.isGameOver) return;
    this.now += FRAME;
    // The list is split before anything runs, so a callback that calls `after`, even with 0 ms, is
    // kept for a later frame.
    const due = this._later.filter(({ at }) => at <= this.now);
    this._later = this._later.filter(({ at }) => at > this.now);
    for (const { run } of due) run();
    // Loops over a copy, so whoever is added or removed by a step doesn't disturb it. Contacts
    // come afterwards, to see the new positions.
    for (const character of [this.player, ...this._characters]) character.step();
    this._contacts.step(this._colliders(), mayMeet, (a, b) => this._began(a, b));
    this._keepApart();
  }

  /** Inside the field. */
  place(thing: Character | KnifeItem, x: number, y: number): void {
    const { radius } = thing.collider;
    // The whole circle stays inside: radius 30 on a width of 1000 allows 30 to 970.
    thing.x = MGameTools.clamp(x, radius, this.width - radius);
    thing.y = MGameTools.clamp(y, radius, this.height - radius);
  }

  add(character: MGKnifeNpc | MGKnifeStaticItem): void {
    this._characters.push(character);
    character.init();
  }
  remove(character: Character): void {
    this._characters = this._characters.filter((each) => each !== character);
  }
  addItem(item: KnifeItem): void {
    this._items.push(item);
  }
  removeItem(item: KnifeItem): void {
    this._items = this._items.filter((each) => each !== item);
  }

  isCanCreateFightNpc(): boolean {
    // `left` counts kills against the same `maxFightNpc`, and `npcDie` doesn't lower the number
    // created.
    return this.createFightNpcNum < this.passTpl.maxFightNpc;
  }
  isCanCreateInteraItem(): boolean {
    return this.createInteraItem < this.passTpl.interaItemMax;
  }

  dropItem(dropId: number, from: Character): void {
    const drop = MGknifedropTpl.getDropById(dropId);
    const tpl = drop && MGknifeItemTpl.getTplById(MGameTools.getRandomIdByWeight(drop.item));
    if (tpl) this._drop(new KnifeItem(tpl, this, SETTLES), from);
  }

  /**
   * False tells the caller that the knife has no item and nothing was dropped.
   */
  dropKnife(knife: MGknifeBaseTpl, from: Character): boolean {
    const tpl = MGknifeItemTpl.getTplById(knife.itemId);
    if (tpl) this._drop(new KnifeDropSelfItem(tpl, this, knife), from);
    return tpl !== null;
  }

  private _drop(item: KnifeItem, from: Character): void {
    const angle = Math.random() * 2 * Math.PI;
    // The root spreads drops evenly over the body's circle; without it they would crowd at the
    // middle. A draw of 0.25 lands at half the radius.
    const far = Math.sqrt(Math.random()) * from.tpl.colliderR;
    this.place(item, from.x + Math.cos(angle) * far, from.y + Math.sin(angle) * far);
    this.addItem(item);
  }

  count(who: Character): void {
    this._run.count(who);
  }

  /** A fighter or a boss lies. */
  npcDie(npc: MGKnifeNpc): void {
    if (npc instanceof MGKnifeBoss) this.killBossNum++;
    else this.killNpcNum++;
    // The kill is counted before this, since `left` is reckoned from it; the refreshers hear of
    // the last fall, too, before the pass ends.
    for (const refresh of this._refreshList) refresh.knifeNpcDie();
    if (this.passTpl.type === KILLS && this.left <= 0) this.over(true);
  }

  over(win: boolean): void {
    if (this.isGameOver) return;
    this.isGameOver = true;
    this._run.over(win);
  }

  leadTo(passId: number): void {
    this._run.leadTo(passId);
  }

  private _colliders(): Collider[] {
    const all: Collider[] = [];
    for (const character of [this.player, ...this._characters]) {
      // Whoever isn't ready or is falling touches nothing and can be walked through.
      if (!character.enabled || character.isDying) continue;
      const { collider, fightR, pickR, ring, x, y } = character;
      // The colliders themselves are moved, not copied: `Contacts` knows a pair by its ids, and
      // new colliders would make each touch begin again.
      all.push(Object.assign(collider, { x, y }));
      if (pickR.radius) all.push(Object.assign(pickR, { x, y }));
      if (fightR.radius) all.push(Object.assign(fightR, { x, y }));
      else for (const knife of ring.knives) all.push(Object.assign(knife.collider, { x: x + knife.x, y: y + knife.y }));
    }
    for (const { collider, x, y } of this._items) all.push(Object.assign(collider, { x, y }));
    return all;
  }

  private _began(a: Collider, b: Collider): void {
    // An earlier pair of this same frame may have ended the pass.
    if (this.isGameOver) return;
    // Puts the item or static item first, whichever side it came on; other pairs go on to `clash`
    // in the order they came.
    const [first, second] = a.owner instanceof KnifeItem || a.owner instanceof MGKnifeStaticItem ? [a, b] : [b, a];
    if (first.owner instanceof KnifeItem) first.owner.touchedBy(second.owner as Character);
    else if (!(first.owner instanceof MGKnifeStaticItem)) clash(a, b, between(a, b));
    else if (isBlade(second.label)) first.owner.struckBy(ownerOf(second));
  }

  /** Bodies don't stand in each other. */
  private _keepApart(): void {
    for (const [a, b] of this._contacts.touching) {
      if (!isSolid(a) || !isSolid(b)) continue;
      const one = a.owner as Character;
      const other = b.owner as Character;
      if (one.isFixed && other.isFixed) continue;
      const far = Math.hypot(other.x - one.x, other.y - one.y) || 1;
      // Measured anew, as an earlier push may have parted them. Radii 30 and 20 at a distance of
      // 40 overlap by 10: each moves 5, or the free one 10 if the other is fixed.
      const deep = a.radius + b.radius - far;
      if (deep <= 0) continue;
      const x = ((other.x - one.x) / far) * deep;
      const y = ((other.y - one.y) / far) * deep;
      const share = one.isFixed ? 0 : other.isFixed ? 1 : 0.5;
      this.place(one, one.x - x * share, one.y - y * share);
      this.place(other, other.x + x * (1 - share), other.y + y * (1 - share));
    }
  }
}

const isSolid = ({ label }: Collider): boolean => isBody(label) || label === 'staticItem';
const isBlade = (mark: Mark): boolean => mark === 'knife' || mark === 'characterFight';

function mayMeet(a: Collider, b: Collider): boolean {
  // Items touch only pick circles, and those touch nothing else.
  if (a.label === 'item' || b.label === 'item') return a.label === 'characterPick' || b.label === 'characterPick';
  if (a.label === 'characterPick' || b.label === 'characterPick') return false;
  // Blades meet blades and bodies of another owner; the owner check keeps a ring's knives off each
  // other and off their holder.
  return (isSolid(a) && isSolid(b)) || ((isBlade(a.label) || isBlade(b.label)) && ownerOf(a) !== ownerOf(b));
}

/** Where two circles touch. */
function between(a: Collider, b: Collider): Place {
  // The radii divide the line between the middles: 24 and 36 give 0.4, so with middles 50 apart
  // the point lies 20 from `a`.
  const share = a.radius / (a.radius + b.radius);
  return { x: a.x + (b.x - a.x) * share, y: a.y + (b.y - a.y) * share };
}
