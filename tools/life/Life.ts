import type { Rules } from '#server/game/Rules';
import { Campaign } from './battles/Campaign';
import { modes } from './battles/modes';
import { TrialTower } from './battles/TrialTower';
import { Bag } from './gifts/Bag';
import { Festivals } from './gifts/Festivals';
import { Goals } from './gifts/Goals';
import { Mornings } from './gifts/Mornings';
import { Boxes } from './heroes/Boxes';
import { Crystal } from './heroes/Crystal';
import { Draws } from './heroes/Draws';
import { Gear } from './heroes/Gear';
import { Levels } from './heroes/Levels';
import { LineUps } from './heroes/LineUps';
import { Room } from './heroes/Room';
import type { Hero } from './heroes/Roster';
import { Stars } from './heroes/Stars';
import { Keeper } from './Keeper';
import type { Kind } from './kinds';
import type { LivedDay } from './LivedDay';
import { Market } from './shops/Market';
import { PointShops } from './shops/PointShops';
import { tracks } from './tracks/tracks';

/** When people come, in hours of the day. */
const VISITS = [10, 20.5];
/** Battles of the campaign on the first day, when everything is new, and later, on each visit. */
const FIRST_DAY = [110, 60];
const LATER = [12, 24];
/** Whoever was away has more to catch up on. */
const AFTER_A_REST = [20, 30];
/** Before bed. */
const LAST = 12;
/** So long there is something new after each victory. */
const NEW = 2;

/** Day after day of somebody who knows the game, and takes all that it gives. */
export class Life {
  readonly keeper: Keeper;
  private readonly _campaign: Campaign;
  private readonly _tower: TrialTower;
  private readonly _mornings: Mornings;
  private readonly _goals: Goals;
  private readonly _festivals: Festivals;
  private readonly _bag: Bag;
  private readonly _boxes: Boxes;
  private readonly _draws: Draws;
  private readonly _stars: Stars;
  private readonly _room: Room;
  private readonly _crystal: Crystal;
  private readonly _lineUps: LineUps;
  private readonly _gear: Gear;
  private readonly _levels: Levels;
  private readonly _market: Market;
  private readonly _pointShops: PointShops;
  private readonly _tracks;
  private readonly _modes;
  private _day = 0;

  constructor(
    rules: Rules,
    private readonly _kind: Kind,
  ) {
    const keeper = new Keeper(rules);
    this.keeper = keeper;
    this._campaign = new Campaign(keeper, (win) => this._goOn(win));
    this._tower = new TrialTower(keeper, (second) => this._prepareTower(second));
    this._mornings = new Mornings(keeper);
    this._goals = new Goals(keeper);
    this._festivals = new Festivals(keeper);
    this._bag = new Bag(keeper);
    this._boxes = new Boxes(keeper);
    this._draws = new Draws(keeper);
    this._stars = new Stars(keeper);
    this._room = new Room(keeper, this._stars);
    this._crystal = new Crystal(keeper);
    this._lineUps = new LineUps(keeper);
    this._gear = new Gear(keeper);
    this._levels = new Levels(keeper);
    this._market = new Market(keeper);
    this._pointShops = new PointShops(keeper);
    this._tracks = tracks.map((Track) => new Track(keeper));
    this._modes = modes.map((Mode) => new Mode(keeper));
  }

  live(): LivedDay {
    this._day++;
    if (this._kind.comesOn(this._day)) for (const [visit, hour] of VISITS.entries()) this._visit(hour, visit);
    const { role } = this.keeper;
    return {
      day: this._day,
      level: role.level,
      stage: role.done('stagePass') + 1,
      power: role.power,
      best: role.done('heroStar'),
      waits: this._campaign.waits,
      army: role.army(),
    };
  }

  private _visit(hour: number, visit: number): void {
    const { keeper } = this;
    keeper.come(this._day, hour);
    this._kind.pay(keeper, this._day);
    this._gather();
    this._market.visit();
    this._pointShops.visit();
    keeper.savings.during(() => {
      for (const track of this._tracks) track.grow();
    });
    this._festivals.visit();
    this._strengthen();
    this._campaign.play(this._battles[visit]);
    for (const mode of this._modes) mode.play();
    this._tower.play();
    this._gather();
    if (visit === VISITS.length - 1) this._campaign.play(LAST);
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
    this._unpack();
    this._strengthen();
  }

  private _unpack(): void {
    this._bag.open();
    this._boxes.open();
    this._draws.ring();
    this._stars.grow();
    this._room.make();
  }

  private _strengthen(): void {
    this._lineUps.arrange();
    this._gear.grow();
    this._levels.grow();
    this._crystal.grow();
  }

  /** In the first days each victory brings something, and after a defeat chests, draws and stars help. */
  private _goOn(win: boolean): void {
    if (this._day > NEW) return;
    if (win) this._mornings.collectMilestones();
    else if (this._day === 1) this._unpack();
    this._strengthen();
  }

  private _prepareTower(second: readonly Hero[]): void {
    this._lineUps.arrangeTower(second);
    this._levels.grow(second);
    this._gear.grow(second);
  }
}
