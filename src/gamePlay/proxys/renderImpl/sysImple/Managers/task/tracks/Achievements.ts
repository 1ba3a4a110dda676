/*
 * Pays achievements once each, keeping only the set of claimed indexes, while progress comes from
 * the player's `done`. `follow` picks the rows that a deed concerns, and `claim` checks one row,
 * pays it and reports it; both send through `tell`.
 */
import type { Player } from '#sample';

/** What a player has reached for good, and was paid for. */
export class Achievements {
  private readonly _rows = this._player.table('mydb_chengjiu_tbl').filter((row) => row['任务类型|d'] === 1);
  private readonly _claimed = new Set<number>();

  constructor(private readonly _player: Player) {}

  tell(rows = this._rows): void {
    const infos = rows.map((row) => ({
      nIndex: row['索引|d'],
      nVal: this._player.done(row['目标类型|s']),
      nLog: Number(this._claimed.has(row['索引|d'])),
    }));
    // Deeds that no achievement asks for leave the list empty, and nothing is sent.
    if (infos.length) this._player.send('9.45', { infos });
  }

  follow(what: string): void {
    this.tell(this._rows.filter((row) => row['目标类型|s'] === what));
  }

  claim(index: number): void {
    const row = this._rows.find((each) => each['索引|d'] === index);
    if (!row || this._claimed.has(index) || this._player.done(row['目标类型|s']) < row['完成次数|d']) return;
    this._claimed.add(index);
    this._player.award(row['奖励|s']);
    this.tell([row]);
  }
}
