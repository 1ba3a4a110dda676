/*
 * Keeps a player's counts for the day and the season, and pays out what places and fights bring.
 * Days are closed by startDay and seasons by settle, both by mail, while claim hands over chests
 * during the season. ArenaFights raises the counts and ArenaBoard fills the worships, so both
 * objects are emptied in place and never replaced.
 */
import type { Answer } from '#game';
import type { Player } from '#sample';
import { Contest, giveLooks, heraldOf, News, postOf } from '#sample';

/** Points of who begins. */
export const FIRST = 1000;

/**
 * Hides TypeScript's own Record within this module.
 */
type Record = NonNullable<Answer<'16.18'>['infos']>[number];

/** Where a player stands in a week's season, and what that brings. */
export class ArenaSeason {
  /**
   * Starting points grow with the square of the share: 0.5 gives 1300, and 1 gives 2200.
   */
  readonly contest = Contest.of<Record>(this._player, 'arena', {
    begin: (share) => Math.round(FIRST + 1200 * share ** 2),
  });
  private readonly _rewards = this._player.table('mydb_jingjichangjiangli_tbl');
  private readonly _boxes = this._player.table('mydb_jingjichangzhoujiangli_tbl');
  readonly today = { fights: 0, worshipped: new Set<string>() };
  readonly season = { number: this.contest.season.number, fights: 0, boxes: 0 };

  constructor(private readonly _player: Player) {}

  /**
   * Place 0 means that the player has not joined: no mail, but the day's counts are emptied all
   * the same.
   */
  startDay(): void {
    const place = this.contest.placeOf(this._player);
    Object.assign(this.today, { fights: 0, worshipped: new Set() });
    if (place > 0) this._reward(place, '每日奖励|s');
    if (place === 1) heraldOf(this._player).celebrate(this._player, News.FIRST_IN_ARENA, place);
    this.settle();
  }

  /** A new season: what the last one has brought. */
  settle(): void {
    const player = this._player;
    // Makes repeated calls harmless: once the number is taken over, nothing is paid again until
    // the season changes.
    if (this.contest.season.number === this.season.number) return;
    // Has to come before the counts are emptied, since the chests due are worked out from them.
    postOf(player).sendUnclaimed(player, '论剑台宝箱', this._giftsOf(this._dueBoxes()));
    Object.assign(this.season, { number: this.contest.season.number, fights: 0, boxes: 0 });
    const place = this.contest.takeDue(player);
    if (place <= 0) return;
    giveLooks(player, place, { title4: 1, frame7: 3, title5: 10, bubble5: 10 });
    // Its last day ends with it.
    this._reward(place, '每日奖励|s');
    this._reward(place, '赛季奖励|s');
  }

  /**
   * Needs rows in rising order. With rows for 4 and 10, place 7 gets that of 10; place 0 and
   * places past the table get the last row.
   */
  rewardAt(place: number) {
    return this._rewards.find((row) => place > 0 && row['ID|d'] >= place) ?? this._rewards.at(-1)!;
  }

  /** All boxes that enough fights have opened. */
  claim(): void {
    const open = this._dueBoxes();
    if (!open.length) {
      // Code 1 while the first chest is still out of reach, code 2 when those reached have been
      // claimed.
      this._player.send('16.17', { thecode: this.season.fights < this._boxes[0]['次数|d'] ? 1 : 2 });
      return;
    }
    // The last ID stands for all chests up to it, so the table must rise here, too.
    this.season.boxes = open.at(-1)!['ID|d'];
    const prizeitems = this._player.gain(this._giftsOf(open));
    this._player.send('16.17', { index: this.season.boxes, prizeitems });
  }

  private _reward(place: number, column: '每日奖励|s' | '赛季奖励|s'): void {
    const isDaily = column === '每日奖励|s';
    postOf(this._player).send(this._player, {
      title: isDaily ? '论剑台每日奖励' : '论剑台赛季奖励',
      text: isDaily ? `昨夜收钟时，你站在第${place}名。` : `这一季你停在第${place}名。擂台扫净了，新一季开始。`,
      items: this.rewardAt(place)[column],
    });
  }

  /**
   * With chests at 5, 10 and 20 fights, 12 fights open two; once claimed, nothing is due before
   * the twentieth.
   */
  private _dueBoxes() {
    return this._boxes.filter((row) => row['ID|d'] > this.season.boxes && row['次数|d'] <= this.season.fights);
  }

  private _giftsOf(due: typeof this._boxes): string {
    return due.map((row) => row['奖励|s']).join('|');
  }
}
