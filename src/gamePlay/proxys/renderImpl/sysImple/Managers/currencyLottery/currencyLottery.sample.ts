/*
 * Plays the server of the jade box for one player. Lottery decides on draws and their cost,
 * Winners keeps the lists of wins, and the event tells whether the box is open. "3.140" either
 * tells the state again or draws; an accepted draw sends "3.139" before "3.141", so the client
 * holds the new counts when the reveal starts.
 */
import { chancesIn, event, Lottery, sample, Winners } from '#sample';
import { YBLotteryOper } from './YBLotteryOper';

const TYPE = 16;
const PRIZES = 1;
const LOTTERY = 2;
const PASS = 22;
const FREE = 388; // 听玉每日免费次数
const PRICE = 389; // 听玉一次的鸣玉
const TICKET = 390; // 听玉用的道具
const Ret = { CLOSED: 1, SHORT: 2, FULL: 5 } as const;

/** The jade box: free once a day, then for notes, then for jade. */
export default sample((player) => {
  const prizes = event(player, TYPE, PRIZES);
  const chances = () => chancesIn(prizes.items[0]?.['文字1|s'] ?? '');
  const lottery = new Lottery(player, {
    item: player.setting(TICKET),
    free: player.setting(FREE),
    jade: { price: player.setting(PRICE), asks: true },
    chances,
  });
  const winners = new Winners(player, 'jade box', chances);
  const box = event(player, TYPE, LOTTERY, {
    rounds: true,
    count: () => lottery.count,
    waits: () => lottery.hasFree,
    invites: () => lottery.hasItems,
    over: () => {
      lottery.over();
      winners.over();
    },
  });

  const tell = (): void =>
    player.send('3.139', {
      oanum: lottery.count,
      dayfreenum: lottery.free,
      selflogs: winners.own,
      svrlogs: winners.all,
    });
  const draw = (isTen: boolean): void => {
    // Without an event id nothing is drawn or paid, yet the answer below still goes out with its
    // code.
    const { prizes: won, refused } = box.id ? lottery.draw(isTen ? 10 : 1) : { prizes: [], refused: 'closed' };
    if (!refused) {
      // The pass moves by the number of prizes, so ten draws count as ten.
      player.did(`pass${PASS}`, won.length);
      winners.add(won);
      tell();
    }
    player.send('3.141', {
      querytype: YBLotteryOper.DRAW,
      queryparm1: Number(isTen),
      thecode: !refused ? 0 : refused === 'closed' ? Ret.CLOSED : refused === 'full' ? Ret.FULL : Ret.SHORT,
      gotitems: won.map(({ count, item }) => ({ itemid: item, itemcount: count })),
    });
  };

  return {
    opensWith: box,
    login: tell,
    // The counts change here without a request, so the client has to be told.
    newDay: () => {
      lottery.newDay();
      tell();
    },
    '3.140': ({ queryparm1, querytype }) => {
      if (querytype === YBLotteryOper.QUERY) tell();
      else if (querytype === YBLotteryOper.DRAW) draw(queryparm1 === 1);
    },
  };
});
