import type { Player } from '#sample';
import type { Climber } from './Climbers';
import { Climbers, momentOf } from './Climbers';

/** Somebody who can't get past a floor. */
export interface Plea {
  readonly who: Pick<Climber, 'id' | 'name' | 'level' | 'look' | 'frame'>;
  readonly floor: number;
  /** Server seconds. */
  readonly until: number;
  /** Tells a player who asked that the floor is won. */
  readonly won?: (helper: string) => void;
}

/** Seconds after which robots ask anew. */
const SHIFT = 4 * 3600;
/** One in so many robots asks. */
const ASKS = 3;
/** The weakest always ask: beginners can help them. */
const WEAKEST = 2;

/** Who asks for help with a floor, players and robots. */
export class HelpBoard {
  private _pleas: Plea[] = [];
  /** Tells players how it stands. */
  readonly readers = new Map<Player, () => void>();

  static of(player: Player): HelpBoard {
    return player.everywhere.shared('overlord pleas', () => new HelpBoard());
  }

  /** A number that changes when other robots ask. */
  static shiftAt(now: number): number {
    return Math.floor(now / SHIFT);
  }

  ask(plea: Plea): void {
    this._pleas = [...this._without(plea.who.id), plea];
    this._tell();
  }

  drop(id: Player['id']): void {
    const left = this._without(id);
    if (left.length === this._pleas.length) return;
    this._pleas = left;
    this._tell();
  }

  private _without(id: Player['id']): Plea[] {
    return this._pleas.filter(({ who }) => `${who.id}` !== `${id}`);
  }

  private _tell(): void {
    for (const [{ isOnline }, tell] of this.readers) if (isOnline) tell();
  }

  /** Those that a player can answer, the lowest floor first. */
  for(player: Player): readonly Plea[] {
    const { now } = player;
    const season = Climbers.season(player);
    const shift = HelpBoard.shiftAt(now);
    const until = (shift + 1) * SHIFT;
    const robots = Climbers.of(player)
      .robots(momentOf(season, now))
      .filter((_, i, { length }) => (i + shift) % ASKS === 0 || i >= length - WEAKEST)
      .map((who) => ({ who, floor: Math.min(who.floor + 1, TOP), until }));
    this._pleas = this._pleas.filter((plea) => plea.until > now);
    return [...this._pleas.filter(({ who }) => who.id !== player.id), ...robots].sort((a, b) => a.floor - b.floor);
  }
}

const TOP = 100;
