import type { Person, Player } from '#sample';
import { guardScore, guardsOf, isPlayer, partOf, passedAt } from '#sample';

export const Ranking = { POWER: 1, LEVEL: 2, STAGE: 6, GUARDS: 42, GUARDS_ACROSS: 43 } as const;
/** The camp of each ranking, beginning with this type. */
export const FIRST_CAMP = 7;
export const HOUR = 3600;
export const PODIUM = 3;

/** How far players and robots have come. */
export class Progress {
  /** When the server has opened. */
  readonly opened = this._player.beginOf(this._player.today - this._player.serverDay + 1);
  private readonly _stages = this._player.table('mydb_maoxianfuben_tbl');

  constructor(private readonly _player: Player) {}

  heroesOf(person: Person, camp: number) {
    const own = this._playerOf(person);
    return (own ? [...own.heroes.values()] : person.fighters).filter(({ cardid }) => this._isOf(camp, cardid));
  }

  /** The strongest heroes of a camp. */
  bestOf(person: Person, camp: number) {
    const own = this._playerOf(person);
    const power = (id: number) => own?.powerOf(id) ?? partOf(person, id);
    return this.heroesOf(person, camp)
      .map((hero) => ({ hero, power: power(hero.cardonlyid) }))
      .sort((a, b) => b.power - a.power)
      .slice(0, PODIUM);
  }

  /** What a ranking counts. */
  worthOf(person: Person, type: number): number {
    const own = this._playerOf(person);
    if (type === Ranking.POWER) return person.power;
    if (type === Ranking.LEVEL) return person.level;
    if (type === Ranking.STAGE) return own ? own.done('stagePass') : this._stageOf(person);
    if (type === Ranking.GUARDS || type === Ranking.GUARDS_ACROSS)
      return own ? guardScore(own) : guardsOf(person) + 3 * this._gone(person);
    return this.bestOf(person, type - FIRST_CAMP).reduce((sum, { power }) => sum + power, 0);
  }

  private _playerOf(person: Person): Player | undefined {
    return isPlayer(person) ? person : undefined;
  }

  /** Robots go on a little each hour, some faster than others. */
  private _gone({ id }: Person): number {
    const hours = (this._player.now - this.opened) / HOUR;
    return Math.floor((hours * (1 + (Number(id) % 5))) / 8);
  }

  /** No farther than their level lets them. */
  private _stageOf(robot: Person): number {
    return Math.min(passedAt(robot.level, this._stages), Math.round(robot.level * 1.4) + this._gone(robot));
  }

  private _isOf(camp: number, cardid: number): boolean {
    return this._player.row('mydb_cardobj_tbl', cardid)?.['阵营|d'] === camp;
  }
}
