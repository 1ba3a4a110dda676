/*
 * Moves one fort of the war on by a single step. An open fight is left running or decided, and
 * otherwise the teams standing there wait, storm, mend or idle. Starting a fight stores it on the
 * fort with its end time. A later call settles it through `fightOut` and turns the outcome into a
 * record, team statuses, scores and notices. Storming and mending share one counter on the fort,
 * so both keep to the same interval.
 */
import { FightNews } from '../forts/FightNews';
import { TeamStatus } from '../forts/TeamStatus';
import { mendersIn } from '../seasons/seasonRules';
import type { Battlefield } from './Battlefield';
import type { Fort } from './Fort';
import { fightOut } from './fightOut';
import type { Team } from './Team';

/** Results of fights, as the client's `FightResultType` numbers them. */
const Outcome = { WON: 0, LOST: 1, NEITHER: 2 } as const;

/** A second in front of a fort: its defenders fight first; without them the walls fall, without attackers they are mended. */
export function besiege(field: Battlefield, fort: Fort): void {
  // An open fight comes before everything else: nobody storms or mends until its end time. The
  // call that decides it does nothing more, so the next pair is matched on a later call.
  if (fort.fight) {
    if (field.now >= fort.fight.ends) decide(field, fort);
    return;
  }
  const { attackers, defenders } = fort;
  // Protection is tested before fights and storms. With `protectedUntil` 130, attackers at 100
  // just stand ready, and at 130 the first team of each side fights.
  if (attackers.length && field.now < fort.protectedUntil) turn(field, attackers, TeamStatus.TS_READY_FIGHT);
  else if (attackers.length && defenders.length) begin(field, fort, attackers[0], defenders[0]);
  else if (attackers.length) storm(field, fort, attackers);
  else if (defenders.length && fort.life < fort.full) mend(field, fort, defenders);
  else turn(field, defenders, TeamStatus.TS_IDLE);
}

function begin(field: Battlefield, fort: Fort, attacker: Team, defender: Team): void {
  fort.fight = { attacker, defender, ends: field.now + field.race['战斗时长|d'] };
  for (const [team, foe] of [
    [attacker, defender],
    [defender, attacker],
  ] as const) {
    team.status = TeamStatus.TS_FIGHTING;
    field.tellStatus(team, FightNews.BEGINS, 0, `${foe.owner.person.id}`);
  }
}

function decide(field: Battlefield, fort: Fort): void {
  const { attacker, defender } = fort.fight!;
  fort.fight = null;
  const { record, winner } = fightOut(field, fort, attacker, defender);
  if (record) {
    const { id, left, right } = record;
    // The side is that of the record, not of attacker and defender: 0 if the left team won, 1 if
    // the right one did, 2 if there is no winner.
    const winside = winner ? (winner === left ? 0 : 1) : 2;
    field.note({ id, time: field.now, winside, both: [left, right] });
  }
  for (const [team, foe] of [
    [attacker, defender],
    [defender, attacker],
  ] as const) {
    // Both can fall in the same round.
    const isLost = winner ? winner !== team : team.life <= 0;
    // Without a winner, a team with life left gets NEITHER and goes back to idle, and nobody is
    // praised.
    const result = isLost ? Outcome.LOST : winner ? Outcome.WON : Outcome.NEITHER;
    if (result === Outcome.LOST) field.fall(team);
    else team.status = TeamStatus.TS_IDLE;
    field.tellStatus(team, FightNews.ENDS, result, `${foe.owner.person.id}`);
    if (result === Outcome.LOST) field.tellGone(team);
    if (result === Outcome.WON) praise(field, team);
    field.tellTeams(team.owner);
  }
}

function praise(field: Battlefield, team: Team): void {
  const { owner } = team;
  const { id: roleID, name: nickName } = owner.person;
  team.combo++;
  owner.kills++;
  owner.killScore += field.race['击杀积分|d'];
  owner.bestCombo = Math.max(owner.bestCombo, team.combo);
  field.tell('5.10', { roleID, teamID: team.index, combo: team.combo, nickName, sectID: owner.sect.id });
}

function storm(field: Battlefield, fort: Fort, attackers: readonly Team[]): void {
  turn(field, attackers, TeamStatus.TS_OCCUPYING);
  if (!isCounted(field, fort)) return;
  const { row } = fort;
  // More attackers hit harder, up to the cap of the row. With life 500, three teams at 100 each
  // and a cap of 250, the hit is 250 and 250 remain.
  fort.life = Math.max(0, fort.life - Math.min(row['单次伤害上限|d'], attackers.length * row['单位伤害|d']));
  if (fort.life > 0) {
    field.tellFort(fort);
    return;
  }
  const { sect } = attackers[0].owner;
  // The fort goes to the guild of the first attacker, so attackers of other guilds earn nothing.
  // The set credits a member once, however many teams he has here.
  for (const owner of new Set(attackers.map((team) => team.owner)))
    if (owner.sect === sect) {
      owner.taken++;
      owner.occupationScore += field.race['占领积分|d'];
    }
  field.take(fort, sect);
}

function mend(field: Battlefield, fort: Fort, defenders: readonly Team[]): void {
  turn(field, defenders, TeamStatus.TS_MAINTAINING);
  if (!isCounted(field, fort)) return;
  const { row } = fort;
  // Repair counts an owner again for each of his teams, while the score below is given once per
  // owner.
  const menders = defenders.reduce((sum, { owner }) => sum + mendersIn(field.season, owner.option), 0);
  fort.life = Math.min(fort.full, fort.life + Math.min(row['单次恢复上限|d'], menders * row['单次修复量|d']));
  for (const owner of new Set(defenders.map((team) => team.owner))) owner.maintainScore += field.race['维护积分|d'];
  field.tellFort(fort);
}

function turn(field: Battlefield, teams: readonly Team[], status: number): void {
  for (const team of teams) {
    if (team.status === status) continue;
    team.status = status;
    field.tellStatus(team);
  }
}

function isCounted({ now, race }: Battlefield, fort: Fort): boolean {
  // With an interval of 5 and a last count at 100, calls up to 104 are refused and 105 counts. A
  // count for a storm also delays the next mending, and the reverse.
  if (now - fort.counted < race['据点生命结算间隔|d']) return false;
  fort.counted = now;
  return true;
}
