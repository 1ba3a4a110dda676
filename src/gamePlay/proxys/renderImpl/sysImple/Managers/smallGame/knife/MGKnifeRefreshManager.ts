/*
 * Turns one refresh template into people or things on a field. The condition decides when: at
 * once, after some time, or when a fighter falls. Each of these ends in refreshByType, which
 * checks the field's limits, makes a batch, gives its members their places and only then adds
 * them. The places come from one of four ways and are kept inside the field.
 */
import { randomBelow } from '#src/game/orv/render/sysTools/utils/oneOf';
import { MGameTools } from '../MGameTools';
import type { Place } from './clashes';
import type { KnifeField } from './KnifeField';
import { KnifeItem } from './KnifeItem';
import { MGKnifeBoss } from './MGKnifeBoss';
import { MGKnifeNpc } from './MGKnifeNpc';
import { MGKnifeStaticItem } from './MGKnifeStaticItem';
import { MGknifeItemTpl } from './MGknifeItemTpl';
import { MGknifeNpcTpl } from './MGknifeNpcTpl';
import { MGkniferefreshTpl } from './MGkniferefreshTpl';

const TYPE = { BOSS: 1, FIGHT_NPC: 2, ORDINARY_NPC: 3, EXCHANGE_ITEM: 4, STATIC_ITEM: 5 } as const;
const CONDITION = {
  ENTER_REFRESH: 1,
  TIMER_REFRESH: 2,
  LESS_NPC_REFRESH: 3,
  MORE_KILL_NPC_REFRESH: 4,
  TIME_REFRESH: 5,
} as const;
const REFRESH_WAY = { POINT: 1, DYNAMIC: 2, RANGE: 3, MATRIX: 4 } as const;
const SECOND = 1000;
/** Marches to an edge of the field. */
const MARCHES = 10;
/** Places that are tried for somebody new. */
const TRIES = 3;

type Spawned = MGKnifeNpc | MGKnifeStaticItem | KnifeItem;

/** Brings somebody or something onto the field, when it is time. */
export class MGKnifeRefreshManager {
  /** It has brought all that it had to. */
  private _isDone = false;

  constructor(
    readonly tpl: MGkniferefreshTpl,
    private readonly _master: KnifeField,
  ) {}

  static create(id: number, field: KnifeField): MGKnifeRefreshManager | null {
    const tpl = MGkniferefreshTpl.getTplById(id);
    // Null for an unknown id, so the caller has to check.
    return tpl && new MGKnifeRefreshManager(tpl, field);
  }

  refreshByCond(): void {
    // The two conditions that hang on falls start nothing here; they wait for knifeNpcDie.
    const { cond, condParam } = this.tpl;
    if (cond === CONDITION.ENTER_REFRESH) this.refreshByType();
    else if (cond === CONDITION.TIMER_REFRESH) this.timerRefresh(condParam);
    else if (cond === CONDITION.TIME_REFRESH) this._master.after(condParam[0] * SECOND, () => this.refreshByType());
  }

  /** Every so many seconds, so many times, from then on. */
  timerRefresh([interval, count, delay = 0]: readonly number[]): void {
    if (count === undefined) return;
    // [5, 3, 2] brings a batch after 7, 12 and 17 seconds. A count of 0 still brings one.
    for (let i = 1; i <= Math.max(1, count); i++)
      this._master.after((delay + interval * i) * SECOND, () => this.refreshByType());
  }

  /** A fighter fell: once enough did, or few are left, more come. */
  knifeNpcDie(): void {
    const { cond, condParam } = this.tpl;
    const { characters, killNpcNum } = this._master;
    // Counted by label, so bosses and passers-by don't hold back new fighters.
    const fighters = characters.filter(({ collider }) => collider.label === 'fightNpc').length;
    const isDue =
      (cond === CONDITION.LESS_NPC_REFRESH && fighters <= condParam[0]) ||
      (cond === CONDITION.MORE_KILL_NPC_REFRESH && killNpcNum >= condParam[0]);
    if (!isDue || this._isDone) return;
    // The number of kills stays above its mark, so without this each later fall would bring
    // another batch. Few fighters left, however, may bring more again and again.
    this._isDone = cond === CONDITION.MORE_KILL_NPC_REFRESH;
    this.refreshByType();
  }

