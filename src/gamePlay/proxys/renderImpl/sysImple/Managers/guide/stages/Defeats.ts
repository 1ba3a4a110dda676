import { localStore } from '#engine';
import { MyLogicData } from '#game';
import { guideToBell } from './bell';
import type { WayToGrow } from './waysToGrow';
import { waysToGrow } from './waysToGrow';

/** Keeps at which stage the player has last lost. */
const LOST_AT = 'lostAt';
const lostKey = (): string => `${MyLogicData.roleOnlyId}${LOST_AT}`;

/** Defeats by the boss after a stage, and what helps against them: after each something else, as long as there is. */
export class Defeats {
  /** What the player has against the last one. It is used once their heroes have grown. */
  private _help: 'none' | 'due' | 'used' = 'none';
  /** The guide to it, and to what came after those before. */
  private _advice = 0;
  private readonly _tried = new Set<number>();

  constructor(private readonly _stage: number) {}

  /** The player could have been stronger. */
  get canTeach(): boolean {
    return this._help !== 'none';
  }

  get needHelp(): boolean {
    return this._help === 'due';
  }

  /** There was one, perhaps on an earlier page. */
  get areKept(): boolean {
    return localStore.getJSON(lostKey()) === this._stage;
  }

  add(): void {
    localStore.setJSON(lostKey(), this._stage);
    this._tried.add(this._advice);
  }

  /** Looks for help with what the player has now. */
  seekHelp(): void {
    this._advice = this.wayToGrow?.guide ?? 0;
    if (this._tried.has(this._advice)) this._tried.clear();
    this._help = guideToBell() || this._advice ? 'due' : 'none';
  }

  /** Heroes have grown; not always by enough. */
  useHelp(isEnough: boolean): void {
    if (this.canTeach) this._help = isEnough ? 'used' : 'due';
  }

  get wayToGrow(): WayToGrow | undefined {
    const ways = waysToGrow();
    return ways.find((way) => !this._tried.has(way.guide) && way.isOpen()) ?? ways.find((way) => way.isOpen());
  }
}
