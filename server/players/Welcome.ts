import type { Player } from '../Player';
import { ofEach } from './ofEach';

const DAY = 86_400;
/** Days without a login after which somebody is welcomed back. */
const AWAY = 7;
/** Days that the welcome lasts. */
const STAY = 14;

/** Somebody who comes back after a while: their welcome runs as an event does, for them alone. */
export class Welcome {
  static readonly of = ofEach((player) => new Welcome(player));

  /** Days by their numbers; 0 is never. */
  private _seen = 0;
  private _begin = 0;

  private constructor(private readonly _player: Player) {}

  /** The player is here today. True when that begins a welcome. */
  comes(): boolean {
    const { today } = this._player;
    const isBack = this._seen > 0 && today - this._seen >= AWAY;
    this._seen = today;
    if (!isBack || this.id) return false;
    this._begin = today;
    return true;
  }

  /** 0 while nobody is welcomed. */
  get id(): number {
    return Number(this._begin > 0 && this._player.today < this._begin + STAY);
  }
  /** 1 on the first. */
  get day(): number {
    return this.id && this._player.today - this._begin + 1;
  }
  /** Server seconds. */
  get begintime(): number {
    return this.id && this._player.beginOf(this._begin);
  }
  get endtime(): number {
    return this.id && this.begintime + DAY * STAY;
  }
}
