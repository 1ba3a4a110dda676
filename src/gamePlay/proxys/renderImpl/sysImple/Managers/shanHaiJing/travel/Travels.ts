import type { Asked as Request } from '#game';
import type { Player } from '#sample';
import { draw, takeOne } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import type { Asked } from '../quiz/asked';
import { newQuestion } from '../quiz/asked';
import {
  ENERGY,
  ENERGY_A_TRAVEL,
  ENERGY_SECONDS,
  EVENT_WAITS,
  MOST_ENERGY,
  meets,
  QUESTIONS,
  TEAM,
} from '../seasRules';
import type { Area, Happening, SeasMap } from './SeasMap';
import { listOf, Status, Task } from './SeasMap';

const Go = { CLOSED: 1, DONE: 2, TIRED: 3, NO_PRIVILEGE: 4, AUTO: 5, NOTHING: 6 } as const;
const Fight = { GONE: 1, UNWANTED: 2, NOBODY: 3 } as const;
/** What was met before comes back less often. */
const AGAIN = 0.25;

/** Where the energy leads: travels of the player, and those that go on without them. */
export class Travels {
  /** The chapter that is travelled without the player, and what that has brought. */
  private _chapter = 0;
  private readonly _found = new Map<string, number>();
  /** Until when energy has come back; 0 before the first travel was possible. */
  private _rested = 0;

  constructor(
    private readonly _player: Player,
    private readonly _map: SeasMap,
  ) {}

  /** The first travel begins with all energy. */
  setOut(): void {
    if (this._rested) return;
    this._rested = this._player.now;
    this._player.gain(`${ENERGY}_${MOST_ENERGY}`);
  }

  /** Energy that has come back since the last time, and where it has led. */
  rest(): void {
    const player = this._player;
    let went = false;
    if (this._chapter && !player.privilege(eTeQuanType.ETQT_SHJ_AUTO_TRAVEL)) {
      // Who was away has travelled as long as the privilege lasted.
      went = this._restUntil(this._lastGuided);
      this._chapter = 0;
      this.tell();
    }
    if (this._restUntil(player.now)) went = true;
    if (!went) return;
    // A chapter that ends is celebrated as long as the travel still goes on.
    this._map.tell();
    this.tell();
  }

  /** Gives whether it has led anywhere. */
  private _restUntil(time: number): boolean {
    const player = this._player;
    let went = false;
    let got = Math.max(0, Math.floor((time - this._rested) / ENERGY_SECONDS));
    this._rested += got * ENERGY_SECONDS;
    while (got > 0) {
      const more = Math.min(got, Math.max(0, MOST_ENERGY - player.count(ENERGY)));
      if (more) player.gain(`${ENERGY}_${more}`);
      got -= more;
      if (!this._walk(time)) break;
      went = true;
    }
    return went;
  }

  /** The last second of the privilege to travel without looking, once it is over. */
  private get _lastGuided(): number {
    const { privileges } = this._player;
    const seconds = Array.from(privileges.values(), (end) => end - 1);
    return Math.max(0, ...seconds.filter((at) => this._player.privilege(eTeQuanType.ETQT_SHJ_AUTO_TRAVEL, at)));
  }

  /** Travels on, sets out without the player, or takes what that has brought. */
  go({ auto: byItself, chapter }: Request<'2.190'>): number {
    const map = this._map;
    if (byItself && !chapter) {
      this._chapter = 0;
      this.tell();
      return 0;
    }
    if (!chapter) return this._take();
    if (!map.isOpen(chapter)) return Go.CLOSED;
    if (map.isDone(chapter)) return Go.DONE;
    if (byItself && !this._player.privilege(eTeQuanType.ETQT_SHJ_AUTO_TRAVEL)) return Go.NO_PRIVILEGE;
    if (byItself) {
      this._chapter = chapter;
      this.tell();
      if (this._walk()) {
        map.tell();
        this.tell();
        return 0;
      }
    } else {
      if (this._chapter) return Go.AUTO;
      if (this._player.count(ENERGY) < this._cost) return Go.TIRED;
      this._travel(chapter);
    }
    map.tell();
    return 0;
  }

