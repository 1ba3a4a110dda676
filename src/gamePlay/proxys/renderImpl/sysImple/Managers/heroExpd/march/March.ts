import type { Peddler, Player, Row } from '#sample';
import { Events, FullLine, Surplus, takeOne } from '#sample';
import { HExpdStageType } from '../HExpdStageType';
import { FLOORS, LEAST_LEVEL, MARCH_ROUND, positionIn, REVIVAL_ITEM, StageState } from '../marchRules';
import type { TavernGuest } from '../tavernGuests';

/** The number of its line-up among those whose heroes keep their life. */
const LINE = 1;
const OFFERED = 3;
/** Type and sub type of the event that makes the way worth more. */
const LIMIT = 2;
const LOOP = 27;
/** Global parameter: by how much it raises what a sweep brings. */
const FACTOR = 332; // 英雄远行循环活动的换算系数
export const WHOLE = 10_000;

export interface Stage {
  nType: number;
  nState: number;
}

const newRun = (player: Player) => ({
  number: Math.floor((player.today + 1) / MARCH_ROUND),
  model: 0,
  floor: 1,
  levels: [] as { info: Stage[] }[],
  /** Wounds of those who bar the way. */
  foes: new Map<Stage, ReadonlyMap<number, number>>(),
  shops: new Map<Stage, Peddler>(),
  taverns: new Map<Stage, ReadonlyMap<number, TavernGuest>>(),
  buffs: [] as number[],
  /** Talismans to choose one of, the oldest choice first. */
  offers: [] as number[][],
  isFighting: false,
});

/** The way that a player goes, and how their heroes are. */
export class March {
  private readonly _rows = this._player.table('mydb_Expedition_tbl');
  readonly talismans = this._player.table('mydb_ExpeditionSkill_tbl');
  run = newRun(this._player);
  readonly line = new FullLine(this._player, LINE, { level: LEAST_LEVEL });
  /** The furthest row of each way that was won by fighting: so far it can be swept. */
  private readonly _won = new Map<number, number>();
  /** What guests show, by `cardonlyid`. */
  readonly powers = new Map<number, number>();

  constructor(private readonly _player: Player) {}

  /** Every other day the way begins anew. */
  begin() {
    if (Math.floor((this._player.today + 1) / MARCH_ROUND) === this.run.number) return;
    this.run = newRun(this._player);
    this.line.clear();
    this.tell();
    this.tellBuffs();
  }

  /** Which of the ways to go: it can be chosen once a run. */
  setOut(nModel: number) {
    const [first] = this._rowsOf(nModel);
    if (this.run.model || !first || this._player.level < first['等级|d']) return;
    this.run.model = nModel;
    this._enterFloor(1);
    this.tell();
  }

  climb() {
    const { lev, pos } = positionIn(this.run.levels);
    if (this.stageAt(lev, pos)?.nType !== HExpdStageType.PORTAL) return this._player.result('2.31', 1);
    this._enterFloor(this.run.floor + 1);
    this.tell();
  }

  /** Who goes one way leaves the others. */
  go(lev: number, stage: Stage): void {
    for (const other of this.run.levels[lev - 1].info) if (other !== stage) other.nType = HExpdStageType.ABANDONED;
    if (stage.nState === StageState.UNTOUCHED) stage.nState = StageState.BEGUN;
  }

  /** More while the event runs that comes again and again. */
  rewardOf(row: Row<'mydb_Expedition_tbl'>, isStrong: boolean): string {
    const [usual, more] = isStrong
      ? [row['精英奖励|s'], row['循环活动精英奖励|s']]
      : [row['普通奖励|s'], row['循环活动普通奖励|s']];
    return (this._isLoop && more) || usual;
  }

  private get _isLoop(): boolean {
    return !!Events.of(this._player).get(LIMIT, LOOP).id;
  }

  offerBuffs(): void {
    const pool = [...this.talismans];
    const pick = () => takeOne(pool)['主键|d'];
    this.run.offers.push(Array.from({ length: OFFERED }, pick));
  }

  takeTalisman(pos: number) {
    const chosen = this.run.offers[0]?.[pos];
    if (chosen === undefined) return;
    this.run.buffs = [...this.run.buffs, chosen];
    this.run.offers.shift();
    this.tellBuffs();
  }

  heal(lifeOf: (life: number) => number): void {
    this.line.lives = new Map(Array.from(this.line.lives, ([id, life]) => [id, Math.min(1, lifeOf(life))]));
  }

  revive() {
    const player = this._player;
    const isHurt = ([id, life]: readonly [number, number]): boolean =>
      life < 1 && (player.heroes.has(id) || this.line.guests.has(id));
    if (![...this.line.lives].some(isHurt)) return player.result('2.54', 2);
    if (this.run.isFighting || !player.pay(`${player.setting(REVIVAL_ITEM)}_1`)) return player.result('2.54', 1);
    this.line.lives = new Map();
    this.tell();
  }

