import { timer } from '#engine';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';

/** Ms until a request is given up. */
const PATIENCE = 10_000;

/** A request whose answer the player waits for: the next one has to wait, but never for ever. */
export class Pending {
  private _waits = false;

  /** Hears when the waiting begins and ends: buttons rest meanwhile. */
  constructor(private readonly _changed: (waits: boolean) => void = () => {}) {}

  get waits(): boolean {
    return this._waits;
  }

  /** False while an answer is still to come. */
  begin(): boolean {
    if (this._waits) return false;
    this._set(true);
    timer.once(PATIENCE, this, this._giveUp);
    return true;
  }

  /** The answer is there, or a new login has made it pointless. */
  end(): void {
    timer.clear(this, this._giveUp);
    if (this._waits) this._set(false);
  }

  private _giveUp(): void {
    this.end();
    SendMsgTools.message('没有等到答复，请再试一次');
  }

  private _set(waits: boolean): void {
    this._waits = waits;
    this._changed(waits);
  }
}
