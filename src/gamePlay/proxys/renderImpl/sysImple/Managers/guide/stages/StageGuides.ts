import { pointer, timer } from '#engine';
import { AutoHuntingTpl, afterTables, OfferQueue, SysRef } from '#game';
import type { End } from '../Guide';
import type { GuideManager } from '../GuideManager';
import { isFighting } from '../isFighting';
import { DRAWS, OTHER_BELL } from './bell';
import { BENCH, lessonAfter, nextLesson } from './lessons';
import { WAGES, WAY_ON, WayToBoss } from './WayToBoss';
import { CHEST, endsAtHeroes, RANKS, TASKS } from './waysToGrow';
import {
  isAmongHeroes,
  isAtHeroes,
  isBeforeBell,
  isInRoom,
  isInWindow,
  isLedIn,
  isMeetingHero,
  isOnHunt,
} from './whereabouts';

/** Bosses at the end of a way ask first who goes. */
const TEAM = 1018;
/** Lessons that begin among the heroes, too. */
const AT_HEROES = [RANKS, BENCH];
/** Who has followed one of these may have something else to do than to fight. */
const GAINS = [...DRAWS, OTHER_BELL, CHEST, TASKS];
/** Before the server has told. */
const UNKNOWN = -1;
/** Ms after which it looks again whether its moment has come. */
const LOOK = 500;
/** Ms without a tap after which somebody seems to wait. */
const IDLE = 4000;
/** The same at the bell with tickets, for whoever hasn't refused to ring on. */
const SOON = 800;
const OFFERS = 4;
/** Ms without a tap after which nobody was there, when a guide ends by itself. */
const AWAY = 30_000;

/** How what it shows ends. A window may cover a guide before that could begin. */
type Outcome = End | 'covered';

/**
 * What comes after each of the first stages: a lesson that begins once the player has closed all that the victory has
 * brought, and then the way to the next boss, for those who don't find it. This says when; the way says by which guide.
 */
export class StageGuides {
  private _way = new WayToBoss(UNKNOWN);
  /** What the last stages have still to teach; 0 is nothing. */
  private _lesson = 0;
  /** Since when it lets the player be. */
  private _since = 0;
  /** How often the way on is still offered to somebody who leaves it. */
  private _offers = 0;

  constructor(
    private readonly _driver: Pick<GuideManager, 'curGuide' | 'isRefused' | 'isSeen' | 'pushGuide' | 'removeGuide'>,
  ) {}

  /** The server tells how far the player is. */
  reached(cleared: number): void {
    const before = this._way.cleared;
    if (cleared === before) return;
    this._way = new WayToBoss(cleared);
    if (before === UNKNOWN || cleared < before) return;
    for (const guide of [this._lesson, WAY_ON, WAGES, TEAM]) this._driver.removeGuide(guide);
    this._begin();
  }

  /** The guide of new players comes from the city; from here on it is one of these. */
  isFirst(guide: number): boolean {
    return guide === lessonAfter(0);
  }

  /** The player comes back, perhaps in the middle of a guide. */
  resume(): void {
    if (this._way.cleared === UNKNOWN) return;
    this._begin();
    if (this._way.hasDefeats) afterTables(() => this._seekHelp())();
  }

  /** The first defeat has its guide at once. Whoever leaves that, or loses again, gets it when they don't know what to do. */
  lost(battle: number): void {
    if (AutoHuntingTpl.queryByID(this._way.cleared + 1)?.insID !== battle) return;
    this._way.lose();
    this._seekHelp();
  }

  private _seekHelp(): void {
    this._way.seekHelp();
    if (this._way.isLed) this._begin();
  }

  /** Whoever has grown after a defeat is led back to the boss. */
  seen(guide: number): void {
    if (this._way.cleared !== UNKNOWN && this._way.noteSeen(guide)) this._begin();
  }

  /** What comes next: a lesson, or the way on for whoever doesn't find it. */
  private _begin(): void {
    timer.clearAll(this);
    this._letBe();
    this._offers = OFFERS;
    this._lesson = nextLesson(this._way.cleared);
    if (this._lesson) timer.loop(LOOK, this, this._teach);
    else if (this._way.isLed || this._way.ringsOn) this._wait();
  }

  /** As soon as the player has closed all windows, or stands where the lesson begins. */
  private _teach(): void {
    if (OfferQueue.getMe().isOpening || isFighting()) return;
    const lesson = this._lesson;
    const beginsThere = AT_HEROES.includes(lesson);
    if (isAtHeroes() && endsAtHeroes(lesson) && !beginsThere) {
      // They have found the way alone.
      timer.clearAll(this);
      this._way.noteArrival();
      this._wait();
    } else if (isInWindow() && !(beginsThere && isAmongHeroes())) {
      this._leadOut();
    } else {
      timer.clearAll(this);
      this._driver.removeGuide(WAY_ON);
      this._show(lesson, {}, (end) => this._taught(end));
    }
  }

