import type { Row } from '#sample';
import { QueueType } from '../forts/QueueType';
import type { Sect } from './Sect';
import type { Spot, Team } from './Team';

/** A fort, and who stands at it. */
export class Fort {
  readonly id: number;
  readonly spot: Spot;
  readonly neighbours: readonly number[];
  holder: Sect | null = null;
  /** Server seconds. */
  protectedUntil = 0;
  /** In the order in which they came. */
  teams: readonly Team[] = [];
  /** The fight in front of it. */
  fight: { readonly attacker: Team; readonly defender: Team; readonly ends: number } | null = null;
  /** When its walls were last counted. */
  counted = 0;

  constructor(
    readonly row: Row<'mydb_sanjiejudian_tbl'>,
    readonly full: number,
    public life: number,
  ) {
    this.id = row['据点编号|d'];
    const [x, y] = row['据点坐标|s'].split('|').map(Number);
    this.spot = { x, y };
    this.neighbours = row['相邻据点|s'].split('|').map(Number);
  }

  get isHome(): boolean {
    return this.row['是否初始据点|s'] === '1';
  }

  /** Those on one side who can still fight. */
  side(queue: number): Team[] {
    return this.teams.filter((team) => team.queue === queue && !team.isDead);
  }
  get attackers(): Team[] {
    return this.side(QueueType.QT_ATTACKER);
  }
  get defenders(): Team[] {
    return this.side(QueueType.QT_DEFENDER);
  }
}
