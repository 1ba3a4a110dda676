/*
 * Carries out what "2.206" asks for at a building. `operate` finds the handler by kind, and its
 * answer is either a result code or items to be given. Handlers change the building or its workers
 * themselves, but leave rising, gathering and telling to `HomeBuildings`, which runs after each of
 * them. A building's `time` is the second at which its next level is due, and 0 while nothing is
 * being built.
 */
import type { pbBuildingInfo } from '#netData';
import type { Player } from '#sample';
import { busyCode, Yard } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { Operate, shortened } from '../homeRules';
import type { HomeBuildings } from './HomeBuildings';
import type { HomeWorkers } from './HomeWorkers';
import { Worker } from './HomeWorkers';

/** Results of "2.206". */
const Ret = {
  DONE: 0,
  CLOSED: 1,
  TOO_FEW: 2,
  LAST: 3,
  BUSY: 4,
  NOT_BUILDING: 5,
  NOTHING: 6,
  NO_PLACE: 7,
  NO_WORKER: 8,
  NO_GUILD: 9,
  NO_CALLS: 10,
} as const;
/** Global parameter: seconds that end for free. */
const FREE = 1351; // 家园剩余多少秒内可以免费完成
/** Global parameter: seconds that a helper saves. */
const SAVES = 1352; // 同门帮一次忙缩短的秒数
/** Global parameter: calls a day. */
const CALLS = 1353; // 家园每日求助次数

/** Of "2.206". */
type Asked = {
  readonly param1: number;
  readonly param2: number;
  readonly param3: readonly { readonly itemid: number; readonly itemcount: unknown }[];
  readonly param4: number;
};

/** Items for what was done, or one of `Ret`. */
type Answer = number | { readonly items: string };

/** What a player has done at a building. */
export class HomeOrders {
  private readonly _yard = Yard.of(this._player);
  private readonly _cards = this._player.table('mydb_jiayuanjiasu_tbl');
  private readonly _answers: Readonly<{ [kind: number]: (building: pbBuildingInfo, asked: Asked) => Answer }> = {
    [Operate.LEVEL_UP]: (building) => this._levelUp(building),
    [Operate.SPEED]: (building, asked) => this._speedUp(building, asked),
    [Operate.PLACE]: (building, asked) => this._place(building, asked),
    [Operate.REMOVE]: (building, asked) => this._remove(building, asked),
    [Operate.COLLECT]: (building) => this._buildings.collect(building) ?? Ret.NOTHING,
    [Operate.ASK_GUILD]: (building) => this._askGuild(building),
    [Operate.HELP_GUILD]: () => this._helpGuild(),
  };

  constructor(
    private readonly _player: Player,
    private readonly _workers: HomeWorkers,
    private readonly _buildings: HomeBuildings,
  ) {}

  operate(asked: Asked & { readonly building: number; readonly operate: number }): void {
    const buildings = this._buildings;
    const { building: type, operate: kind } = asked;
    const building = this._yard.at(type);
    const answer = this._answers[kind];
    if (!building || !answer) return;
    // Helping the guild isn't about this building, so its lock doesn't matter there; the building
    // named must exist all the same.
    const isOpen = kind === Operate.HELP_GUILD || buildings.isOpen(building);
    const result = isOpen ? answer(building, asked) : Ret.CLOSED;
    if (typeof result === 'number') this._player.result('2.206', result, { parm1: kind, parm2: type });
    else this._player.result('2.206', Ret.DONE, { parm1: kind, parm2: type, items: this._player.gain(result.items) });
    // The order counts: `finish` raises what is due, also a building whose time an order has just
    // brought down to now. Then `goOn` closes the time gathered at the old pace and takes up the
    // new one, and `tell` sends the outcome. This happens after refusals too.
    buildings.finish();
    buildings.goOn();
    buildings.tell();
  }

  /** Building goes on while the player is away. */
  private _levelUp(building: pbBuildingInfo): number {
    const next = this._yard.rowOf(building, 1);
    if (!next) return Ret.LAST;
    if (building.time) return Ret.BUSY;
    if (this._buildings.isHeldBack(building)) return Ret.CLOSED;
    // Paid after all other checks, so that a refusal costs nothing.
    if (!this._player.pay(next['升级消耗|s'])) return Ret.TOO_FEW;
    building.time =
      this._player.now + shortened(next['升级需要时间|d'], this._player.privilege(eTeQuanType.JIAYUAN_BUILDING_TIME));
    return Ret.DONE;
  }

