/*
 * Answers the guild requests of one player by passing them to the shared guilds, to `GuildDoor`
 * for ways in, and to `GuildDonations` for gifts. Most handlers send back the code that the called
 * method returns, while those that list or tell send their own messages. The guilds are shared
 * between players, but the door and the donations belong to this one.
 */
import {
  Chore,
  guildsOf,
  sample,
  tellApplicants,
  tellEvents,
  tellGuild,
  tellMembers,
  tellMembership,
  tellRet,
} from '#sample';
import { CGT_GOLD, GuildDonations } from './guild/GuildDonations';
import { GuildDoor, ruleOf } from './guild/GuildDoor';

/** Found, join and run guilds, and give to them. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const door = new GuildDoor(player);
  const donations = new GuildDonations(player);
  const answer = (code: number): void => tellRet(player, code);
  return {
    opensWith: 1, // 宗门
    login: () => {
      // Comes first, so that what is told below already reflects it.
      guilds.goOn();
      tellMembership(guilds, player);
      tellGuild(guilds, player);
      donations.tell();
      tellApplicants(guilds, player);
    },
    newDay: () => donations.startDay(),
    passes: () => guilds.goOn(),
    ends: () => guilds.forget(player),
    assists: (chore, all) => {
      // A first gift that is refused gives undefined, just like a chore that is not about
      // donations.
      if (chore !== Chore.DONATIONS || donations.give(CGT_GOLD)) return undefined;
      // Repeats until a gift is refused. That must happen, since each success raises the day's
      // count towards the allowance; running out of gold ends it sooner.
      while (all && !donations.give(CGT_GOLD));
      return '';
    },
    // --- The way into a guild
    '6.2': (asked) => answer(door.found(asked)),
    '6.3': ({ notFull }) => door.list(notFull),
    '6.14': ({ keystring }) => door.search(keystring),
    '6.6': ({ clanID }) => answer(door.apply(clanID)),
    '6.30': ({ clanID }) => answer(door.withdraw(clanID)),
    '6.31': () => answer(door.call()),
    // --- Its officers
    '6.7': () => tellApplicants(guilds, player),
    '6.9': ({ onlyid }) => answer(guilds.applications.decide(player, onlyid, true)),
    '6.34': ({ onlyid }) => answer(guilds.applications.decide(player, onlyid, false)),
    '6.13': ({ szNotice }) => answer(guilds.changeNotice(player, szNotice)),
    '6.51': ({ _AutoType, combat, level }) =>
      answer(guilds.changeRule(player, ruleOf(player, _AutoType, level, combat))),
    '6.16': ({ btClanPower, onlyId }) => answer(guilds.promote(player, onlyId, btClanPower)),
    '6.18': ({ onlyId }) => answer(guilds.expel(player, onlyId)),
    '6.53': () => answer(guilds.dissolve(player)),
    // --- All members
    '6.19': () => answer(guilds.leave(player)),
    '6.26': () => tellMembers(guilds, player),
    '6.28': () => tellGuild(guilds, player),
    '6.54': () => tellEvents(guilds, player),
    '6.42': ({ nType }) => answer(donations.give(nType)),
  };
});
