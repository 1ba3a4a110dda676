import type { Player, Row } from '#sample';
import { CONTESTS, postOf, towerOf } from '#sample';
import { Climbers, momentOf } from './Climbers';
import { HelpBoard } from './HelpBoard';
import { PLAYS } from './pagodaRules';
import { RunShop } from './RunShop';

/** Seconds that a plea stands. */
export const PLEA = 8 * 3600;
const SEASON_PRIZE = 1;
const RANKED = 50;
export type Floor = Row<'mydb_bazhezhita_tbl'>;

/** How far a player has come in this season of the tower. */
export class TowerRun {
  readonly floors = this._player.table('mydb_bazhezhita_tbl');
  readonly climbers = Climbers.of(this._player);
  readonly board = HelpBoard.of(this._player);
  season = 0;
  /** Whether the tower was open when the client last heard of it. */
  runs = false;
  /** The last floor that was won in this season. */
  floor = 0;
  /** The highest that was ever won. */
  private _best = 0;
  points = 0;
  /** Floors that can still be tried today. */
  plays = PLAYS;
  /** When the player last asked for help, and when a robot gives it. */
  asked = 0;
  helpAt = 0;
  readonly shop = new RunShop(this._player, () => this._starsOf(this.floor));

  constructor(private readonly _player: Player) {}

  get now() {
    return Climbers.season(this._player);
  }

  floorAt(floor: number): Floor | undefined {
    return this.floors.find((row) => row['层数|d'] === floor);
  }

  /** Whether a new season has begun. What the one before has brought comes by mail. */
  turn(): boolean {
    const player = this._player;
    const { number } = this.now;
    if (number === this.season) return false;
    towerOf(player).settle();
    const place = this.season ? this.climbers.placeOf(player, this.season) : 0;
    const prizes = player.table('mydb_bazhezhitajiangli_tbl_utf8').filter((row) => row['类型|d'] === SEASON_PRIZE);
    const prize = place > 0 && prizes.find((row) => row['排名|d'] >= place);
    if (prize)
      postOf(player).send(player, {
        title: '霸主之塔赛季奖励',
        text: `上个赛季你到了第${this.floor}层，排在第${place}名。${prize['奖励描述|s']}。`,
        items: prize['奖励内容|s'].replaceAll(',', '_').replaceAll(';', '|'),
      });
    this.season = number;
    this._forget();
    return true;
  }

  /** A floor is won for the first time. */
  clear(row: Floor): void {
    this.floor = row['层数|d'];
    this._best = Math.max(this._best, this.floor);
    this.plays = Math.max(0, this.plays - 1);
    this.points += row['排名积分|d'];
    this.shop.coins += row['通关英雄币|d'];
    this.shop.refreshes++;
    if (this.asked) this.board.drop(this._player.id);
    this.helpAt = 0;
    this.climbers.note(this.season, this._player, this.floor, this.points);
    this._player.did('pass11');
  }

  tellInfo(): void {
    const { begin, isOpen, left } = this.now;
    this.runs = isOpen;
    const contest = CONTESTS.map((after) => begin + after - this._player.now).find((after) => after > 0) ?? 0;
    this._player.send('31.174', {
      leftplaynum: isOpen && this.floorAt(this.floor + 1) ? this.plays : 0,
      floor: this.floor,
      maxfloor: this._best,
      lefttime: isOpen ? left : 0,
      contesttime: contest,
      asktime: Math.max(0, this.asked + PLEA - this._player.now),
    });
  }

  tellShop(): void {
    this._player.send('31.176', this.shop.state);
  }

  tellRanks(): void {
    const player = this._player;
    const list = this.climbers.ranked(this.season, momentOf(this.now, player.now));
    const rows = list.map(
      ({ floor: index, frame: headframeid, id: onlyId, look: headId, name: szname, points: playVal }, i) => ({
        rank: i + 1,
        szname,
        onlyId,
        playVal,
        headId,
        headframeid,
        index,
      }),
    );
    const { frame: headframeid, id: onlyId, look: headId, name: szname } = player;
    const none = { rank: 0, szname, onlyId, playVal: this.points, headId, headframeid };
    const myInfo = rows.find(({ onlyId }) => `${onlyId}` === `${player.id}`) ?? { ...none, index: this.floor };
    player.send('31.175', { myInfo, infos: rows.slice(0, RANKED) });
  }

  private _starsOf(floor: number): number[] {
    return (this.floorAt(floor)?.['解锁刷新英雄|s'] ?? '').split('|').map(Number);
  }

  private _forget(): void {
    this.floor = this.points = this.asked = this.helpAt = 0;
    this.plays = PLAYS;
    this.board.drop(this._player.id);
    this.shop.begin();
  }
}
