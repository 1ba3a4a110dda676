import type { Fighter } from '../battle/Army';
import type { Fights } from '../battle/Fights';
import type { GrownDay } from '../battle/grownDays';
import { grownOn } from '../battle/grownOn';
import type { Book } from './Book';

/** Whom they send, half of them rare. After a defeat others try it. */
const LINE_UPS = [
  [2008, 1007, 5009, 1001, 4008, 6010],
  [4001, 5022, 1003, 2003, 1012, 3008],
  [6003, 4001, 4006, 3005, 5006, 1012],
];
/** The art of the first relic. */
const BELL = 66420101;
/** The first three arts of the main character, and their skills. */
const ARTS = [
  [101, 66402101],
  [102, 66402102],
  [103, 66402103],
] as const;
/** Where those who play every day stand on the second one. */
const FIRST_STAGE = 81;
const FIRST_BATTLE = 1001;
/** Battles that an hour has time for. */
const BATTLES = 36;
/** Defeats in a row after which one waits for the next day: five on each visit. */
const DEFEATS = 15;
/** The battle array, and how high it gets. */
const ARRAY = 1;
const TOP = 60;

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
    const grown = grownOn(this._strengthOn(day));
    const teams = LINE_UPS.map((heroes) => fightersOf(grown, heroes));
    const calls = grown.art ? [[BELL, 1, grown.art] as const] : [];
    const arts = grown.arts
      ? ARTS.map(([id, skill], i) => ({ id, slot: i + 1, skill: [skill, grown.arts] as const }))
      : [];
    let won = 0;
    let lost = 0;
    let inRow = 0;
    while (this._isOpen(day) && won + lost < BATTLES && inRow < DEFEATS) {
      const { win } = this._fights.fight(FIRST_BATTLE - 1 + this._stage, {
        name: '',
        power: 1,
        fighters: teams[lost % teams.length],
        array: { type: ARRAY, level: Math.min(TOP, day) },
        calls,
        caster: { look: 1, arts },
      }).record;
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

/** They get their stars one after another. */
function fightersOf({ attrs, insqua, lev, star }: GrownDay, heroes: readonly number[]): Fighter[] {
  return heroes.map((hero, place) => ({
    hero: { cardid: 100 * hero + Math.floor(star + place / heroes.length), lev, insqua },
    place,
    bonus: { attrs },
  }));
}
