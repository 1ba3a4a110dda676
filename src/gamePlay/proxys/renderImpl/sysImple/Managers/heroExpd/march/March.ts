import type { Peddler, Player, Row } from '#sample';
import { Events, FullLine, takeOne } from '#sample';
import { HExpdStageType } from '../HExpdStageType';
import { FLOORS, LEAST_LEVEL, MARCH_ROUND, positionIn, REVIVAL_ITEM, StageState } from '../marchRules';
import type { TavernGuest } from '../tavernGuests';

/** The number of its line-up among those whose heroes keep their life. */
const LINE = 1;
const OFFERED = 3;
/** Type and sub type of the event that makes the way worth more. */
const LIMIT = 2;
const LOOP = 27;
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
    const isLoop = !!Events.of(this._player).get(LIMIT, LOOP).id;
    const [usual, more] = isStrong
      ? [row['精英奖励|s'], row['循环活动精英奖励|s']]
      : [row['普通奖励|s'], row['循环活动普通奖励|s']];
    return (isLoop && more) || usual;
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

  /** The rest of the way at once, with its prizes. */
  wipe(): number {
    const left = this._rowsOf(this.run.model).filter(
      (row) => row['关卡id|d'] > (this.floorRows[positionIn(this.run.levels).lev - 1]?.['关卡id|d'] ?? 0),
    );
    if (left.length < 2 || this.run.isFighting) return 2;
    const items = left.map((row) => row['扫荡奖励|s']).filter(Boolean);
    this._enterFloor(FLOORS);
    for (const { info } of this.run.levels) {
      for (const [i, stage] of info.entries()) {
        if (i) stage.nType = HExpdStageType.ABANDONED;
        else stage.nState = StageState.DONE;
      }
    }
    this.run.offers = [];
    this._player.did('expedition', left.length);
    this._player.send('28.43', { infos: this._player.earn(items.join('|')) });
    return 0;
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
      nID: this.floorRows[positionIn(this.run.levels).lev - 1]?.['关卡id|d'] ?? 0,
      nModel: this.run.model,
      nIndex: this.run.floor,
      Layers: this.run.levels,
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
