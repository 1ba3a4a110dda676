import type { Rules } from '#server/game/Rules';
import { Campaign } from './battles/Campaign';
import { modes } from './battles/modes';
import { TrialTower } from './battles/TrialTower';
import { Festivals } from './gifts/Festivals';
import { Goals } from './gifts/Goals';
import { Honours } from './gifts/Honours';
import { Mornings } from './gifts/Mornings';
import { Wheels } from './gifts/Wheels';
import { Growth } from './heroes/Growth';
import { Keeper } from './Keeper';
import type { Kind } from './kinds';
import type { LivedDay } from './LivedDay';
import { DailyPicks } from './shops/DailyPicks';
import { Market } from './shops/Market';
import { Peddler } from './shops/Peddler';
import { PointShops } from './shops/PointShops';
import { tracks } from './tracks/tracks';

/** When people come, in hours of the day. */
const VISITS = [10, 20.5];
/** Battles of the campaign on each visit: on the first day, when everything is new, and later. */
const FIRST_DAY = [110, 60];
const LATER = [12, 24];
/** Whoever was away has more to catch up on. */
const AFTER_A_REST = [20, 30];
/** Before bed. */
const LAST = 12;
/** So many days there is something new after each victory. */
const NEW = 2;

/** Day after day of somebody who knows the game, and takes all that it gives. */
export class Life {
  readonly keeper = new Keeper(this._rules);
  private readonly _mornings = new Mornings(this.keeper);
  private readonly _goals = new Goals(this.keeper);
  private readonly _honours = new Honours(this.keeper);
  private readonly _festivals = new Festivals(this.keeper);
  private readonly _wheels = new Wheels(this.keeper);
  private readonly _market = new Market(this.keeper);
  private readonly _peddler = new Peddler(this.keeper);
  private readonly _pointShops = new PointShops(this.keeper);
  private readonly _dailyPicks = new DailyPicks(this.keeper);
  private readonly _growth = new Growth(this.keeper);
  private readonly _tracks = tracks.map((Track) => new Track(this.keeper));
  private readonly _modes = modes.map((Mode) => new Mode(this.keeper));
  private readonly _tower = new TrialTower(this.keeper, (others) => this._growth.prepareTower(others));
  private readonly _campaign = new Campaign(this.keeper, (win) => this._goOn(win));
  private _day = 0;

  constructor(
    private readonly _rules: Rules,
    private readonly _kind: Kind,
  ) {}

  /** The next day. */
  live(): LivedDay {
    this._day++;
    const isHere = this._kind.comesOn(this._day);
    if (isHere) for (const [visit, hour] of VISITS.entries()) this._visit(hour, visit);
    const { role } = this.keeper;
    return {
      day: this._day,
      level: role.level,
      stage: role.done('stagePass') + 1,
      power: role.power,
      best: role.done('heroStar'),
      waits: isHere && this._campaign.waits,
      bagPlaces: role.belongings.bag.items.size,
      army: role.army(),
    };
  }

  private _visit(hour: number, visit: number): void {
    const { keeper } = this;
    keeper.come(this._day, hour);
    this._kind.pay(keeper, this._day);
    this._gather();
    this._market.visit();
    this._peddler.visit();
    this._pointShops.visit();
    this._dailyPicks.visit();
    keeper.savings.during(() => {
      for (const track of this._tracks) track.grow();
    });
    this._festivals.visit();
    this._wheels.turn();
    this._growth.strengthen();
    this._campaign.play(this._battles[visit]);
    for (const mode of this._modes) mode.play();
    this._tower.play();
    this._gather();
    if (visit === VISITS.length - 1) this._campaign.play(LAST);
    this._growth.strengthen();
    keeper.leave();
  }

  private get _battles(): readonly number[] {
    if (this._day === 1) return FIRST_DAY;
    return this._kind.comesOn(this._day - 1) ? LATER : AFTER_A_REST;
  }

  /** All that has come goes to the heroes at once. */
  private _gather(): void {
    this._mornings.collect();
    this._goals.claim();
    this._honours.claim();
    this._growth.unpack();
    this._growth.strengthen();
  }

  /** In the first days each victory brings something, and after a defeat chests, draws and stars help; later other places may. */
  private _goOn(win: boolean): void {
    if (this._day > NEW) {
      if (win) this._growth.keepPlaces();
      else this._growth.tryOtherPlaces();
      return;
    }
    if (win) this._mornings.collectMilestones();
    else if (this._day === 1) this._growth.unpack();
    this._growth.strengthen();
  }
}
