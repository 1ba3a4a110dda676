/*
 * Turns the state of the war into plain objects for the answers to the client. Small ones describe
 * a single fort or team, and the two large ones reuse them: one for a player who enters, one for
 * the final result of a guild and a member. Values are read when the function runs, and nothing
 * here assigns to the field, its guilds or its teams.
 */
import type { Answer } from '#game';
import type { Player } from '#sample';
import type { Battlefield } from './Battlefield';
import type { Fort } from './Fort';
import type { Member } from './Sect';
import type { Team } from './Team';

/**
 * What a full share of life, 1 from `lifeAt`, becomes in a message.
 */
const WHOLE = 10_000;

/**
 * A fort without a holder goes out with guild id 0 and an empty name.
 */
export const fortInfo = ({ holder, id, life, protectedUntil }: Fort) => ({
  ID: id,
  sectID: holder?.id ?? 0,
  sectName: holder?.name ?? '',
  lifeValue: life,
  protectEndTime: protectedUntil,
});

export const statusOf = ({ fort, index, owner, queue, status }: Team) => ({
  roleID: owner.person.id,
  teamID: index,
  teamStatus: status,
  strongholdID: fort,
  queue,
});

export function teamInfo(field: Battlefield, team: Team) {
  const { fort, index, line, owner, queue, stamina, status } = team;
  const { person, sect } = owner;
  // Rounding up keeps a fighter who barely lives from being sent as 0: a share of 0.00001 becomes
  // 1, and 0.5 becomes 5000.
  const heroes = line.fighters.map(({ cardid: cardID, postype }) => ({
    cardID,
    lifeValue: Math.ceil(team.lifeAt(postype) * WHOLE),
  }));
  return {
    roleID: person.id,
    teamID: index,
    strongholdID: fort,
    status,
    queue,
    stamina,
    heroes,
    sectID: sect.id,
    sectName: sect.name,
    nickName: person.name,
    captain: heroes[0],
    position: field.spotOf(team),
    featureData: [owner.option],
  };
}

/** How everything stands, for somebody who comes in. */
export function entryOf(field: Battlefield, player: Player): Answer<'5.17'> {
  // The player must belong to a guild of this field, as the next line reads its members. A player
  // without an entry among them gets no teams, no revivals and no option.
  const sect = field.sectOf(player)!;
  const own = sect.members.get(`${player.id}`);
  return {
    myTeams: (own?.teams ?? []).map((team) => teamInfo(field, team)),
    reviveCount: own?.revived ?? 0,
    featureData: own ? [own.option] : [],
    usedSkills: Array.from(sect.orders, ([skillID, time]) => ({ skillID, time })),
    sectBirthPoints: field.sects.map(({ birth, id }) => ({ key: id, val: birth })),
    strongholds: Array.from(field.forts.values(), fortInfo),
    birthStrongholdID: sect.birth,
    fightStartTime: field.begin,
    markList: Array.from(sect.marks, ([strongholdID, mark]) => ({
      strongholdID,
      markType: mark.type,
      markTime: mark.time,
    })),
  };
}

export function resultOf(field: Battlefield, member: Member, rank: number): Answer<'5.14'> {
  const { sect } = member;
  // Picks the guild's best member by one measure. If `best` finds nobody, that empty result is
  // passed on instead of a name.
  const top = (of: (each: Member) => number) => {
    const best = sect.best(of);
    return best && { roleID: best.member.person.id, nickName: best.member.person.name, value: best.value };
  };
  // The place in `field.members` counted from 1, so the order of that list decides it; a member
  // who is not in the list gets 0.
  const own = field.members.indexOf(member) + 1;
  const { bestCombo: maxCombo, deaths, killScore, kills, maintainScore, occupationScore, revives } = member;
  return {
    sectFinalResult: {
      rank,
      strongholds: field.fortsOf(sect).map(fortInfo),
      kills: sect.sum('kills'),
      deaths: sect.sum('deaths'),
      revives: sect.sum('revives'),
      topKiller: top((each) => each.kills),
      topReviver: top((each) => each.revives),
      topRaider: top((each) => each.taken),
      topProtector: top((each) => each.maintainScore),
    },
    personFinalResult: { rank: own, kills, deaths, revives, maxCombo, killScore, maintainScore, occupationScore },
  };
}
