import { SysRef } from '#game';
import { postOf } from '#sample';
import { expect, join, test } from '#test';
import { lineUp, strongest } from '#test/lineUp';
import { BuffPanel } from './BuffPanel';
import { EndlessSupport } from './EndlessSupport';

const ENDLESS = 0;
const PEACH = 1;

test('a hero that somebody lends is offered and hired by one player, and its owner hears of it', (game) => {
  lineUp(game.player, strongest(game.player, 1));
  const friend = join(game, '渡口阿苇');
  const [{ cardonlyid }] = friend.player.fighters;
  friend.ask('13.11', { cardonlyId: cardonlyid, fromType: ENDLESS });
  const support = EndlessSupport.getMe();
  support.openByIndex(0);
  const { listSupportMe } = game.shown(support);
  expect(listSupportMe.array[0].hero).toMatchObject({ szName: '渡口阿苇', cardonlyid, canHire: true });
  game.tap(listSupportMe.getCell(0)!, 'btnChoose');
  game.wait(100);
  expect(support.meHire).toMatchObject([{ szName: '渡口阿苇' }]);
  expect(friend.heard('13.14')).toMatchObject([{ info: { hashire: true, szName: game.player.name } }]);
  const other = join(game, '迟来的人');
  const offered = (fromType: number) => {
    other.ask('10.35', { fromType });
    return other.heard('10.35').flatMap(({ hires = [] }) => hires.filter((hero) => hero.cardonlyid === cardonlyid));
  };
  expect([offered(ENDLESS), offered(PEACH)]).toEqual([[], []]);
});

test('whoever comes too late for a hero is told so', (game) => {
  lineUp(game.player, strongest(game.player, 1));
  const [friend, other] = ['渡口阿苇', '抢先的人'].map((name) => join(game, name));
  const [{ cardonlyid: cardonlyId }] = friend.player.fighters;
  friend.ask('13.11', { cardonlyId, fromType: ENDLESS });
  const support = EndlessSupport.getMe();
  support.openByIndex(0);
  const { listSupportMe } = game.shown(support);
  other.ask('13.12', { onlyId: friend.player.id, cardonlyId, fromType: ENDLESS });
  game.tap(listSupportMe.getCell(0)!, 'btnChoose');
  game.wait(100);
  expect([game.messages(), support.meHire]).toEqual([['别人先请走了这位英雄，换一位吧'], []]);
});

test('a hero that is lent while the player looks on shows soon, and moves no other from under the finger', (game) => {
  const support = EndlessSupport.getMe();
  support.openByIndex(0);
  const { listSupportMe } = game.shown(support);
  game.wait(1000);
  const names = () => listSupportMe.array.map(({ hero }) => hero.szName);
  const before = names();
  const friend = join(game, '渡口阿苇');
  friend.ask('13.11', { cardonlyId: friend.player.fighters[0].cardonlyid, fromType: ENDLESS });
  game.wait(10_100);
  // So many are offered at once: the last one makes room.
  expect(names()).toEqual([...before.slice(0, -1), '渡口阿苇']);
});

test('who lends a hero sees whom it helps', (game) => {
  const support = EndlessSupport.getMe();
  support.openByIndex(1);
  const { labState, listMySupport } = game.shown(support);
  game.tap(listMySupport.getCell(0)!, 'btnChoose');
  game.wait(100);
  const [{ cardonlyid: cardonlyId = 0 }] = support.meSupport;
  const friend = join(game, '渡口阿苇');
  friend.ask('13.12', { onlyId: game.player.id, cardonlyId, fromType: ENDLESS });
  game.wait(100);
  expect(labState.text).toBe('你派出的英雄正在帮渡口阿苇');
});

test('whom the player avoids gets no hero of theirs, and writes no letter about it', (game) => {
  const { player } = game;
  const avoided = join(game, '渡口阿苇');
  const [{ cardonlyid: cardonlyId }] = player.fighters;
  SysRef.sendRpcNotice('13.11', { cardonlyId, fromType: ENDLESS });
  SysRef.friendManager.addRelationReq(1, avoided.player.name, avoided.player.id);
  game.wait(100);
  avoided.ask('13.12', { onlyId: player.id, cardonlyId, fromType: ENDLESS });
  const letters = postOf(player).of(player);
  expect(letters.filter(({ text }) => text.includes('渡口阿苇'))).toEqual([]);
});

test('another hero can be lent when the one that was is gone', (game) => {
  const support = EndlessSupport.getMe();
  support.openByIndex(1);
  const { listMySupport } = game.shown(support);
  const lend = (): number | undefined => {
    game.tap(listMySupport.getCell(0)!, 'btnChoose');
    game.wait(100);
    return support.meSupport[0]?.cardonlyid;
  };
  const first = lend()!;
  game.player.removeHeroes([first]);
  game.wait(10_100);
  const second = lend();
  expect([second !== undefined, second === first]).toEqual([true, false]);
});

test('the helper of the day stands in the line-up of the run', (game) => {
  lineUp(game.player);
  const friend = join(game, '渡口阿苇');
  const [{ cardid, cardonlyid }] = friend.player.fighters;
  friend.ask('13.11', { cardonlyId: cardonlyid, fromType: ENDLESS });
  SysRef.sendRpcNotice('13.12', { onlyId: friend.player.id, cardonlyId: cardonlyid, fromType: ENDLESS });
  game.wait(100);
  game.tap(game.open(SysRef.endlessManager).btnGo);
  const shown = game.shown(BuffPanel.getMe()).listPartner.array.map(({ CardID }) => CardID);
  expect([shown.length, shown.includes(cardid)]).toEqual([6, true]);
});