  fight({ event }: Request<'2.195'>): number {
    const player = this._player;
    const map = this._map;
    const wait = map.waiting.get(event);
    if (wait?.row['任务类型|d'] !== Task.BEAST) return Fight.GONE;
    const { area, row } = wait;
    const heroes = player.teams[TEAM].infos.flatMap(({ cardonlyid }) => {
      const hero = player.row('mydb_cardobj_tbl', player.heroes.get(cardonlyid)?.cardid ?? 0);
      return hero ? [{ sign: hero['英雄标识|d'], camp: hero['阵营|d'] }] : [];
    });
    if (!heroes.length) return Fight.NOBODY;
    if (!heroes.some((hero) => meets(listOf(row['任务限制|s']), hero))) return Fight.UNWANTED;
    player.play(player.fight(listOf(row['任务目标|s'])[0], TEAM), (win) => {
      // The same beast may have been fought twice; one that would have left meanwhile counts.
      if (!win || map.done.has(event)) return { tell: () => map.tell() };
      map.waiting.delete(event);
      const items = map.rewardOf(row);
      map.done.add(event);
      return {
        items,
        tell: () => {
          map.report(area, row, Status.DONE, true, items);
          map.tell();
        },
      };
    });
    return 0;
  }

  tell(): void {
    this._player.send('2.196', {
      autoTravelChapter: this._chapter,
      rewardsinfo: Array.from(this._found, ([itemid, itemcount]) => ({ itemid: Number(itemid), itemcount })),
    });
  }

  private _take(): number {
    if (!this._found.size) return Go.NOTHING;
    const items = Array.from(this._found, (entry) => entry.join('_')).join('|');
    this._found.clear();
    this._player.award(items);
    this.tell();
    return 0;
  }

  /** Goes on by itself as far as the energy leads; false when it didn't go at all. */
  private _walk(at = this._player.now): boolean {
    let went = false;
    while (this._chapter && this._player.count(ENERGY) >= this._cost) {
      this._travel(this._chapter, at);
      went = true;
      if (this._map.isDone(this._chapter)) this._chapter = 0;
    }
    return went;
  }

  private _travel(chapter: number, at = this._player.now): void {
    const player = this._player;
    const map = this._map;
    player.pay(`${ENERGY}_${this._cost}`);
    player.did('seasTravel');
    const { area, row } = this._happen(chapter);
    const id = row['任务id|d'];
    if (row['任务类型|d'] === Task.TRAVEL) {
      const first = !map.done.has(id);
      const items = map.rewardOf(row, at);
      map.done.add(id);
      if (!this._chapter) player.gain(items);
      else
        for (const [item, count] of items.split('|').map((entry) => entry.split('_')))
          this._found.set(item, (this._found.get(item) ?? 0) + Number(count));
      map.report(area, row, Status.DONE, first, items);
    } else {
      const questions = row['任务类型|d'] === Task.BEAST ? [] : this._questionsFor(row);
      const wait = { area, row, questions, expires: player.now + EVENT_WAITS };
      map.waiting.set(id, wait);
      map.report(area, row, Status.NEW, true, '', wait);
    }
  }

  private _happen(chapter: number): { area: Area; row: Happening } {
    const map = this._map;
    const all = map
      .areasOf(chapter)
      .flatMap((area) =>
        map.eventsOf(area).map((id) => ({ area, row: this._player.row('mydb_shanhairenwu_tbl', id)! })),
      );
    const isOld = ({ row }: (typeof all)[number]) => map.done.has(row['任务id|d']);
    // Beasts and questions that were dealt with don't come again.
    const possible = all.filter(
      (each) => each.row['任务类型|d'] === Task.TRAVEL || !(isOld(each) || map.waiting.has(each.row['任务id|d'])),
    );
    const chances = possible.map((each, item) => ({
      item,
      count: 1,
      weight: each.row['刷新权重|d'] * (isOld(each) ? AGAIN : 1),
    }));
    return possible[draw(chances, Math.random()).item];
  }

  private _questionsFor(row: Happening): Asked[] {
    const pool = listOf(row['任务目标|s']);
    return Array.from({ length: Math.min(QUESTIONS, pool.length) }, () => newQuestion(takeOne(pool)));
  }

  private get _cost() {
    return this._player.setting(ENERGY_A_TRAVEL);
  }
}
