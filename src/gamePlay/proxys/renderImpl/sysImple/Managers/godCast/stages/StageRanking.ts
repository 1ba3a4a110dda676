import type { Player } from '#sample';
import { lookOf } from '#sample';

const RANKED = 50;
/** Robots of one difficulty, each of whom has fewer stars than the one before. */
const ROBOTS = 12;

interface Score {
  readonly level: number;
  readonly stars: number;
  /** When that was. */
  readonly week: number;
}

/** Who has held both pillars best in a week. */
export class StageRanking {
  private readonly _scores = this._player.shared('both pillars', () => new Map<Player, Score>());
  private readonly _rows = this._player.table('mydb_shenzhuguanqia_tbl');

  constructor(private readonly _player: Player) {}

  note(score: Score): void {
    const known = this._scores.get(this._player);
    if (known && known.level === score.level && known.stars === score.stars && known.week === score.week) return;
    // Of equals the first to have come so far stands ahead.
    this._scores.delete(this._player);
    this._scores.set(this._player, score);
  }

  forget(): void {
    this._scores.delete(this._player);
  }

  tell(week: number): void {
    const info = this._listOf(week).map(({ level, stars, who }, i) => ({
      rank: i + 1,
      name: who.name,
      head_id: lookOf(this._player, who),
      frame_id: who.frame ?? 0,
      stars,
      level,
    }));
    this._player.send('28.170', { onlyid: this._player.id, info });
  }

  /** Robots hold what their place among the strongest lets expect. */
  private _listOf(now: number) {
    const hardest = Math.max(...this._rows.map((row) => row['关卡难度|d']));
    const most = 3 * this._rows.filter((row) => row['关卡难度|d'] === hardest).length;
    const robots = this._player.robots.slice(0, RANKED).map((who, i) => ({
      who,
      level: Math.max(1, hardest - Math.floor(i / ROBOTS)),
      stars: Math.max(1, most - (i % ROBOTS) * 2),
    }));
    const people = [...this._scores]
      .filter(([, { stars, week }]) => stars > 0 && week === now)
      .map(([who, score]) => ({ who, ...score }));
    return [...people, ...robots].sort((a, b) => b.level - a.level || b.stars - a.stars).slice(0, RANKED);
  }
}
