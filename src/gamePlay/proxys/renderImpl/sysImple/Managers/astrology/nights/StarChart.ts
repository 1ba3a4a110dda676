/*
 * Keeps a player's draws for the sample: the lottery, the winners and the event that resets both.
 * Prizes follow from `_level`, which is fixed once and stays until the event is over, so a player
 * who rises in level meanwhile keeps the same pool.
 */
import type { Chance, Player } from '#sample';
import { chancesIn, event, Lottery, Winners } from '#sample';
import { RingKind } from '../RingKind';
import { StarRet } from './StarRet';

const DRAWS = 104;
const ITEM = 67004001; // 观星用的道具
const FREE = 67004002; // 观星每日免费次数
const CYCLE = 67004004; // 观星这么多次，内圈必有一颗

/** The rings of the chart. What they hold follows from the level that a player had on the first look. */
export class StarChart {
  private _level = 0;
  readonly lottery = new Lottery(this._player, {
    item: this._player.setting(ITEM),
    free: this._player.setting(FREE),
    // Read on demand, since `_level` is still 0 while the fields are set up.
    chances: () => this._chances,
    sure: () => ({ after: this._player.setting(CYCLE), prizes: this._ringOf(RingKind.INNER) }),
  });
  readonly winners = new Winners(this._player, 'stars', () => this._chances);
  readonly event = event(this._player, this._type, DRAWS, {
    waits: () => this.lottery.hasFree,
    invites: () => this.lottery.hasItems,
    over: () => {
      this._level = 0;
      this.lottery.over();
      this.winners.over();
    },
  });

  constructor(
    private readonly _player: Player,
    private readonly _type: number,
  ) {}

  /** 0 before the first look. */
  get level(): number {
    return this._level;
  }

  fix(): number {
    if (this._level) return StarRet.FIXED;
    this._level = this._player.level;
    return 0;
  }

  /** What was drawn, or the code of a refusal. */
  draw(draws: number): string | number {
    // A draw without a first look fixes the level, too; if it is fixed already, the code is
    // ignored.
    this.fix();
    const { prizes, refused } = this.lottery.draw(draws);
    if (refused) return refused === 'full' ? StarRet.FULL : StarRet.SHORT;
    this.winners.add(prizes);
    return prizes.map(({ count, item }) => `${item}_${count}`).join('|');
  }

  private get _chances(): Chance[] {
    return [...this._ringOf(RingKind.INNER), ...this._ringOf(RingKind.OUTER)];
  }

  private _ringOf(ring: number): Chance[] {
    const rows = this._player.table('mydb_zhanxingchoujiang_tbl');
    // Takes the first row whose limit reaches the level, so rows must stand in rising order: with
    // limits 40 and 60, level 41 gets the second.
    const row = rows.find((each) => each['类型|d'] === ring && this._level <= each['等级限制|d']);
    return chancesIn(row?.['占星奖励|s'] ?? '');
  }
}
