import type { Player } from '../Player';
import { ofEach } from '../players/ofEach';

const DAY = 86_400;
/** Days that one stays. */
const STAY = 7;

/** The corridor of the abyss that stands open to a player. Its pass begins and ends with it. */
export class Corridor {
  static readonly of = ofEach((player) => new Corridor(player));

  /** The first of its days; 0 while there has been none. */
  private _first = 0;

  private constructor(private readonly _player: Player) {}

  open(): void {
    if (!this._first) this._first = this._player.today;
  }

  /** 0 until the player gets their first one. */
  get id(): number {
    return Number(this._first > 0);
  }
  /** Server seconds. The next one begins on the day when the player sees that the last one has ended. */
  get begintime(): number {
    const { today } = this._player;
    if (this._first && today >= this._first + STAY) this._first = today;
    return this.id && this._player.beginOf(this._first);
  }
  get endtime(): number {
    return this.id && this.begintime + DAY * STAY;
  }
}
