/*
 * Keeps one player's week: the difficulty, the stars won in each stage and the gifts claimed for
 * them. `turn` has to run before `tell` whenever a day may have begun, since it alone starts a new
 * week. Fights write their wins straight into `won`, and the star total is counted from it each
 * time, so claims, letters and ranking agree.
 */
import type { Player } from '#sample';
import { postOf, starsOf } from '#sample';
import { StarClaim } from '../castRules';
import type { StageRanking } from './StageRanking';

const DAYS = 7;

/** The stages of a week, their stars, and what those bring. Who has held all finds harder ones in the next. */
export class StageWeek {
  private readonly _rows = this._player.table('mydb_shenzhuguanqia_tbl');
  private readonly _gifts = this._player.table('mydb_shenzhudabiao_tbl');
  /** The stars of stages, as bits. */
  won = new Map<number, number>();
  private readonly _claimed = new Set<number>();
  private _level = 1;
  /** From 1 on; 0 is none yet. */
  private _number = 0;

  constructor(
    private readonly _player: Player,
    private readonly _ranking: StageRanking,
  ) {}

  get number(): number {
    return this._number;
  }

  get stages() {
    return this._rows.filter((row) => row['关卡难度|d'] === this._level);
  }

  /** A new one may have begun. */
  turn(): void {
    // Days 1 to 7 give week 1, and day 8 gives week 2.
    const number = Math.floor((this._player.serverDay - 1) / DAYS) + 1;
    if (this._number === number) return;
    // Must come before the changes below, since it reads the old difficulty, stars and claims.
    this._sendUnclaimed();
    const hardest = Math.max(...this._rows.map((row) => row['关卡难度|d']));
    // Winning each stage is enough, whatever its stars. However many weeks have passed, it rises
    // by one at most.
    if (this._number && this.won.size === this.stages.length) this._level = Math.min(hardest, this._level + 1);
    this._number = number;
    // A new map instead of `clear()`: a battle still being shown holds the old one, and its late
    // win must not count for the new week.
    this.won = new Map();
    this._claimed.clear();
  }

  tell(): void {
    const player = this._player;
    const bits = this.stages.map((row) => this.won.get(row['关卡序号|d']) ?? 0);
    // On day 1 of a week this is seven days ahead, on day 7 it is tomorrow.
    const ends = player.beginOf(player.today - ((player.serverDay - 1) % DAYS) + DAYS);
    // An unchanged score keeps its place, so telling often does no harm.
    this._ranking.note({ level: this._level, stars: this._stars, week: this._number });
    player.send('28.168', {
      level: this._level,
      stage: this.won.size + 2,
      amount_stars: this._stars,
      last_rest: this._number,
      stage_info: bits.map(starsOf),
      stage_state: bits,
      reset_count_down: ends - player.now,
      reward_state_key: [...this._claimed],
      reward_state_value: [...this._claimed].map(() => 1),
    });
  }

  claim(stars: number): number {
    const gift = this._gifts.find((row) => row['关卡难度|d'] === this._level && row['达成星级|d'] === stars);
    if (!gift) return StarClaim.er_reward_other;
    if (this._claimed.has(stars)) return StarClaim.er_reward_done;
    if (this._stars < stars) return StarClaim.er_reward_limite;
    this._claimed.add(stars);
    this._player.award(gift['奖励内容|s']);
    return StarClaim.er_success;
  }

  private get _stars(): number {
    return [...this.won.values()].reduce((sum, bits) => sum + starsOf(bits), 0);
  }

  /** Stars that were never claimed pay all the same. */
  private _sendUnclaimed(): void {
    // An empty list joins to an empty text, and then no letter is sent.
    const items = this._gifts
      .filter((row) => row['关卡难度|d'] === this._level && row['达成星级|d'] <= this._stars)
      .flatMap((row) => (this._claimed.has(row['达成星级|d']) ? [] : row['奖励内容|s']))
      .join('|');
    const text = '这一周的柱子守完了，还没领的星礼随信送到。';
    if (items) postOf(this._player).send(this._player, { title: '双柱星礼', text, items });
  }
}
