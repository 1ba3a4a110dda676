import type { Briefing, Contestant, Person, Player } from '#sample';
import { toBytes } from '#sample';
import { briefsOf } from './briefsOf';
import type { GradeSeasons, Report } from './GradeSeasons';
import { TEAMS } from './gradeRules';

type Side = NonNullable<Report['left']>;

/** Writes down who has fought whom, as the arena's messages carry it. */
export class GradeScribe {
  constructor(
    private readonly _player: Player,
    private readonly _seasons: GradeSeasons,
  ) {}

  sideOf(who: Contestant, win: boolean): Side {
    const { contest, rivals } = this._seasons;
    const { person } = who;
    return {
      gradeID: this._seasons.gradeOf(who),
      lev: person.level,
      headId: rivals.lookOf(person),
      nHeadFarmeId: person.frame,
      win,
      szName: toBytes(person.name),
      playeronlyID: person.id,
      centeronlyid: person.id,
      rank: Math.max(0, contest.placeOf(person)),
      robotID: -rivals.rowOf(person),
    };
  }

  /** Both sides' line-ups before they fight. */
  plans(left: Person, right: Person): Briefing[] {
    const { rivals } = this._seasons;
    return TEAMS.map((_, i) => ({ leftPlayer: rivals.planOf(left, i), rightPlayer: rivals.planOf(right, i) }));
  }

  reportOf(left: Contestant, right: Contestant, win: boolean, fightId: number[], dwTime = this._player.now): Report {
    return {
      dwTime,
      fightId,
      infos: briefsOf(this._player, left.person, fightId, dwTime),
      left: this.sideOf(left, win),
      right: this.sideOf(right, !win),
      robotId: this._seasons.rivals.rowOf(right.person),
    };
  }
}
