import { single } from '#src/kelto/framework/single';

interface Rising {
  /** Answers whether it does. */
  rise(): boolean;
}

/** Scores that rise at once are told one after another. */
export class ScoreQueue {
  private _rising: Rising | null = null;
  private readonly _waiting = new Set<Rising>();

  static getMe(): ScoreQueue {
    return single(ScoreQueue);
  }

  /** Now, or when the one that rises is gone. That one begins anew. */
  add(score: Rising): void {
    if (this._rising && this._rising !== score) this._waiting.add(score);
    else this._begin(score);
  }

  gone(): void {
    this._rising = null;
    const [next] = this._waiting;
    if (!next) return;
    this._waiting.delete(next);
    this._begin(next);
  }

  private _begin(score: Rising): void {
    // Its scene may still load.
    this._rising = score;
    if (!score.rise()) this.gone();
  }
}
