/*
 * Checks how a lottery charges for draws and guarantees a prize, and how gifts for many draws go
 * round by round. The first test keeps one lottery throughout, so each expectation rests on the
 * counters that earlier draws left. The others set the number of draws directly, then claim gifts
 * or end the event.
 */
import { ActivitySubTpl, drawRoundOf } from '#game';
import { TICKET } from '#src/gamePlay/proxys/logicImpl/types/coins';
import { expect, test } from '#test';
import { Events, event } from '../events/Events';
import { postOf } from '../players/Post';
import { DrawGoals } from './DrawGoals';
import { chancesIn } from './draw';
import { Lottery } from './Lottery';

const COMMON = 207005;
const RARE = 209103;

test('free draws come first, then tickets, then jade up to its limit; the rare prize comes in time', ({ player }) => {
  // Holds no rare prize, so one can only come through `sure`.
  const pool = chancesIn(`${COMMON}_2_100`);
  const sure = () => ({ after: 10, prizes: chancesIn(`${RARE}_1`) });
  const lottery = new Lottery(player, {
    item: TICKET,
    free: 1,
    jade: { price: 200, most: 11 },
    sure,
    chances: () => pool,
  });
  player.pay(`${TICKET}_${player.count(TICKET)}`);
  player.pay(`701002_${player.count(701002)}`);
  const rare = player.count(RARE);
  // Ten at once can't use the free draw; the single one after it does.
  expect([lottery.draw(10).refused, lottery.draw(1).refused, lottery.draw(1).refused]).toEqual([
    'short',
    undefined,
    'short',
  ]);
  player.gain(`${TICKET}_8|701002_5000`);
  // With the free draw these make nine, one short of the sure prize.
  const paid = Array.from({ length: 8 }, () => lottery.draw(1));
  expect([paid.every(({ refused }) => !refused), player.count(TICKET), player.count(RARE)]).toEqual([true, 0, rare]);
  // The tenth finds no tickets left and costs 200 jade.
  expect(lottery.draw(1).prizes).toMatchObject([{ item: RARE }]);
  expect([player.count(RARE), player.count(701002), lottery.since]).toEqual([rare + 1, 4800, 0]);
  // Jade has paid for one draw, so ten more reach exactly 11 and another would pass the limit.
  expect([lottery.draw(10).refused, lottery.draw(1).refused, lottery.jade]).toEqual([undefined, 'capped', 11]);
});

test('who has claimed all gifts for draws begins again, and the rest comes by mail', ({ player }) => {
  let draws = 0;
  const egg = event(player, 10, 30, { rounds: true, count: () => draws });
  const last = egg.items.at(-1)!['关键字1|d'];
  const goals = ActivitySubTpl.queryByMainID(egg.id);
  const round = () => drawRoundOf(goals, egg.detail as Parameters<typeof drawRoundOf>[1], draws);
  // Fills the first round and leaves enough for the first gift of the second.
  draws = last + egg.items[0]['关键字1|d'];
  expect(round().next).toMatchObject({ subID: 1, canGet: true, hasGet: false });
  for (const { subID } of goals) Events.of(player).claim(egg.id, subID, 1);
  expect(round()).toMatchObject({ number: 2, count: goals[0].param1, waits: true });
  expect(Events.of(player).claim(egg.id, goals[1].subID, 1)).toBeUndefined();
  expect(round().targets.filter(({ hasGet }) => hasGet)).toEqual([]);
});

test('an event that ends brings each round of gifts that its draws have filled by mail', ({ player }) => {
  // Ten draws bring one of them, the last gift comes for 420.
  const goals = new DrawGoals(player, { id: 67638001, name: '心愿钟' });
  // Three full rounds bring 4 tickets each and the 20 draws beyond them one more, 13 in all.
  goals.count = 3 * 420 + 20;
  goals.over();
  const ofRound = 1 + 3;
  const [{ items }] = postOf(player)
    .of(player)
    .filter(({ from }) => from?.includes('心愿钟'));
  const tickets = items.find(({ itemid }) => itemid === TICKET);
  expect([Number(tickets?.itemcount), goals.count]).toEqual([3 * ofRound + 1, 0]);
});
