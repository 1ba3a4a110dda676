import type { Answer } from '#game';
import { guildsOf } from '../guilds/Guilds';
import { shownHeroes } from '../heroes/ownOf';
import type { Person, Player } from '../Player';
import { isPlayer } from './Contest';

type Simple = NonNullable<NonNullable<Answer<'2.17'>['displayInfo']>['simpleinfo']>;

/** The picture that somebody has chosen. */
export const lookOfPerson = (person: Person): number => (isPlayer(person) ? person.look : 0);

/** A player as others see them; their power by line-up, the main one where there is none. */
export function simpleInfo(person: Person): Simple {
  const { id, level, name, power } = person;
  const look = lookOfPerson(person);
  const fightscore = isPlayer(person)
    ? person.teams.map((team) => (team.infos.length ? team.fightscore : power))
    : [power];
  const hideinfo = isPlayer(person) ? person.teams.map(({ ishide }) => Number(ishide)) : [];
  const clanname = isPlayer(person) ? guildsOf(person).of(person)?.name : '';
  const viplevel = isPlayer(person) ? person.vip.level : 0;
  const worn = { headframeid: person.frame, titleId: person.title, clanname, viplevel };
  return {
    onlyId: id,
    myname: name,
    lev: level,
    headId: look,
    bodyId: person.body ?? look,
    ...worn,
    fightscore,
    hideinfo,
  };
}

/** All that others see of a player's heroes and line-ups. */
export function displayOf(person: Player): Answer<'2.17'>['displayInfo'] {
  const standing = new Set(person.teams.flatMap(({ infos }) => infos.map(({ cardonlyid }) => cardonlyid)));
  const formations = shownHeroes(
    person,
    [...person.heroes.values()].filter(({ cardonlyid }) => standing.has(cardonlyid)),
  );
  const formationOnlyIds = person.teams.map(({ fightscore, infos, ishide }) => ({
    ishide,
    scoreVal: fightscore,
    onlyId: infos.map(({ cardonlyid }) => cardonlyid),
  }));
  return { simpleinfo: simpleInfo(person), formations, formationOnlyIds };
}

/** The same for whoever only looks: what its owner hides stays so. */
export function viewOf(person: Player) {
  const { formationOnlyIds = [], ...shown } = displayOf(person) ?? {};
  return {
    ...shown,
    formationOnlyIds: formationOnlyIds.map(({ ishide, onlyId }) => ({ onlyId: ishide ? [] : onlyId })),
  };
}
