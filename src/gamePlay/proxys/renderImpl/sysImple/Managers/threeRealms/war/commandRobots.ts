import { isPlayer, oneOf, randomBelow } from '#sample';
import { returnsIn } from '../seasons/seasonRules';
import type { Battlefield } from './Battlefield';
import type { Fort } from './Fort';
import type { Team } from './Team';

/** Seconds that a robot's team stays where it is, at least. */
const STAY = 15;
/** Seconds that it stays longer at most. */
const MORE = 45;
/** How often robots follow the marks of their master. */
const OBEYS = 0.7;
/** How often they help a fort that is attacked. */
const HELPS = 0.5;

/** Robots march on, come back when they have fallen, and leave homes alone: nobody is thrown out by them. */
export function commandRobots(field: Battlefield, teams: readonly Team[]): void {
  for (const team of teams) {
    if (isPlayer(team.owner.person) || field.now < team.rests || team.isMoving || team.isFighting) continue;
    team.rests = field.now + STAY + randomBelow(MORE);
    if (team.isDead) {
      if (team.owner.sect.birth && returnsIn(field.season, team.owner.option)) field.revive(team);
      continue;
    }
    // Who is taking a fort stays until it is theirs.
    const here = field.forts.get(team.fort);
    if (here?.holder !== team.owner.sect || team.stamina < field.costOf(team.owner)) continue;
    const goal = goalOf(field, team);
    if (goal && goal.id !== team.fort) field.march(team, goal);
  }
}

function goalOf(field: Battlefield, { owner }: Team): Fort | undefined {
  const { sect } = owner;
  const near = [...field.forts.values()].filter((fort) => field.isInReach(sect, fort));
  const marked = near.filter(({ id }) => sect.marks.has(id));
  if (marked.length && Math.random() < OBEYS) return oneOf(marked);
  const attacked = near.filter((fort) => fort.holder === sect && fort.attackers.length);
  if (attacked.length && Math.random() < HELPS) return oneOf(attacked);
  const others = near.filter(({ holder, isHome }) => holder !== sect && (!holder || !isHome));
  return oneOf(others.filter(({ holder }) => !holder)) ?? oneOf(others);
}
