import { Button, pointer, timer } from '#engine';
import { RpcEncoderFac } from './business/RpcEncoderFac';

/** Ms after which a save no longer goes out again: meanwhile the player may have saved something newer at another device. */
const OUTDATED = 5 * 60_000;
/** Ms of an animation that may play between a tap and what it asks for. */
const PLAYING = 4000;

interface Wish {
  readonly cmd: string;
  /** The request as text: the same words are the same wish. */
  readonly wish: string;
  readonly body: unknown;
  readonly time: number;
}

interface Turn extends Wish {
  /** The ping that went out behind it. The server answers in order: after that one nothing more comes. */
  readonly mark: number;
  /** What the player tapped for it. */
  readonly button: Button | null;
  /** The player wants it: they have just tapped, also when it went out behind an animation. */
  readonly isWanted: boolean;
  /** When the button takes the next tap at the earliest. */
  readonly rested: number;
}

/**
 * Fights, purchases, draws and whatever else a second tap must not do twice. Of these requests one is on its way at a time: the
 * same one again goes nowhere, another one of that command waits its turn. What one tap asks for goes out together.
 * The button that was tapped rests meanwhile.
 * Requests that only ask for something go out once a moment: a window, its tab and its page may all want the same when it opens.
 */
export class Turns {
  private _turns: readonly Turn[] = [];
  private _waiting: Wish[] = [];
  /** What had no answer when the connection was lost, and can be sent again. */
  private _unsaved: readonly Wish[] = [];
  private _hasLost = false;
  /** Whose wishes these are. */
  private _role = '';
  private _lastMark = 0;
  private _lastTap = Number.NEGATIVE_INFINITY;
  /** What the game asks by itself, such as how a contest stands: nobody waits for it. */
  private readonly _unasked = new Set<string>();
  /** What was only asked for at this moment, with its time: nothing has changed since. */
  private readonly _asked = new Map<string, number>();

  constructor(
    private readonly _send: (cmd: string, body: unknown) => void,
    private readonly _ping: (mark: number) => void,
  ) {
    pointer.on('tap', this, () => {
      this._lastTap = timer.now;
    });
  }

  /** False when it doesn't go out now. */
  admits(cmd: string, body: unknown): boolean {
    if (onlyAsks(cmd)) return this._asked.get(cmd + wishOf(body)) !== timer.now;
    const earlier = this._turns.filter((turn) => turn.cmd === cmd && turn.time < timer.now);
    if (!earlier.length) return true;
    const wish = wishOf(body);
    const isKnown = [...earlier, ...this._waiting].some((one) => one.cmd === cmd && one.wish === wish);
    if (!isKnown) this._waiting.push({ cmd, wish, body, time: timer.now });
    return false;
  }

  /** It has gone out. */
  began(cmd: string, body: unknown): void {
    const rest = RpcEncoderFac.getMe().restOf(cmd);
    if (rest === undefined) {
      this._asked.set(cmd + wishOf(body), timer.now);
      return;
    }
    this._asked.clear();
    const mark = Math.max(Math.floor(timer.now), this._lastMark + 1);
    this._lastMark = mark;
    const button = tappedButton();
    if (button) button.waits = true;
    const wish = wishOf(body);
    const mayPlay = rest > 0 && timer.now - this._lastTap < PLAYING;
    if (!pointer.tapped && !mayPlay) this._unasked.add(cmd + wish);
    const isWanted = !!pointer.tapped || (mayPlay && !this._unasked.has(cmd + wish));
    const turn = { cmd, wish, body, time: timer.now, mark, button, isWanted, rested: timer.now + rest };
    this._turns = [...this._turns, turn];
    this._ping(mark);
  }

  /** The server has told something: what is asked for now may have another answer. */
  heard(): void {
    // Emptying an empty one takes longer than all else that a short message needs.
    if (this._asked.size) this._asked.clear();
  }

  /** The ping with this mark came back. */
  answered(mark: number): void {
    const turn = this._turns.find((one) => one.mark === mark);
    if (!turn) return;
    this._turns = this._turns.filter((one) => one !== turn);
    const { button, cmd, rested } = turn;
    // By the turn, not by this: several buttons can rest.
    if (button && rested > timer.now) timer.once(rested - timer.now, turn, () => this._release(button));
    else if (button) this._release(button);
    const next = this._waiting.findIndex((one) => one.cmd === cmd);
    if (next < 0 || this._turns.some((one) => one.cmd === cmd)) return;
    const [{ body }] = this._waiting.splice(next, 1);
    this._send(cmd, body);
  }

  /** Whoever tapped a second opponent before the first stood there wants one battle, not two. */
  battleBegan(): void {
    this._waiting = [];
  }

  /** What was under way is lost with the connection: the next login tells how things stand, and `resume` sends again what it can. */
  reset(): void {
    const turns = this._turns;
    this._unsaved = [...this._unsaved, ...[...turns, ...this._waiting].filter(isRepeated)];
    this._hasLost ||= turns.some((turn) => turn.isWanted && !isRepeated(turn));
    this._turns = [];
    this._waiting = [];
    this._asked.clear();
    for (const { button } of turns) if (button) this._release(button);
  }

  /** This role comes in. Another one gets nothing that was meant for the last. */
  belongTo(role: string): void {
    if (role !== this._role) {
      this._unsaved = [];
      this._hasLost = false;
    }
    this._role = role;
  }

  /** The player is in again. True when something that they tapped for may not have been done: until they are told. */
  resume(): boolean {
    const unsaved = this._unsaved.filter(({ time }) => timer.now - time < OUTDATED);
    this._hasLost ||= unsaved.length < this._unsaved.length;
    this._unsaved = [];
    for (const { body, cmd } of unsaved) this._send(cmd, body);
    return this._hasLost;
  }

  /** They know what became of it. */
  told(): void {
    this._hasLost = false;
  }

  private _release(button: Button): void {
    button.waits = this._turns.some((one) => one.button === button);
  }
}

const isRepeated = ({ cmd }: Wish): boolean => RpcEncoderFac.getMe().isRepeated(cmd);

const onlyAsks = (cmd: string): boolean => RpcEncoderFac.getMe().restOf(cmd) === undefined;

const wishOf = (body: unknown): string => JSON.stringify(body) ?? '';

function tappedButton(): Button | null {
  for (let sprite = pointer.tapped; sprite; sprite = sprite.parent) if (sprite instanceof Button) return sprite;
  return null;
}
