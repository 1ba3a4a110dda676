import type { Player } from '#sample';
import { nameFor, plain, postOf } from '#sample';

/** Matches into which a companion took a player while they were away. */
export class AwayFights {
  private _fights = 0;
  private _wins = 0;
  private _points = 0;
  private _by = '';

  constructor(private readonly _player: Player) {}

  add(win: boolean, points: number, by: Player): void {
    this._fights++;
    this._wins += Number(win);
    this._points += points;
    this._by = nameFor(this._player, by);
  }

  /** A letter says it once. */
  tell(): void {
    const { _by, _fights, _player, _points, _wins } = this;
    if (!_fights) return;
    this._fights = this._wins = this._points = 0;
    postOf(_player).send(_player, {
      title: '同伴替你登了台',
      text: `你不在的时候，${plain(_by)}带着你的阵容登台${_fights}场，赢了${_wins}场。积分加了${_points}，场次也都算你的。`,
    });
  }
}