  private _taught(end: Outcome): void {
    if (end === 'seen' || end === 'covered') this._begin();
    else if (end === 'left' && this._isAway) pointer.once('up', this, this._begin);
    // Whoever wants none of it may still look for the way on.
    else if (end === 'left' && this._way.isLed) this._wait();
  }

  /** Whoever doesn't find out of a window is shown its way out. */
  private _leadOut(): void {
    if (!isInRoom() || !this._way.isLed || this._offers <= 0 || !this._isIdle) return;
    const guide = this._way.byHand || (isLedIn() ? WAY_ON : 0);
    if (!guide) return;
    this._offers--;
    this._driver.pushGuide(guide, true, { isQuiet: this._isQuiet(guide) });
  }

  /** Leaves the player to what they do, until they do nothing. */
  private _wait(): void {
    this._letBe();
    timer.loop(LOOK, this, this._leadOn);
  }

  private _letBe(): void {
    pointer.off('up', this);
    this._since = timer.now;
  }

  private _leadOn(): void {
    if (!this._isIdle) return;
    const { startsBattle } = SysRef.cardFormatManager;
    // Nobody leads out of other windows: a guide would wait there unseen, and keep all others silent.
    if (!startsBattle && isInWindow() && !isInRoom()) return;
    if (isOnHunt() && !this._way.isUnsure && !this._way.byHand) return;
    const guide = startsBattle ? TEAM : this._way.guide;
    if (guide) this._offer(guide);
  }

  private _offer(guide: number): void {
    timer.clearAll(this);
    this._show(guide, { again: true, isQuiet: this._isQuiet(guide) }, (end) => this._offered(guide, end));
    if (guide === WAY_ON) timer.loop(LOOK, this, this._ringFirst);
    if (guide === WAY_ON && isInWindow()) timer.loop(LOOK, this, this._turn);
  }

  private _offered(guide: number, end: Outcome): void {
    const isWanted = this._way.isUnsure || guide !== WAY_ON;
    if (end === 'covered') this._wait();
    else if (end === 'left' && this._isAway) pointer.once('up', this, this._wait);
    else if (end === 'left' && isWanted && this._offers-- > 0) this._wait();
    else if (end === 'seen' && GAINS.includes(guide)) this._begin();
    else if (end === 'seen' && guide !== TEAM) timer.loop(LOOK, this, this._startBattle);
  }

  /** Whoever goes to the bell instead is not led away from it. */
  private _ringFirst(): void {
    if (this._driver.curGuide?.guideID !== WAY_ON || !this._way.ringsOn) return;
    this._driver.removeGuide(WAY_ON);
    this._offer(this._way.guide);
  }

  /** Out of the window, what helps against the boss comes before the boss. */
  private _turn(): void {
    const isOnWay = this._driver.curGuide?.guideID === WAY_ON;
    if (isOnWay && isInWindow()) return;
    timer.clear(this, this._turn);
    const { guide } = this._way;
    if (!isOnWay || guide === WAY_ON) return;
    this._driver.removeGuide(WAY_ON);
    this._offer(guide);
  }

  /** At the end of the way. */
  private _startBattle(): void {
    const { startsBattle } = SysRef.cardFormatManager;
    if (!startsBattle && !isFighting()) return;
    timer.clearAll(this);
    if (startsBattle) this._offer(TEAM);
  }

  /** Shows a guide. Where the player opens a window before it could begin, it doesn't wait unseen. */
  private _show(guide: number, { again = false, isQuiet = false }, over: (end: Outcome) => void): void {
    let isCovered = false;
    const watch = (): void => {
      const { begun, guideID } = this._driver.curGuide ?? {};
      if (guideID !== guide) return;
      isCovered = !begun && isInWindow();
      if (begun || isCovered) timer.clear(watching, watch);
      if (isCovered) this._driver.removeGuide(guide);
    };
    const watching = {};
    const cb = (end: End): void => {
      timer.clear(watching, watch);
      if (!isCovered) this._way.noteEnd(guide, end);
      over(isCovered ? 'covered' : end);
    };
    timer.loop(LOOK, watching, watch);
    this._driver.pushGuide(guide, again, { cb, isQuiet });
  }

  /** The hand says enough to whoever knows the way, or has refused to be led today. */
  private _isQuiet(guide: number): boolean {
    return this._driver.isRefused || (guide === WAY_ON && this._driver.isSeen(guide));
  }

  /** Nobody taps, and nothing else leads them. Another guide may wait for the city meanwhile. */
  private get _isIdle(): boolean {
    return !this._driver.curGuide?.begun && !isMeetingHero() && !isFighting() && this._idleTime >= this._patience;
  }

  /** Ms for which the player may think. */
  private get _patience(): number {
    const ringsOn = this._way.isLed && this._offers === OFFERS && this._way.ringsOn;
    return ringsOn && isBeforeBell() ? SOON : IDLE;
  }

  /** Who has put the game away has not refused to be led: it waits for them. */
  private get _isAway(): boolean {
    return this._idleTime > AWAY;
  }

  private get _idleTime(): number {
    return Math.min(timer.now - this._since, pointer.idleTime);
  }
}
