import type { Player } from '#sample';
import type { Step } from '../luckBoxRules';
import { STEPS, stepsOf } from '../luckBoxRules';

/** Three gifts for whoever has taken so many boxes. */
export class BoxGifts {
  private _taken = 0;
  /** The boxes of the last gift that was claimed. */
  private _rewarded = 0;

  constructor(private readonly _player: Player) {}

  get state() {
    return { accday: this._taken, hasGet: this._rewarded };
  }

  count(): void {
    this._taken++;
  }

  /** Once all three are claimed they begin anew, and boxes beyond the last one count on. */
  startDay(): void {
    if (!this._steps.every(({ isGot }) => isGot)) return;
    this._taken -= this._rewarded;
    this._rewarded = 0;
  }

  /** False when there is none. */
  claim(): boolean {
    const { serverDay } = this._player;
    const index = this._steps.findIndex(({ isDue }) => isDue);
    const row = this._player.table('mydb_luckybox_tbl').find((each) => {
      const [from, to] = each['开服天数|s'].split('_').map(Number);
      return from <= serverDay && serverDay <= to;
    });
    if (index < 0 || !row) return false;
    this._rewarded = this._steps[index].need;
    this._player.award([row['累计1次大奖|s'], row['累计3次大奖|s'], row['累计5次大奖|s']][index]);
    return true;
  }

  private get _steps(): readonly Step[] {
    const needs = STEPS.map((id) => this._player.setting(id));
    return stepsOf(needs, this._taken, this._rewarded);
  }
}