  refreshByType(): void {
    const { _master: field, tpl } = this;
    if (tpl.refreshType === TYPE.FIGHT_NPC) {
      // Asked once for the whole batch, which is then counted in full.
      if (!field.isCanCreateFightNpc()) return;
      field.createFightNpcNum += tpl.refreshNum;
    }
    if (tpl.refreshType === TYPE.EXCHANGE_ITEM) {
      if (!field.isCanCreateInteraItem()) return;
      field.createInteraItem += tpl.refreshNum;
    }
    // Unknown ids give null, which flatMap turns into nothing: the batch may be smaller than
    // refreshNum.
    const batch = Array.from({ length: tpl.refreshNum }, () => this._create()).flatMap((made) => made ?? []);
    // Places and destinations come before adding, so nobody enters the field without them, and the
    // batch isn't yet among the characters that _isCrosspoint looks at.
    this.refreshByWay(batch);
    for (const made of batch)
      if (made instanceof KnifeItem) field.addItem(made);
      else field.add(made);
  }

  private _create(): Spawned | null {
    const { _master: field, tpl } = this;
    // Drawn anew for each member, so one batch can mix several kinds.
    const id = MGameTools.getRandomIdByWeight(tpl.typeParam);
    if (tpl.refreshType === TYPE.EXCHANGE_ITEM) {
      const item = MGknifeItemTpl.getTplById(id);
      return item && new KnifeItem(item, field);
    }
    const npc = MGknifeNpcTpl.getNpcById(id);
    if (!npc) return null;
    if (tpl.refreshType === TYPE.BOSS) return new MGKnifeBoss(npc, field);
    if (tpl.refreshType === TYPE.STATIC_ITEM) return new MGKnifeStaticItem(npc, field);
    return new MGKnifeNpc(tpl.refreshType === TYPE.FIGHT_NPC ? 'fightNpc' : 'ordinaryNpc', npc, field);
  }

  refreshByWay(batch: readonly Spawned[]): void {
    const { refreshWay, wayParam } = this.tpl;
    const [a, b, c] = wayParam;
    const { player } = this._master;
    // DYNAMIC with 300 and 500 puts them 300 to 500 from the player, and tries again where the
    // edge pushes somebody nearer than 150. RANGE takes the root of the random number to spread
    // evenly over the circle: with c = 100, a draw of 0.25 gives 50, so a quarter land in the
    // inner half of the radius, which is a quarter of the area.
    if (refreshWay === REFRESH_WAY.POINT && wayParam.length >= 2) this._putEach(batch, () => ({ x: a, y: b }));
    else if (refreshWay === REFRESH_WAY.DYNAMIC && wayParam.length >= 2)
      // At the edge of the field there is less room: nobody appears out of nothing beside the player.
      this._putEach(batch, () => around(player, a + randomBelow(b - a + 1)), a / 2);
    else if (refreshWay === REFRESH_WAY.RANGE && wayParam.length >= 3)
      this._putEach(batch, () => around({ x: a, y: b }, Math.sqrt(Math.random()) * c));
    else if (refreshWay === REFRESH_WAY.MATRIX && wayParam.length >= 5) this.matrixRefresh(batch, wayParam);
  }

  /** Who would stand in others of their kind, or too near to the player, tries another place, a few times a batch. */
  private _putEach(batch: readonly Spawned[], placeOf: () => Place, apart = 0): void {
    const { player } = this._master;
    const isNear = ({ x, y }: Place): boolean => Math.hypot(x - player.x, y - player.y) < apart;
    // Shared by the batch: each failed place uses one up, and the third failure is accepted as it
    // is, so the loop ends even on a crowded field. After that the next member starts with three
    // again; after a success it goes on with what is left.
    let tries = TRIES;
    for (const [i, made] of batch.entries()) {
      let isClear = false;
      while (!isClear) {
        this._put(made, placeOf());
        // Judged after _put, because moving a place inside the field can bring it near the player
        // or into others.
        isClear = !(isNear(made) || this._isCrosspoint(made, batch.slice(0, i))) || --tries <= 0;
      }
      if (tries <= 0) tries = TRIES;
      if (this._marches(made)) made.destination = this.getDestination(1, 1, sizeOf(made));
    }
  }

