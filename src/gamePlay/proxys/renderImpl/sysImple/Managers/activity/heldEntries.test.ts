import { ActivityMainTpl, RDBinder, SysRef, TplTable } from '#game';
import type { Game } from '#test';
import { expect, test } from '#test';

const LEVEL = 57;
const setLevel = (game: Game, finalValue: number, changed: number): void =>
  game.receive('2.2', { type: LEVEL, finalValue, changed });

test('a new level, which shows more events, forgets no dot of those before', (game) => {
  const { riseManager } = SysRef;
  const rows = TplTable.getTbl(ActivityMainTpl).getFlattenList();
  const seen = rows.find(({ type }) => type === riseManager.MainID[0])!;
  const later = rows.find(({ openLev, type }) => openLev > seen.openLev && type !== seen.type)!;
  setLevel(game, seen.openLev, seen.openLev - 200);
  game.receive('28.4', { infos: [seen, later].map(({ mainID, type }) => ({ mainid: type, subid: [mainID] })) });
  game.receive('28.20', { mainid: seen.type, infos: [{ subid: seen.mainID, isopen: 1, hasdot: 1 }] });
  const before = RDBinder.isOn(riseManager.RdType);
  setLevel(game, later.openLev, later.openLev - seen.openLev);
  expect([before, RDBinder.isOn(riseManager.RdType)]).toEqual([true, true]);
});
