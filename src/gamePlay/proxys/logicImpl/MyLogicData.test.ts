import { afterEach, expect, it, vi } from 'vitest';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { MyLogicData } from './MyLogicData';

vi.mock('./QueryTools', () => ({
  QueryTools: { getQuantityOfItems: (id: number) => ({ have: id === 1 ? 500 : 2, name: `thing ${id}` }) },
}));

afterEach(() => {
  OrvRender.logicData = null;
});

it('names the first thing that is lacking', () => {
  const told = vi.spyOn(SendMsgTools, 'messageLocalText').mockImplementation(() => {});
  const costs = [
    { id: 1, count: 500 },
    { id: 701001, count: 3 },
    { id: 701002, count: 9 },
  ];
  expect(MyLogicData.isNotEnough(costs, true)).toBe(costs[1]);
  expect(told.mock.calls).toEqual([[355, ['thing 701001']]]);
  expect(MyLogicData.isNotEnough([{ dwBaseId: 7, dwCount: 2 }])).toBe(null);
});

it('answers before the login, and keeps the highest combat power', () => {
  expect([MyLogicData.getLevel(), MyLogicData.totalYB(), MyLogicData.getMapId()]).toEqual([0, 0, 0]);
  OrvRender.logicData = { mainRole: { feature: {} }, wealth: { level: 12 } } as never;
  expect([MyLogicData.getLevel(), MyLogicData.guildID, MyLogicData.VipLev]).toEqual([12, 0, 0]);
  MyLogicData.maxCp = 100;
  MyLogicData.maxCp = 50;
  expect(MyLogicData.maxCp).toBe(100);
});
