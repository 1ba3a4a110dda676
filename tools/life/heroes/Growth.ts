import { Bag } from '../gifts/Bag';
import type { Keeper } from '../Keeper';
import { Boxes } from './Boxes';
import { Crystal } from './Crystal';
import { Draws } from './Draws';
import { Gear } from './Gear';
import { Levels } from './Levels';
import { LineUps } from './LineUps';
import { Room } from './Room';
import type { Hero } from './Roster';
import { Stars } from './Stars';

/** What comes of all gifts: more heroes, more stars, and those who fight with all that there is. */
export class Growth {
  private readonly _bag = new Bag(this._keeper);
  private readonly _boxes = new Boxes(this._keeper);
  private readonly _draws = new Draws(this._keeper);
  private readonly _stars = new Stars(this._keeper);
  private readonly _room = new Room(this._keeper, this._stars);
  private readonly _lineUps = new LineUps(this._keeper);
  private readonly _gear = new Gear(this._keeper);
  private readonly _levels = new Levels(this._keeper);
  private readonly _crystal = new Crystal(this._keeper);

  constructor(private readonly _keeper: Keeper) {}

  unpack(): void {
    this._bag.open();
    this._boxes.open();
    this._draws.ring();
    this._stars.grow();
    this._room.make();
  }

  strengthen(): void {
    this._lineUps.arrange();
    this._gear.grow();
    this._levels.grow();
    this._crystal.grow();
  }

  tryOtherPlaces(): void {
    this._lineUps.changePlaces();
  }

  keepPlaces(): void {
    this._lineUps.keepPlaces();
  }

  /** Other teams climb the tower with the first one. */
  prepareTower(others: readonly Hero[][]): void {
    this._lineUps.saveTower(others);
    for (const team of others) {
      this._levels.grow(team);
      this._gear.grow(team);
    }
  }
}
