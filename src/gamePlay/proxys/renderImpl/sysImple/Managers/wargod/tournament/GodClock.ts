import type { Player } from '#sample';
import { seasonOf } from '#sample';
import { BEGINS, BETTING, DAYS, godTime } from '../tournamentRules';

/** The war god's altar. */
export const FUNCTION = 87;

/** Which season of the tournament it is, and how far that has come. */
export class GodClock {
  readonly stages = this._player.table('mydb_wushentansaicheng_tbl').map((row) => row['轮数|d']);
  readonly begins = BEGINS.map((id) => this._player.setting(id));
  readonly madeAt = this._player.everywhere.shared('god tournament made', () => this._player.now);
  readonly needed = this._player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];

  constructor(private readonly _player: Player) {}

  /** The one that runs. */
  get season() {
    return seasonOf(this._player, DAYS);
  }

  /** Its stage, and how many rounds are drawn and fought. */
  get time() {
    return godTime(this._player.now - this.season.begin, this.begins, this.stages, this._player.setting(BETTING));
  }
}
