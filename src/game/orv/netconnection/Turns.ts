import { Button, pointer, timer } from '#engine';
import { RpcEncoderFac } from './business/RpcEncoderFac';

/** Ms after which a save no longer goes out again: meanwhile the player may have saved something newer at another device. */
const OUTDATED = 5 * 60_000;
/** Ms for which an answer may come after that of the ping behind its request: some requests have none. */
const LATE = 500;
/** Ms of an animation that may play between a tap and what it asks for. */
const PLAYING = 4000;
const PINGS: readonly string[] = ['2.48', '2.49'];
const BATTLE = '7.11';

interface Wish {
  readonly cmd: string;
  /** The request as text: the same words are the same wish. */
  readonly wish: string;
  readonly body: unknown;
  readonly time: number;
}

interface Turn extends Wish {
  /** The ping that went out behind it. */
  readonly mark: number;
  /** What the player tapped for it. */
  readonly button: Button | null;
  /** The player wants it: they have just tapped, also when it went out behind an animation. */
  readonly isWanted: boolean;
  /** When the button takes the next tap at the earliest. */
  readonly rested: number;
  /** The server has told something that may be its answer. */
  isAnswered: boolean;
  /** The ping came back. A server that answers it at once may still be at work. */
  isPassed: boolean;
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
    const known = [...earlier, ...this._waiting.filter((one) => one.cmd === cmd)];
    // A save may go back to what another one is about to change.
    const isKnown = (RpcEncoderFac.getMe().isRepeated(cmd) ? known.slice(-1) : known).some((one) => one.wish === wish);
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
    const rested = timer.now + rest;
    const began = { isAnswered: false, isPassed: false };
    this._turns = [...this._turns, { cmd, wish, body, time: timer.now, mark, button, isWanted, rested, ...began }];
    this._ping(mark);
  }

  /** The server has told something: what is asked for now may have another answer. Results name what they answer. */
  heard(cmd: string, of = cmd): void {
    // Emptying an empty one takes longer than all else that a short message needs.
    if (this._asked.size) this._asked.clear();
    if (!this._turns.length || PINGS.includes(cmd)) return;
    // Whoever tapped a second opponent before the first stood there wants one battle, not two. What they have saved stays as they want it.
    if (cmd === BATTLE) this._waiting = this._waiting.filter(isRepeated);
    for (const turn of this._turns) {
      if (groupOf(turn.cmd) !== groupOf(of)) continue;
      turn.isAnswered = true;
      if (turn.isPassed) this._end(turn);
    }
  }

  /** The ping with this mark came back. */
  answered(mark: number): void {
    const turn = this._turns.find((one) => one.mark === mark);
    if (!turn) return;
    turn.isPassed = true;
    if (turn.isAnswered) this._end(turn);
    else timer.once(LATE, turn, () => this._end(turn));
  }

  private _end(turn: Turn): void {
    timer.clearAll(turn);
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

  /** What was under way is lost with the connection: the next login tells how things stand, and `resume` sends again what it can. */
  reset(): void {
    const turns = this._turns;
    this._unsaved = [...this._unsaved, ...[...turns, ...this._waiting].filter(isRepeated)];
    this._hasLost ||= turns.some((turn) => turn.isWanted && !isRepeated(turn));
    this._turns = [];
    this._waiting = [];
    this._asked.clear();
    for (const turn of turns) {
      timer.clearAll(turn);
      if (turn.button) this._release(turn.button);
    }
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

const groupOf = (cmd: string): string => cmd.slice(0, cmd.indexOf('.'));

const wishOf = (body: unknown): string => JSON.stringify(body) ?? '';

function tappedButton(): Button | null {
  for (let sprite = pointer.tapped; sprite; sprite = sprite.parent) if (sprite instanceof Button) return sprite;
  return null;
}