  /** Players of this level have gone the ways below their own. */
  settle(level: number): void {
    for (const [next] of [2, 3].map((model) => this._rowsOf(model)))
      if (next && level >= next['等级|d']) this.win(this._rowsOf(next['难度|d'] - 1).at(-1)!);
  }

  win(row: Row<'mydb_Expedition_tbl'>): void {
    const model = row['难度|d'];
    this._won.set(model, Math.max(row['关卡id|d'], this._won.get(model) ?? 0));
  }

  /** As much of the rest of the way as was won before, at once and with its prizes. */
  wipe(): number {
    const rows = this._rowsOf(this.run.model);
    const here = this._here;
    const left = rows.filter((row) => row['关卡id|d'] > here && row['关卡id|d'] <= this._sweepsTo);
    if (rows.filter((row) => row['关卡id|d'] > here).length < 2 || this.run.isFighting) return 2;
    const last = left.at(-1);
    if (!last) return 3;
    const isDone = last === rows.at(-1);
    for (let floor = this.run.floor; floor <= last['层|d']; floor++) {
      if (floor > this.run.floor) this._enterFloor(floor);
      this._pass(floor < last['层|d'] ? this.run.levels.length : last['级|d']);
    }
    // Who has arrived needs no talismans.
    if (isDone) this.run.offers = [];
    const items = left.map((row) => row['扫荡奖励|s']).filter(Boolean);
    const more = this._isLoop ? this._player.setting(FACTOR) - WHOLE : 0;
    this._player.did('expedition', left.length);
    this._player.send('28.43', { infos: this._player.earn(new Surplus().raise(items.join('|'), more)) });
    return 0;
  }

  /** Goes up to a level of this floor. Its strongest leave their talismans, too. */
  private _pass(level: number): void {
    const { floor, levels } = this.run;
    for (const { info } of levels.slice(positionIn(levels).lev, level)) {
      for (const other of info.slice(1)) other.nType = HExpdStageType.ABANDONED;
      const [stage] = info;
      const isBoss = stage.nType === HExpdStageType.BOSS;
      if (isBoss || stage.nType === HExpdStageType.ELITE) this.offerBuffs();
      stage.nState = StageState.DONE;
      if (isBoss && floor < FLOORS) stage.nType = HExpdStageType.PORTAL;
    }
  }

  /** Its row. */
  private get _here(): number {
    return this.floorRows[positionIn(this.run.levels).lev - 1]?.['关卡id|d'] ?? 0;
  }
  private get _sweepsTo(): number {
    return this._won.get(this.run.model) ?? this._rowsOf(this.run.model)[0]?.['关卡id|d'] ?? 0;
  }

  tell(): void {
    this.line.tell();
    this._tellHeroes();
    this.tellWay();
  }

  tellWay(): void {
    const player = this._player;
    const begun = Math.floor((player.today + 1) / MARCH_ROUND) * MARCH_ROUND - 1;
    player.send('2.29', {
      nID: this._here,
      nModel: this.run.model,
      nIndex: this.run.floor,
      Layers: this.run.levels,
      nSweep: this._sweepsTo,
      nSecVal: player.beginOf(begun + MARCH_ROUND) - player.now,
    });
  }

  tellBuffs(): void {
    this._player.send('2.40', { allItems: this.run.buffs, waitGetItems: this.run.offers[0] ?? [] });
  }

  stageAt(lev: number, pos: number): Stage | undefined {
    return this.run.levels[lev - 1]?.info[pos];
  }

  get floorRows() {
    return this._rowsOf(this.run.model).filter((row) => row['层|d'] === this.run.floor);
  }

  private _tellHeroes(): void {
    const stateOf = (id: number) => ({ hpnow: Math.ceil(this.line.lifeOf(id) * WHOLE), hpMax: WHOLE });
    const myHeros = [...this.line.lives.keys()].flatMap((id) => {
      const hero = this._player.heroes.get(id);
      if (!hero) return [];
      const { cardid, insqua, lev, task } = this._player.lifted(hero);
      const shown = { cardonlyid: id, cardid, cardlev: lev, cardqualev: insqua, startask: task };
      return [{ hero: shown, hireOnlyId: 0, ...stateOf(id) }];
    });
    const hireHrros = Array.from(this.line.guests, ([cardonlyid, guest]) => ({
      hero: { cardonlyid, cardid: guest.cardid, cardlev: guest.lev, cardqualev: guest.insqua },
      hireOnlyId: guest.owner,
      hireScoreVal: this.powers.get(cardonlyid) ?? 0,
      ...stateOf(cardonlyid),
    }));
    this._player.send('2.33', { funcType: 0, myHeros, hireHrros });
  }

  private _rowsOf(model: number) {
    return this._rows.filter((row) => row['难度|d'] === model);
  }

  /** The levels of a floor as its rows have them. */
  private _enterFloor(floor: number): void {
    this.run.floor = floor;
    this.run.levels = this.floorRows.map((row, i) => ({
      info: row['关卡信息|s']
        .split('|')
        .map((type) => ({ nType: Number(type), nState: i ? StageState.UNTOUCHED : StageState.DONE })),
    }));
  }
}
