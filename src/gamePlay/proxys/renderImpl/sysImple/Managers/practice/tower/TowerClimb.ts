/*
 * Answers one player's requests in the tower: battles for floors, sweeps of floors already passed,
 * and claims of targets. The floor table and the top floor are read from the books, while sweeps
 * and repeated battles spend the same tries. A refusal comes back as a code before anything is
 * changed. A battle settles later, in the callback given to play, so what was true at the request
 * is compared there with the books as they then are.
 */
import type { pbFightResult } from '#netData';
import type { Player } from '#sample';
import { asList, Tries, vipExtra } from '#sample';
import { sweepRule, TOWER_TEAMS, VIP_SWEEPS } from '../TowerAsk';
import type { TowerBooks } from './TowerBooks';

/** Codes of "16.27", "16.34" and "16.35". */
const Battle = { FLOOR_FIRST: 1, NO_TRIES: 2, NO_HEROES: 3, CLOSED: 5 } as const;
const Sweep = { FLOOR_FIRST: 1, NO_TRIES: 2 } as const;
const Claim = { FLOOR_FIRST: 1, CLAIMED: 2 } as const;

/** Battles for the floors, sweeps, and what was reached. */
export class TowerClimb {
  private readonly _targets = this._player.table('mydb_shilianzhitamubiao_tbl');
  private readonly _tries = new Tries(this._player, sweepRule, () => ({
    buys: vipExtra(this._player, VIP_SWEEPS),
  }));
  /**
   * Index of the last claimed target, also used as the start of the next slice: with 2 claimed, a
   * claim of 5 takes rows 3 to 5. This needs the index column to count the rows from 1.
   */
  private _claimed = 0;

  constructor(
    private readonly _player: Player,
    private readonly _books: TowerBooks,
  ) {}

  sync(): void {
    this._player.send('16.25', {
      ...this._counts(),
      buyedtime: this._tries.bought,
      wipetime: this._tries.used,
      targetindex: this._claimed,
      rankinfo: { infos: this._books.ranking() },
    });
  }

  /** The code of a refusal, or 0 when the battle has begun. */
  challenge(index: number): number {
    const player = this._player;
    const books = this._books;
    const floor = books.floors[index - 1];
    if (!floor || index > books.top + 1) return Battle.FLOOR_FIRST;
    if (floor['开服天数|d'] + 1 > player.serverDay) return Battle.CLOSED;
    // An id of 0 means no battle for that team. The place left after the filter picks the team, so
    // a third battle needs a second one before it.
    const fights = [floor['副本编号|d'], floor['二队副本编号|d'], floor['三队副本编号|d']].filter((id) => id > 0);
    // The first team is the main one until it has heroes of its own.
    if (fights.some((_, i) => i > 0 && !player.teams[TOWER_TEAMS[i]].infos.length)) return Battle.NO_HEROES;
    const isNext = index > books.top;
    // The next floor costs no try. This check stands last because take() spends one, and an
    // earlier refusal must not.
    if (!isNext && !this._tries.take()) return Battle.NO_TRIES;
    const records = fights.map((insid, i) => player.fight(insid, TOWER_TEAMS[i]));
    const [{ id, time }] = player.lastFights;
    player.did('towerFight');
    const found = [...player.found()];
    player.play(records, (iswin) => {
      // With top 4, floor 5 asked for twice has isNext true both times. The first win pays and
      // raises the top to 5; at the second isFirst is false, so nothing is paid.
      const isFirst = index === books.top + 1;
      // Asked for twice in a row, the next floor pays once.
      const pays = iswin && isFirst === isNext;
      const items = pays ? floor[isFirst ? '首通奖励|s' : '通关奖励|s'] : '';
      if (iswin) books.remember(index, records as Partial<pbFightResult>[], { id, time });
      if (iswin && isFirst) books.rise(index);
      const prizeitems = [...asList(items), ...found];
      const tell = () => player.send('16.30', { ...this._counts(), iswin, prizeitems, insid: fights.at(-1) });
      return { items, result: { items: found }, tell };
    });
    return 0;
  }

  sweep(index: number) {
    const floor = this._books.floors[index - 1];
    if (!floor || index > this._books.top) return { thecode: Sweep.FLOOR_FIRST };
    if (!this._tries.take()) return { thecode: Sweep.NO_TRIES };
    this._player.did('towerFight');
    return { daywipetime: this._tries.used, prizeitems: this._player.earn(floor['扫荡奖励|s']) };
  }

  /** All up to this one: they are claimed in their order. */
  claim(index: number) {
    const due = this._targets.slice(this._claimed, index);
    if (index <= this._claimed) return { thecode: Claim.CLAIMED };
    // every() is true for an empty list, so the length check refuses an index past the last row
    // once all are claimed.
    const isReached = due.length > 0 && due.every((row) => row['目标参数|d'] <= this._books.top);
    if (!isReached) return { thecode: Claim.FLOOR_FIRST };
    // Taken from the last row found, since the index asked for may lie beyond the table.
    this._claimed = due.at(-1)!['索引|d'];
    return { theindex: this._claimed, prizeitems: this._player.gain(due.map((row) => row['奖励|s']).join('|')) };
  }

  buy(): void {
    const code = { done: 0, none: 1, poor: 2 }[this._tries.buy()];
    this._player.result('16.33', code, { parm1: this._tries.bought });
  }

  private _counts() {
    return { donetime: this._tries.used, topfloor: this._books.top };
  }
}
