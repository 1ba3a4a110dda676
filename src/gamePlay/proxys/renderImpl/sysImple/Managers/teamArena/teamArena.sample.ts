/*
 * Plays the server's part of the team arena for one player. Stand, company and matches are built
 * on each other and share one state, and the desk lets what others do reach this player. Messages
 * run one handler each, while the hooks settle the stand as time passes.
 */
import { Allowance, sample } from '#sample';
import { AwayFights } from './AwayFights';
import { Company, FUNCTION } from './Company';
import { TeamMatches } from './TeamMatches';
import { Refusal, TeamStand } from './TeamStand';
import { MOST_FIGHTS, TeamQuery } from './teamRules';

/** Codes of "31.140" for whom a companion has taken along. */
const Taken = { WON: 8, LOST: 9 } as const;

/** Teams of two, with a robot beside them, meet others by day. */
export default sample((player) => {
  const stand = new TeamStand(player);
  const company = new Company(player, stand);
  const matches = new TeamMatches(player, stand, company);
  const away = new AwayFights(player);
  const taken = new Allowance(player, MOST_FIGHTS);
  stand.teams.desks.set(`${player.id}`, {
    tell: () => {
      stand.tell();
      company.tellInvited();
    },
    // Who wasn't asked loses nothing.
    fought: (win, by) => {
      stand.settle();
      // With ten allowed, an eleventh match returns here and brings neither points nor a notice.
      if (!taken.take()) return;
      const points = stand.score(win, true);
      if (player.isOnline) {
        player.result('31.140', win ? Taken.WON : Taken.LOST);
        stand.tell();
        return;
      }
      // Kept for a player who is offline, and told at the next login.
      away.add(win, points, by);
    },
  });
  return {
    opensWith: FUNCTION,
    login: () => away.tell(),
    newDay: () => {
      company.sought.clear();
      stand.settle();
      company.renewRobot();
    },
    ends: () => {
      company.part();
      stand.teams.forget(player);
    },
    passes: () => {
      stand.settle();
      matches.expire();
    },
    '31.140': ({ eType, parm1 }) => {
      // Compared as text, so that a number and a string with the same digits match. The result is
      // read for DETAIL alone.
      const report = stand.contest.recordsOf(player).find(({ id }) => `${id}` === `${parm1}`);
      const answers: Readonly<{ [type: number]: () => unknown }> = {
        // Whoever was asked while they were away sees it as they come, and no sign of those who have found somebody else.
        [TeamQuery.UI]: () => company.tellInvited(),
        [TeamQuery.HALL]: () => company.tellHall(),
        [TeamQuery.RECORDS]: () =>
          player.send('31.144', { infos: stand.contest.recordsOf(player).map(({ record }) => record) }),
        [TeamQuery.RANKS]: () => stand.tellRanks(),
        [TeamQuery.SEEK]: () => company.seek(),
        [TeamQuery.ACCEPT]: () => company.answer(parm1, true),
        [TeamQuery.REFUSE]: () => company.answer(parm1, false),
        [TeamQuery.DETAIL]: () => (report ? player.send('31.145', { infos: [...report.details] }) : Refusal.EXPIRED),
        [TeamQuery.INVITE]: () => company.invite(parm1),
        [TeamQuery.MATCH]: () => matches.meet(),
        [TeamQuery.FIGHT]: () => matches.fight(),
        [TeamQuery.LEAVE]: () => company.part(),
        [TeamQuery.DISMISS]: () => (stand.teams.isLeader(player) ? company.part() : Refusal.BUSY),
        [TeamQuery.CLAIM]: () => stand.claim(),
        [TeamQuery.VIEW]: () => company.view(parm1),
      };
      // A handler may return a refusal code. Unknown queries and handlers without a result give 0,
      // and nothing is sent back.
      const code = Number(answers[eType]?.() ?? 0);
      if (code) player.result('31.140', code);
      // After these queries the player's state is sent again, even if the query was refused: UI,
      // SEEK, ACCEPT, REFUSE, INVITE, LEAVE, DISMISS and CLAIM.
      const changes: readonly number[] = [0, 4, 5, 6, 8, 13, 14, 17];
      if (changes.includes(eType)) stand.tell();
    },
    '31.149': ({ leftInfos, teamId }) => matches.order(teamId, leftInfos),
    '31.157': ({ szName }) => company.search(szName),
  };
});
