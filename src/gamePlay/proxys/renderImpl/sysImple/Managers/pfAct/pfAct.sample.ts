/*
 * Answers one player's messages about perks by handing each to a ledger for club tasks,
 * invitations or payments; the three are made once here and hold the state. For a claim the ledger
 * changes first, then tells its new state, and last the reply goes out with the result code. The
 * end of a day sends what is due but unclaimed to the post, and a new day starts all three over.
 */
import { postOf, sample } from '#sample';
import { ClubAsk } from './ClubAsk';
import { Club, ClubTasks } from './perks/ClubTasks';
import { Invitations } from './perks/Invitations';
import { PaidPerks } from './perks/PaidPerks';

/** What publishing channels and their hosts reward. */
export default sample((player) => {
  const tasks = new ClubTasks(player);
  const invitations = new Invitations(player);
  const payments = new PaidPerks(player);
  return {
    adds: () => ({ attrs: invitations.attrs }),
    login: () => {
      // Comes before the ledgers tell, so that the client hears of whatever it changes.
      payments.turn();
      tasks.tell();
      invitations.tell();
      payments.tell();
    },
    // All of it is counted by the day, also for tasks of a week.
    dayEnds: () => {
      postOf(player).gatherUnclaimed(player, '游戏圈', tasks.takeDue());
      postOf(player).gatherUnclaimed(player, '今日邀友', invitations.dueGoals().join('|'));
    },
    newDay: () => {
      tasks.startDay();
      invitations.startDay();
      payments.startDay();
      tasks.tell();
      invitations.tell();
      payments.tell();
    },
    // The operators' service has opened what the host's game club told.
    did: (what, count) => {
      // `gameClub4` with 3 counts 3 for type 4; other deeds pass by.
      if (what.startsWith('gameClub')) tasks.count(Number(what.slice('gameClub'.length)), count);
    },
    lacks: () => payments.lacks,
    paid: (id, _, ordered) => payments.pay(id, ordered),
    '2.204': ({ operate, taskid }) => {
      const outcomes: Readonly<Record<number, () => number>> = {
        [ClubAsk.CLAIM]: () => tasks.claim(taskid),
        [ClubAsk.SHARED]: () => tasks.share(),
      };
      // `??` lets a code of 0 through: only an unknown `operate` or an absent result becomes
      // `MISSING`.
      const ret = outcomes[operate]?.() ?? Club.MISSING;
      tasks.tell();
      player.send('2.204', { operate, taskid, ret });
    },
    '28.95': ({ addtimes, order, type }) => {
      const errcode = addtimes ? invitations.invite() : invitations.claim(type, order);
      invitations.tell();
      player.send('28.95', { type, order, addtimes, errcode });
    },
    '2.156': () => payments.claimRebates(),
    '28.103': ({ getindex }) => {
      const errcode = payments.claimTier(getindex);
      payments.tell();
      player.send('28.103', { getindex, errcode });
    },
  };
});
