import type { Fights } from '../battle/Fights';
import { grownArmies } from '../battle/grownArmies';
import { grownOn } from '../battle/grownOn';
import type { Book } from './Book';

/** Where those who play every day stand on the second one. */
const FIRST_STAGE = 81;
const FIRST_BATTLE = 1001;
/** Battles that an hour has time for. */
const BATTLES = 36;
/** Defeats in a row after which one waits for the next day: five on each visit. */
const DEFEATS = 15;

/** A day in the campaign. */
export interface CampaignDay {
  readonly day: number;
  readonly won: number;
  readonly lost: number;
  /** Nothing but the player's level keeps them from the next boss. */
  readonly waits: boolean;
  /** The boss that is next. */
  readonly stage: number;
}

/** Plays the campaign for an hour a day, from the second one on. */
export class Campaigner {
  readonly days: CampaignDay[] = [];
  private _stage = FIRST_STAGE;

  /** `strengthOn` says whose heroes they have on a day: those of that day, or of an earlier one. */
  constructor(
    private readonly _book: Book,
    private readonly _fights: Fights,
    private readonly _strengthOn: (day: number) => number,
  ) {}

  playUntil(last: number): this {
    for (let day = this.days.length + 2; day <= last; day++) this.days.push(this._play(day));
    return this;
  }

  /** The day on which a stage falls. */
  dayOf(stage: number): number {
    return stage < FIRST_STAGE ? 1 : (this.days.find((day) => day.stage > stage)?.day ?? Number.POSITIVE_INFINITY);
  }

  /** The most days in a row that end at the same boss. */
  get longestStand(): number {
    let longest = 0;
    let stand = 0;
    for (const [i, { stage }] of this.days.entries()) {
      stand = this._rowOf(stage) && stage === this.days[i - 1]?.stage ? stand + 1 : 0;
      longest = Math.max(longest, stand);
    }
    return longest;
  }

  private _play(day: number): CampaignDay {
    const teams = grownArmies(this._strengthOn(day), day);
    let won = 0;
    let lost = 0;
    let inRow = 0;
    while (this._isOpen(day) && won + lost < BATTLES && inRow < DEFEATS) {
      const team = teams[lost % teams.length];
      const { win } = this._fights.fight(FIRST_BATTLE - 1 + this._stage, team).record;
      inRow = win ? 0 : inRow + 1;
      if (win) {
        won++;
        this._stage++;
      } else lost++;
    }
    return { day, won, lost, waits: !!this._rowOf(this._stage) && !this._isOpen(day), stage: this._stage };
  }

  private _rowOf(stage: number) {
    return this._book.table('mydb_maoxianfuben_tbl')[stage - 1];
  }

  private _isOpen(day: number): boolean {
    return (this._rowOf(this._stage)?.['开启挑战所需等级|d'] ?? Number.POSITIVE_INFINITY) <= grownOn(day).level;
  }
}