  /** In rows and columns, which march in step. */
  matrixRefresh(batch: readonly Spawned[], [x, y, wide, high, columns]: readonly number[]): void {
    // Without members, Math.max would give -Infinity as the size.
    if (!batch.length) return;
    const size = Math.max(...batch.map(sizeOf));
    const rows = Math.ceil(batch.length / columns);
    const target = this.getDestination(columns, rows, size);
    // At least one more than the size, so that neighbours don't overlap: a colliderR of 30 gives
    // size 60 and steps of 61 or more.
    const stepX = Math.max(wide, size + 1);
    const stepY = Math.max(high, size + 1);
    for (const [i, made] of batch.entries()) {
      // With 5 columns, number 7 stands in column 2 of row 1, counted from 0.
      const right = (i % columns) * stepX;
      const down = Math.floor(i / columns) * stepY;
      this._put(made, { x: x + right, y: y + down });
      // The same offset as at the start, so all go the same way, except where the edge of the
      // field moves a place inwards.
      if (this._marches(made)) made.destination = this._inside({ x: target.x + right, y: target.y + down }, size);
    }
  }

  /** On one of the four edges, with room for a group. */
  getDestination(columns: number, rows: number, size: number): Place {
    const { height, width } = this._master;
    const side = randomBelow(4);
    // Sides 0 and 1 are left and right, 2 and 3 top and bottom. The other coordinate is random,
    // less the length of the group, which is laid out rightwards and down from here.
    const x = side === 0 ? 0 : side === 1 ? width : Math.random() * (width - columns * size);
    const y = side === 2 ? 0 : side === 3 ? height : Math.random() * (height - rows * size);
    return this._inside({ x, y }, size);
  }

  private _marches(made: Spawned): made is MGKnifeNpc {
    return this.tpl.refreshType === TYPE.ORDINARY_NPC && made instanceof MGKnifeNpc && made.tpl.behavior === MARCHES;
  }

  private _put(made: Spawned, at: Place): void {
    Object.assign(made, this._inside(at, sizeOf(made)));
  }

  private _inside({ x, y }: Place, size: number): Place {
    const { height, width } = this._master;
    // The margin is the full size, not half: in a field 1000 wide, size 60 allows x from 60 to
    // 940.
    return { x: MGameTools.clamp(x, size, width - size), y: MGameTools.clamp(y, size, height - size) };
  }

  private _isCrosspoint(made: Spawned, before: readonly Spawned[]): boolean {
    // Items may lie on top of each other or of anybody.
    if (!(made instanceof MGKnifeNpc)) return false;
    const size = sizeOf(made);
    // `before` holds just the members already placed; the rest of the batch has no place to
    // compare yet. The test is a square of `size` around the other, not a circle.
    return [...this._master.characters, ...before].some(
      (other) =>
        other instanceof MGKnifeNpc &&
        other.collider.label === made.collider.label &&
        Math.abs(other.x - made.x) <= size &&
        Math.abs(other.y - made.y) <= size,
    );
  }
}

/**
 * Twice the RADIUS of 30 that an item's collider gets, matching the doubled colliderR of the
 * others.
 */
const ITEM = 60;
const sizeOf = (made: Spawned): number => (made instanceof KnifeItem ? ITEM : made.tpl.colliderR * 2);

/**
 * A random point at exactly this distance, which may lie outside the field until _put moves it in.
 */
function around({ x, y }: Place, far: number): Place {
  const angle = Math.random() * 2 * Math.PI;
  return { x: x + Math.cos(angle) * far, y: y + Math.sin(angle) * far };
}