  /** With cards that save time, or for free near the end. */
  private _speedUp(building: pbBuildingInfo, { param3 }: Asked): number {
    const player = this._player;
    if (!building.time) return Ret.NOT_BUILDING;
    // Without cards it is free, but only with less than the set time to go: at a setting of 300,
    // 299 seconds left pass and 300 do not.
    if (!param3.length && building.time - player.now >= player.setting(FREE)) return Ret.TOO_FEW;
    let cost = '';
    let saved = 0;
    for (const { itemcount, itemid } of param3) {
      const card = this._cards.find((row) => row['ID|d'] === itemid);
      const count = Number(itemcount);
      // One bad entry refuses the whole order before anything is paid. Zero, negative or broken
      // counts would otherwise spoil both the cost and the time saved.
      if (!card || !Number.isSafeInteger(count) || count <= 0) return Ret.TOO_FEW;
      cost += `${cost && '|'}${card['道具ID|d']}_${count}`;
      saved += card['加速时间|d'] * count;
    }
    if (cost && !player.pay(cost)) return Ret.TOO_FEW;
    // Never earlier than now: with 500 seconds left, cards for 600 make it due at once, and cards
    // for 300 leave 200. `finish` in `operate` then raises it.
    building.time = cost ? Math.max(player.now, building.time - saved) : player.now;
    return Ret.DONE;
  }

  /** A hero or a beast goes to work. */
  private _place(building: pbBuildingInfo, { param1, param2, param4 }: Asked): number {
    const workers = this._workers;
    const row = this._yard.rowOf(building);
    const kind = row?.['上阵类型|d'] ?? 0;
    const id = kind === Worker.PETS ? param2 : param1;
    // Places count from 0. A fraction such as 0.5 would pass the range but match nobody's place,
    // so `place` would add a worker without replacing one.
    if (!kind || !Number.isInteger(param4) || param4 < 0 || param4 >= workers.placesOf(building)) return Ret.NO_PLACE;
    if (!workers.canWork(kind, id)) return Ret.NO_WORKER;
    const busy = kind === Worker.HEROES && busyCode(this._player, [id], 'workAtHome');
    if (busy) return busy;
    workers.place(building, kind, id, param4);
    return Ret.DONE;
  }

  private _remove({ heroid, petid }: pbBuildingInfo, { param1, param2 }: Asked): number {
    const [kind, id] = param1 ? [Worker.HEROES, param1] : [Worker.PETS, param2];
    // Checked against this building's own list, because `dismiss` takes the worker out of
    // whichever building has it.
    if (!(kind === Worker.PETS ? petid : heroid).some(({ itemid }) => itemid === id)) return Ret.NO_WORKER;
    this._workers.dismiss(kind, id);
    return Ret.DONE;
  }

  private _askGuild(building: pbBuildingInfo): number {
    const player = this._player;
    const buildings = this._buildings;
    if (!building.time) return Ret.NOT_BUILDING;
    if (!buildings.calls.isMember) return Ret.NO_GUILD;
    if (buildings.calls.asked >= player.setting(CALLS) + player.privilege(eTeQuanType.JIAYUAN_TIMES))
      return Ret.NO_CALLS;
    // Kept for later, when the functions below run: once the building has risen, its level
    // differs, and the call counts as over even if the next level is already being built.
    const { level } = building;
    // It rises on time also while the player is away: help would only put that off.
    const isOver = (): boolean => building.level !== level || building.time <= player.now;
    // Help arrives outside `operate`, so the callback has to finish and tell by itself. With 40
    // seconds left and 60 saved, the building is due now and rises at once.
    buildings.calls.ask(building, isOver, () => {
      building.time = Math.max(player.now, building.time - player.setting(SAVES));
      buildings.finish();
      buildings.tell();
    });
    return Ret.DONE;
  }

  private _helpGuild(): Answer {
    const items = this._buildings.calls.helpAll();
    return items === null ? Ret.NOTHING : { items };
  }
}
