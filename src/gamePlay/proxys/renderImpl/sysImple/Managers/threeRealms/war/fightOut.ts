import type { OwnLine, Person, Player, Statuses } from '#sample';
import { isPlayer } from '#sample';
import { bannerIn, beats, FAVOUR } from '../seasons/seasonRules';
import { ThreeRealmsSeason } from '../seasons/ThreeRealmsSeason';
import { ThreeRealmsSeasonParms as Param } from '../seasons/ThreeRealmsSeasonParms';
import type { Battlefield } from './Battlefield';
import type { Fort } from './Fort';
import type { Team } from './Team';

const WHOLE = 10_000;
/** The attribute that raises attack by ten-thousandths. */
const ATTACK = 4;
/** The attribute that raises life by ten-thousandths. */
const LIFE = 6;
/** The share of its life that the winner of a fight between equals loses, among robots. */
const WORN = 0.7;

/** How a fight in front of a fort ended. */
interface Bout {
  /** Null when both still stand. */
  readonly winner: Team | null;
  /** By which `storedFight` finds it, and who stands at its left; robots fight without a record. */
  readonly record?: { readonly id: number; readonly left: Team; readonly right: Team };
}

/** Two teams fight, with the wounds that they have. Where a player takes part it is a battle that can be watched. */
export function fightOut(field: Battlefield, fort: Fort, attacker: Team, defender: Team): Bout {
  const there = [attacker, defender].filter(({ life }) => life > 0);
  if (there.length < 2) return { winner: there[0] ?? null };
  const left = [attacker, defender].find(({ owner }) => isPlayer(owner.person));
  if (!left) return weigh(field, fort, attacker, defender);
  const right = left === attacker ? defender : attacker;
  const host = left.owner.person as Player;
  const { fighters } = left.line;
  const places = new Map(fighters.map(({ cardonlyid, postype }) => [cardonlyid, postype]));
  const theirLine = lineOf(field, right, gainOf(field, fort, right, left));
  const outcome = host.battle({
    insid: field.race['副本ID|d'],
    line: lineOf(field, left, gainOf(field, fort, left, right)),
    isPublic: true,
    lives: new Map(fighters.map(({ cardonlyid, postype }) => [cardonlyid, left.lifeAt(postype)])),
    against: theirLine ? right.owner.person : robotOf(right, forceOf(field, fort, right, left)),
    theirLine,
    foeLives: new Map(right.line.fighters.map(({ postype }) => [postype, right.lifeAt(postype)])),
    statuses: statusesOf(field, left),
    foeStatuses: statusesOf(field, right),
  });
  left.lives = new Map(Array.from(outcome.lives, ([id, life]) => [places.get(id) ?? -1, life]));
  right.lives = new Map(outcome.foeLives);
  const standing = [left, right].filter((team) => team.life > 0);
  const winner = outcome.win ? left : standing.length === 1 ? standing[0] : null;
  return { winner, record: { id: outcome.id, left, right } };
}

/** A player's team with what it has here; undefined for robots. */
function lineOf(field: Battlefield, { line: { own } }: Team, { attack, life }: Gain): OwnLine | undefined {
  const attrsOf = (cardid: number): string =>
    `${ATTACK}_${attack + (field.isFavoured(cardid) ? FAVOUR : 0)}|${LIFE}_${life}`;
  return own && { ...own, bonusFor: (cardid) => ({ attrs: attrsOf(cardid) }) };
}

/** A robot's team as somebody to fight against. */
function robotOf({ line, owner }: Team, power: number): Person {
  const { id, level, look, name } = owner.person;
  return { id, level, look, name, power: Math.round(power), fighters: line.fighters };
}

/** How strong a team is here while nobody is hurt. */
function forceOf(field: Battlefield, fort: Fort, team: Team, foe: Team): number {
  const { attack, life } = gainOf(field, fort, team, foe);
  // Attack and life are two of three things that make a hero strong.
  return team.line.power * (1 + (attack + FAVOUR * field.favourOf(team) + life) / 3 / WHOLE);
}

function weigh(field: Battlefield, fort: Fort, attacker: Team, defender: Team): Bout {
  const [a, b] = [
    [attacker, defender],
    [defender, attacker],
  ].map(([team, foe]) => forceOf(field, fort, team, foe) * (0.3 + 0.7 * team.life));
  const winner = Math.random() * (a + b) < a ? attacker : defender;
  const [own, other] = winner === attacker ? [a, b] : [b, a];
  const left = Math.max(0.1, 1 - WORN * Math.min(1, other / own));
  winner.lives = new Map(winner.line.fighters.map(({ postype }) => [postype, winner.lifeAt(postype) * left]));
  return { winner };
}

interface Gain {
  readonly attack: number;
  readonly life: number;
}

/** What the season and the guild give all heroes of a team here, in ten-thousandths. */
export function gainOf(field: Battlefield, fort: Fort, team: Team, foe: Team): Gain {
  const { season } = field;
  const { feature, param } = season;
  const { option, sect } = team.owner;
  const { life, ...banner } = bannerIn(season, option);
  const isHolder = fort.holder === sect;
  let { attack } = banner;
  if (feature === ThreeRealmsSeason.SEASON_1 && isHolder && fort.id === sect.birth)
    attack += param(Param.TRFPID_HomelandPower);
  if (feature === ThreeRealmsSeason.SEASON_3 && beats(option, foe.owner.option))
    attack += param(Param.TRFPID_GuessingBuff);
  if (feature === ThreeRealmsSeason.SEASON_4 && isHolder && field.isAlone(fort))
    attack -= param(Param.TRFPID_IsolatedDebuff);
  if (field.now < sect.forceUntil) attack += sect.force;
  return { attack, life };
}

/** What a team has entered with, and for its victories: "1106_1", "3_1102_1|6_1102_2". */
function statusesOf({ race }: Battlefield, { combo }: Team): Statuses {
  const ints = (text: string) => text.split('|').map((entry) => entry.split('_').map(Number));
  const [[status, level]] = ints(race['入场buff|s']);
  const won = ints(race['连胜buff|s']).findLast(([wins]) => combo >= wins);
  return [...(status ? [[status, level] as const] : []), ...(won ? [[won[1], won[2]] as const] : [])];
}
