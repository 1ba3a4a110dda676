import { timer } from '#engine';

/** Ms that a refusal waits for the name of its hero. */
const PATIENCE = 300;
/** Ms that a name waits for its refusal, which some show after an effect. */
const KEPT = 10_000;

/** The hero that is too busy for what the player asked: the server names it just before its refusal, or just after. */
export class BusyHero {
  private _name = '';
  private _waiting: ((name: string) => void)[] = [];

  tell(name: string): void {
    const say = this._waiting.shift();
    if (say) say(name);
    else {
      this._name = name;
      timer.once(KEPT, this, this._forget);
    }
  }

  /** Calls as soon as the name is known, or without it when it doesn't come. */
  ask(say: (name: string) => void): void {
    if (this._name) {
      say(this._name);
      this._forget();
    } else {
      this._waiting.push(say);
      timer.once(PATIENCE, this, this._giveUp);
    }
  }

  private _giveUp(): void {
    for (const say of this._waiting.splice(0)) say('');
  }

  private _forget(): void {
    this._name = '';
  }
}
