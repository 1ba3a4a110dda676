/*
 * Answers the treasury's messages for one player in the sample server. TreasuryVisit does the
 * putting and taking, TreasuryStore holds a guild's stock and logs, and the handlers here decide
 * who is told what. The mover gets a direct answer first; the members present then hear of the
 * change.
 */
import type { Guild, Player } from '#sample';
import { guildsOf, sample } from '#sample';
import { robotVisit } from './treasury/store/robotVisit';
import { TreasuryStore } from './treasury/store/TreasuryStore';
import { TreasuryVisit } from './treasury/store/TreasuryVisit';

/** Keeps what members of a guild give to each other. */
export default sample((player) => {
  const guilds = guildsOf(player);
  const visit = new TreasuryVisit(player);
  const tellStock = (guild: Guild, to = player): void =>
    to.send('6.127', { iteminfos: TreasuryStore.of(guild, player).entries });
  const tellLogs = (guild: Guild, to = player): void =>
    to.send('6.128', { loginfos: [...TreasuryStore.of(guild, player).logs] });
  /** Who has moved something is answered how much is left of that. */
  const tellAll = (guild: Guild, mover?: Player): void => {
    // Logs go to everybody present, the stock to all but the mover, who already has the new entry
    // from the answer.
    for (const member of guilds.present(guild)) {
      if (member !== mover) tellStock(guild, member);
      tellLogs(guild, member);
    }
  };
  // A robot's visit has no mover, so all present get the stock too.
  guilds.visits.set('treasury', (guild, _, robot, at) => {
    robotVisit(player, guild, robot, at);
    tellAll(guild);
  });
  return {
    opensWith: 107, // 宗门宝库
    login: () => visit.tellPuts(),
    newDay: () => visit.startDay(),
    '6.127': () => {
      const guild = guilds.of(player);
      if (guild) tellStock(guild);
    },
    '6.128': () => {
      const guild = guilds.of(player);
      if (guild) tellLogs(guild);
    },
    '6.125': ({ itemid, itemnum }) => {
      const guild = guilds.of(player);
      const errcode = visit.put(guild, itemid, itemnum);
      // Read after the put, so the entry shows what is left now. Without a guild it is null, and
      // the error code tells why.
      const iteminfo = guild ? TreasuryStore.of(guild, player).entryOf(itemid) : null;
      player.send('6.125', { itemid, itemnum, errcode, iteminfo });
      // A failed put is answered but changes nothing for the others.
      if (errcode || !guild) return;
      visit.tellPuts();
      tellAll(guild, player);
    },
    '6.126': ({ itemid, itemnum }) => {
      const guild = guilds.of(player);
      const errcode = visit.take(guild, itemid, itemnum);
      const iteminfo = guild ? TreasuryStore.of(guild, player).entryOf(itemid) : null;
      player.send('6.126', { itemid, itemnum, errcode, iteminfo });
      // Unlike a put, a take doesn't touch the count of puts, so `tellPuts` isn't called.
      if (!errcode && guild) tellAll(guild, player);
    },
  };
});
