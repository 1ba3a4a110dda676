import type { Label } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

const IN = '#147558';
const OUT = '#D52A29';
const ELSEWHERE = '#8A7A63';
const NO_MATCH = 386; // 这会儿没有你的对阵

/** How the player stands in a tournament. Only who was in it can be out. */
export class RaceStanding {
  private _isIn = false;
  private _wasIn = false;

  /** Another round. In the selection nobody is out: who isn't in it doesn't take part. */
  turn(isIn: boolean, isSelection: boolean): void {
    this._isIn = isIn;
    this._wasIn = isIn || (this._wasIn && !isSelection);
  }

  /** `words` are for those who are in, and out. */
  show(label: Label, words: readonly string[], stage: string): void {
    const { _isIn: isIn, _wasIn: wasIn } = this;
    label.text = wasIn ? words[isIn ? 0 : 1] + stage : StrTools.getLocalText(NO_MATCH);
    label.color = isIn ? IN : wasIn ? OUT : ELSEWHERE;
  }
}
