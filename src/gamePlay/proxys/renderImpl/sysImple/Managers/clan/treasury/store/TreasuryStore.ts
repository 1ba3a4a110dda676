import type { Guild, Player } from '#sample';
import { TreasuryMove } from '../TreasuryMove';

/** Seconds for which things stay. */
const STAYS = 30 * 86_400;
const LOGS = 60;
/** One in so many kinds is there from the beginning. */
const KINDS = 3;
/** So many lots of it. */
const LOTS = 3;

interface Log {
  readonly logtype: number;
  readonly itemid: number;
  readonly itemnum: number;
  readonly logtime: number;
  readonly playername: string;
}

/** What lies in the treasury of one guild, and what was moved there. */
export class TreasuryStore {
  logs: readonly Log[] = [];
  private readonly _stock = new Map<number, { count: number; readonly until: number }>();

  static of(guild: Guild, player: Player): TreasuryStore {
    return guild.state('treasury', () => {
      const store = new TreasuryStore();
      const lots = player.table('mydb_guildbaoku_tbl');
      for (const row of lots.filter((_, i) => (i + guild.id) % KINDS === 0))
        store.add(row['item|d'], LOTS * row['treasuryItemCnt|d'], TreasuryMove.GIFT, player.now);
      // They were there before anybody looked.
      store.logs = store.logs.map((log) => ({ ...log, logtime: guild.founded }));
      return store;
    });
  }

  get entries() {
    return [...this._stock.keys()].flatMap((item) => this.entryOf(item) ?? []);
  }

  entryOf(item: number) {
    const held = this._stock.get(item);
    return held ? { itmeid: item, itemnum: held.count, endtick: held.until } : null;
  }

  countOf(item: number, now: number): number {
    const held = this._stock.get(item);
    return held && held.until > now ? held.count : 0;
  }

  add(item: number, count: number, move: number, now: number, name = ''): void {
    this._stock.set(item, { count: this.countOf(item, now) + count, until: now + STAYS });
    this._log(move, item, count, now, name);
  }

  /** What is left stays no longer for that. */
  take(item: number, count: number, now: number, name: string): void {
    this._stock.get(item)!.count -= count;
    this._log(TreasuryMove.TAKEN, item, count, now, name);
  }

  private _log(logtype: number, itemid: number, itemnum: number, logtime: number, playername: string): void {
    this.logs = [{ logtype, itemid, itemnum, logtime, playername }, ...this.logs].slice(0, LOGS);
  }
}
