import { Chore } from '#server/players/chores';
import { AdventureOptType } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/autoHunting/AdventureOptType';
import type { Keeper } from '../Keeper';

const DAILY = [
  Chore.SIGN_IN,
  Chore.HUNT,
  Chore.QUICK_HUNTS,
  Chore.TRIALS,
  Chore.FRIENDS,
  Chore.DONATIONS,
  Chore.FARM,
  Chore.HOME,
];
const NEWCOMERS = [1, 2, 3, 4];
const WITH_TICKET = 1;

/** What each visit begins with: the assistant does the chores, and the hunt is gathered. */
export class Mornings {
  constructor(private readonly _keeper: Keeper) {}

  collect(): void {
    // All who are recommended become friends: their gifts call plain heroes, which stars feed on.
    this._keeper.ask('10.28');
    this._keeper.ask('10.30');
    for (const chore of DAILY) this._keeper.assist(chore);
    this._keeper.repeat('7.14', { opttype: AdventureOptType.AOT_GETPRIZEQUICK, param: WITH_TICKET });
    this.collectMilestones();
  }

  /** What stages bring besides. */
  collectMilestones(): void {
    this._keeper.ask('7.14', { opttype: AdventureOptType.AOT_GETPRIZENOMAL });
    this._keeper.ask('7.14', { opttype: AdventureOptType.AOT_STEPPRIZE });
    for (const param of NEWCOMERS) this._keeper.ask('7.14', { opttype: AdventureOptType.AOT_NEWPLAYERPRIZE, param });
  }
}
