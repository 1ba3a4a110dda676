import { AdventureOptType } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/autoHunting/AdventureOptType';
import { HuntRefusal } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/autoHunting/hunt/HuntRefusal';
import type { Keeper } from '../Keeper';

/** Seconds for a battle with all that is done in between. */
const BATTLE = 100;
/** In a row: the next visit tries again. */
const DEFEATS = 5;

/** The stages, one boss after the other. */
export class Campaign {
  /** Today nothing but the player's level stands before the next boss. */
  waits = false;

  /** `afterBattle` is done between two of them. */
  constructor(
    private readonly _keeper: Keeper,
    private readonly _afterBattle: (win: boolean) => void,
  ) {}

  play(battles: number): void {
    let defeats = 0;
    for (let i = 0; i < battles && defeats < DEFEATS; i++) {
      const win = this._keeper.fight('7.14', { opttype: AdventureOptType.AOT_ELITEFIGHT });
      this.waits = win === null && this._refusal === HuntRefusal.LEVEL;
      if (win === null) return;
      defeats = win ? 0 : defeats + 1;
      this._keeper.pass(BATTLE);
      this._afterBattle(win);
    }
  }

  private get _refusal(): number | undefined {
    return this._keeper.heard('7.15')?.thecode;
  }
}
