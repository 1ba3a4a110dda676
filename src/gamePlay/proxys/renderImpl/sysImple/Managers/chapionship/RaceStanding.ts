import type { Label } from '#engine';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';

// On the dark foot of a picture.
const IN = '#3BBF98';
const OUT = '#FF8080';
const ELSEWHERE = '#B8B9BA';
const NO_MATCH = 386; // 这会儿没有你的对阵

/** How the player stands in a tournament. Only who was in it can be out. */
export class RaceStanding {
  private _isIn = false;
  /** Null for a client that came after the selection: the player's fights must tell. */
  private _wasIn: boolean | null = null;
  private _asks = false;

  /** Another round. In the selection nobody is out: who isn't in it doesn't take part. */
  turn(isIn: boolean, isSelection: boolean): void {
    this._isIn = isIn;
    if (isIn || isSelection) this._wasIn = isIn;
  }

  /** Asks for the player's fights, once, where nothing else tells. */
  learnBy(ask: () => void): void {
    if (this._wasIn !== null || this._asks) return;
    this._asks = true;
    ask();
  }

  /** Gives whether these were asked for here, and not by the player. */
  learnFrom(fights: readonly unknown[]): boolean {
    if (!this._asks) return false;
    this._asks = false;
    this._wasIn = fights.length > 0;
    return true;
  }

  /** `words` are for those who are in, and out. */
  show(label: Label, words: readonly string[], stage: string): void {
    const { _isIn: isIn, _wasIn: wasIn } = this;
    label.text = wasIn ? words[isIn ? 0 : 1] + stage : StrTools.getLocalText(NO_MATCH);
    label.color = isIn ? IN : wasIn ? OUT : ELSEWHERE;
  }
}
