/*
 * Keeps one player's progress through the towers: the wave, the last floor won by camp, the score
 * and the tries of the day. A fight or sweep must pass a row of checks before it takes a try, and
 * returns 0 or a RaceRefusal code. A won floor is booked only in the callback given to play, which
 * checks again that it is still the next one. Once the camps with opening days have finished the
 * wave, all towers move on together.
 */
import type { Player } from '#sample';
import { asList, isUnlocked, Tries, weekdayOf } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { ANY_CAMP, RACE_FUNCTION, RACE_TEAM, raceTries } from '../raceTower';
import { RaceRefusal } from './RaceRefusal';

/** How far a player has come in the towers of the camps. When all towers of a wave are done, the next wave begins. */
export class RaceClimb {
  score = 0;
  private readonly _floors = this._player.table('mydb_zhongzuta_tbl');
  /** When the towers are open, by camp. */
  private readonly _days = new Map(
    this._player.table('mydb_zhongzutakaiqi_tbl').map((row) => [row['种族|d'], row['开放时间|s']]),
  );
  /**
   * The limits are handed over as a function, so they can be read anew when a privilege changes.
   */
  private readonly _tries = new Tries(this._player, raceTries, () => ({
    free: this._player.privilege(eTeQuanType.ETQT_ZZT_FREE),
    buys: this._player.privilege(eTeQuanType.ETQT_ZZT_BUY),
  }));
  /** The last floor of this wave that is won, by camp. */
  private readonly _cleared = new Map<number, number>();
  private _wave = 1;

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('16.62', {
      wave: this._wave,
      daybuytime: this._tries.bought,
      dayfighttime: this._tries.used,
      myScore: this.score,
      orders: [...this._cleared].map(([itemid, itemcount]) => ({ itemid, itemcount })),
    });
  }

  fight(race: number, order: number): number {
    const player = this._player;
    const floor = this._floorOf(race, order);
    // Floors are won in order: with floor 2 cleared, only order 3 passes. Floors already won are
    // left to sweep.
    if (!floor || order !== this._lastOf(race) + 1) return RaceRefusal.TOO_HIGH;
    if (!this._isOpen(race)) return RaceRefusal.CLOSED;
    const team = player.teams[RACE_TEAM].infos;
    if (!team.length) return RaceRefusal.NOBODY;
    // Heroes of ANY_CAMP count for each tower. For race 2, a team of camps 2, 2, 6 and 1 has three
    // that fit, enough for a floor that requires 3.
    const fitting = team.filter(({ cardonlyid }) => [race, ANY_CAMP].includes(this._campOf(cardonlyid))).length;
    if (fitting < floor['阵营要求|d']) return RaceRefusal.WRONG_CAMPS;
    // Taken after all other checks, so a refusal costs no try.
    if (!this._tries.take()) return RaceRefusal.NO_TRIES;
    const record = player.fight(floor['关卡id|d'], RACE_TEAM);
    player.did('towerFight');
    const result = { items: [...player.found()] };
    player.send('16.64', { prizeitems: [...(record.win ? asList(floor['通关奖励|s']) : []), ...result.items] });
    const tell = (): void => this.tell();
    player.play(record, (win) => {
      // A defeat costs no try.
      if (!win) this._tries.giveBack();
      // Asked for twice, it is won once.
      if (!win || floor['轮数|d'] !== this._wave || order !== this._lastOf(race) + 1) return { result, tell };
      this._cleared.set(race, order);
      this.score += floor['积分|d'];
      // Comes after the floor is booked, since it compares the cleared floors with the wave and
      // may empty them.
      this._turnWave();
      return { items: floor['通关奖励|s'], result, tell };
    });
    // The client learns of the taken try here; what the battle changes follows through the tell
    // that the callback returns.
    this.tell();
    return 0;
  }

  /**
   * Repeats a floor of the current wave that is already won. The reward is earned at once, without
   * a battle, and score and progress stay as they are.
   */
  sweep(race: number, order: number): number {
    const floor = this._floorOf(race, order);
    if (!floor || order > this._lastOf(race)) return RaceRefusal.TOO_HIGH;
    if (!this._isOpen(race)) return RaceRefusal.CLOSED;
    if (!this._tries.take()) return RaceRefusal.NO_TRIES;
    this._player.did('towerFight');
    this._player.send('16.65', { prizeitems: this._player.earn(floor['扫荡奖励|s']) });
    this.tell();
    return 0;
  }

  buy(): number {
    // Turns the outcome of buying into a code, where 0 means that it worked.
    return { done: 0, none: RaceRefusal.NO_BUYS, poor: RaceRefusal.TOO_POOR }[this._tries.buy()];
  }

  private _floorOf(race: number, order: number) {
    // _lastOf starts at 0, so without the lower bound a row numbered 0 could be swept before
    // anything is won.
    return this._floors.find(
      (row) => row['种族|d'] === race && row['轮数|d'] === this._wave && row['序号|d'] === order && order >= 1,
    );
  }

  private _lastOf(race: number): number {
    return this._cleared.get(race) ?? 0;
  }

  private _isOpen(race: number): boolean {
    const weekday = weekdayOf(this._player.today);
    // On Sunday, day 0, each tower is open whatever its row says. On other days '1_4' lets players
    // in on Monday and Thursday; a camp without a row stays shut.
    const isItsDay = weekday === 0 || (this._days.get(race) ?? '').split('_').includes(`${weekday}`);
    return isItsDay && isUnlocked(this._player, RACE_FUNCTION);
  }

  private _campOf(cardonlyid: number): number {
    const { cardid = 0 } = this._player.heroes.get(cardonlyid) ?? {};
    // An unknown hero or card gives -1, which fits no camp.
    return this._player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] ?? -1;
  }

  /** The next floors, as soon as nobody waits on the old ones. */
  private _turnWave(): void {
    const wave = this._floors.filter((row) => row['轮数|d'] === this._wave);
    // Compares the last floor with the number of floors, which relies on orders running from 1
    // without gaps: five floors are done at 5. A camp without floors in this wave is done at once.
    const isDone = (race: number): boolean => this._lastOf(race) >= wave.filter((row) => row['种族|d'] === race).length;
    const hasNext = this._floors.some((row) => row['轮数|d'] === this._wave + 1);
    // After the last wave nothing is cleared, so its floors can still be swept.
    if (!hasNext || ![...this._days.keys()].every(isDone)) return;
    this._wave++;
    this._cleared.clear();
  }
}
