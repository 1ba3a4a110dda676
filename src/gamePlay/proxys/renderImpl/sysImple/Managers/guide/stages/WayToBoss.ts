import { CardTool, MyLogicData, SysRef, TICKET } from '#game';
import type { End } from '../Guide';
import { canRiseByStar } from '../risingStar';
import { canCall, DRAWS, guideAtBell, guideToBell } from './bell';
import { Defeats } from './Defeats';
import { BY_HAND, endsAtHeroes, STARS, TEN_DRAWS } from './waysToGrow';
import { isAmongHeroes, isAtBell, isAtHeroes, isInWindow, isLedIn } from './whereabouts';

/** From wherever the player is to the boss. */
export const WAY_ON = 1017;
/** To the chest, and on from there: for whoever was away while others hunted. */
export const WAGES = 1005;
/** Ms of hunting in the chest that are worth it. */
const MUCH = 3_600_000;
/** Stages after which everybody finds the way on the hunting ground, and after which also from the city. */
const BEGINNINGS = 10;
const WANDERERS = 30;
/** The level of a role that is no beginner's. */
const GROWN = 30;
/** Stages after which stars help more than levels, and heroes of one name are worth a ticket. */
const COLLECTORS = 30;
const TEAM_SIZE = 6;
/** So often a guide asks somebody to ring, ten seconds each: their other tickets are left to them. */
const RINGS = 3;

/** How the player fares on the way to the next boss, and which guide leads them on from where they stand. */
export class WayToBoss {
  private readonly _defeats: Defeats;
  /** They were led to heroes who can grow: the rest is left to them. */
  private _isSent = false;
  /** How often they have rung the bell for a guide since the last defeat. */
  private _rings = 0;

  constructor(
    /** Stages before it. */
    readonly cleared: number,
  ) {
    this._defeats = new Defeats(cleared);
  }

  /** Others are only led back from elsewhere, and once a stage. */
  get isUnsure(): boolean {
    return this._defeats.canTeach || this.cleared < BEGINNINGS;
  }

  /** Whoever has lost, and could be stronger. Of the others, whoever has come far without the first stage looks for none. */
  get isLed(): boolean {
    if (this.cleared === 0 && MyLogicData.getLevel() >= GROWN) return false;
    return this._defeats.canTeach || this.cleared < WANDERERS;
  }

  /** They stand at a bell that rings for tickets, or for free, and haven't rung often yet. */
  get ringsOn(): boolean {
    return this._mayAsk && isAtBell() && (canCall(TICKET) || SysRef.summonManager.ringsFree);
  }

  /** Perhaps from an earlier page. */
  get hasDefeats(): boolean {
    return this._defeats.areKept;
  }

  /** The boss has won. */
  lose(): void {
    this._defeats.add();
    this._rings = 0;
  }

  /** What helps against the boss is due anew. */
  seekHelp(): void {
    this._defeats.seekHelp();
    this._isSent = false;
  }

  /** They have found the way to their heroes alone. */
  noteArrival(): void {
    this._isSent = true;
  }

  /** They have seen a guide, whoever has begun it. True when something else may help now. */
  noteSeen(guide: number): boolean {
    const isSent = endsAtHeroes(guide);
    if (!isSent && ![...BY_HAND, STARS, TEN_DRAWS].includes(guide)) return false;
    this._isSent = isSent;
    // A star more, and the next hero may rise, too, or this one by some levels.
    this._defeats.useHelp(!isSent && guide !== STARS);
    return true;
  }

  /** A guide that was to lead them on is over. */
  noteEnd(guide: number, end: End): void {
    if (end === 'seen' && DRAWS.includes(guide)) this._rings++;
    // They may have to be sent there once more.
    if (end === 'left' && BY_HAND.includes(guide)) this._isSent = false;
  }

  /** The guide for whoever does nothing. 0 leaves them to it. */
  get guide(): number {
    const { byHand } = this;
    if (byHand) return byHand;
    const needsHelp = this._defeats.needHelp && !this._isSent;
    const call = this.ringsOn || (needsHelp && this._mayAsk && isAtBell()) ? guideAtBell() : 0;
    if (call) return call;
    // Only the usual one leads out of a window.
    if (isInWindow()) return isLedIn() ? WAY_ON : 0;
    const hasWages = isSeen(WAGES) && SysRef.adventureManager.gathered >= MUCH;
    return (needsHelp && this._help) || (hasWages ? WAGES : WAY_ON);
  }

  /** For whoever stands among heroes who can grow, and doesn't know how; 0 is none. */
  get byHand(): number {
    if (!(this._isSent || this._defeats.needHelp) || !isAtHeroes()) return 0;
    const { byHand = 0 } = this._defeats.wayToGrow ?? {};
    // The star may be that of another hero.
    return byHand !== STARS || isAmongHeroes() || canRiseByStar(SysRef.cardMain.card) ? byHand : 0;
  }

  /** To what makes heroes stronger, or to the bell: at first levels help most, later whom they have drawn. */
  private get _help(): number {
    const { again, guide = 0 } = this._defeats.wayToGrow ?? {};
    const help = again && isSeen(guide) ? again : guide;
    const drawsFirst = !help || this.cleared >= COLLECTORS || CardTool.getCards().length < TEAM_SIZE;
    return (drawsFirst && this._mayAsk && guideToBell()) || help;
  }

  private get _mayAsk(): boolean {
    return this._rings < RINGS;
  }
}

const isSeen = (guide: number): boolean => SysRef.guideManager.isSeen(guide);
