import { beforeEach, expect, test, vi } from 'vitest';
import type { stCretCharBase } from '#netData';
import { TokenLoginView } from '#src/game/orv/login/view/TokenLoginView';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { SysRef } from '../renderImpl/sysImple/SysRef';
import { CretAttrCus } from './cmd/CretAttrCus';
import { Cret } from './materias/Cret';
import { Data } from './materias/Data';
import { PlayerValues } from './PlayerValues';
import { WealthType } from './types/WealthType';

const { GOLD, CARD_SOUL, LEVEL, CUR_EXP, MODAO } = WealthType;

let data: Data;
let values: PlayerValues;
/** What the screens hear, with the level and the gold that they then read. */
let heard: unknown[][];

const sendCall = vi.spyOn(SysRef, 'sendCall').mockImplementation(() => {});
const playEffectSound = vi.fn();
const inPlace = (value: object): PropertyDescriptor => ({ value, configurable: true });
Object.defineProperties(SysRef, {
  soundCtrl: inPlace({ playEffectSound, playFollowingSound: playEffectSound }),
  othersManager: inPlace({ changeWealth() {} }),
  bagManager: inPlace({ checkTipUse() {} }),
});
const post = vi.spyOn(TokenLoginView, 'postLevInfo').mockImplementation(() => {});

const base = (resinfos: stCretCharBase['resinfos'], more: Partial<stCretCharBase> = {}) =>
  new CretAttrCus().customizeBody({
    dwLevel: 5,
    dwSvrTime: 1000,
    prest: 0,
    EPVal: 0,
    resinfos,
    ...more,
  } as stCretCharBase);

beforeEach(() => {
  data = new Data();
  OrvRender.logicData = data;
  values = new PlayerValues(data);
  heard = [];
  sendCall.mockImplementation((name) => heard.push([name, data.wealth.level, data.wealth.gold]));
  post.mockClear();
});

test('level and clock are known as soon as the message is read', () => {
  base([], { dwSvrTime: 86_400 });
  expect([data.wealth.level, data.srvSysSec]).toEqual([5, 86_400]);
  Time.sync(null);
});

test('the base record gives all currencies, and clears those that it lacks', () => {
  data.wealth.sv(CARD_SOUL, 9);
  data.wealth.sv(MODAO, 9);
  values.handleBaseAttrChange(
    base([
      { restype: GOLD, resvalue: 400 },
      { restype: GOLD, resvalue: 500 },
    ]),
  );
  expect([GOLD, CARD_SOUL, MODAO].map((type) => data.wealth.getNumByType(type))).toEqual([500, 0, 9]);
  values.handleBaseAttrChange(base([]));
  expect(heard).toEqual([
    ['masterBaseAttriChange', 5, 500],
    ['masterBaseAttriChange', 5, 0],
  ]);
});

test('who rose while the connection was lost hears of it after the login', () => {
  values.handleBaseAttrChange(base([]));
  // Looks and guild may come much later than the level.
  expect(post).not.toHaveBeenCalled();
  values.reportRole();
  values.handleBaseAttrChange(base([], { dwLevel: 7 }));
  values.reportRole();
  const login = ['masterBaseAttriChange'];
  expect(heard.map(([name]) => name)).toEqual([...login, ...login, 'playerLevelChange', 'masterLevelChange']);
  expect(post.mock.calls).toEqual([[true], []]);
});

test.each<[type: number, finalValue: number, heard: unknown[][]]>([
  [GOLD, 120, [['updateBagWealth', 4, 120]]],
  [
    CUR_EXP,
    7,
    [
      ['updateBagWealth', 4, 0],
      ['masterExpChange', 4, 0],
    ],
  ],
  [
    MODAO,
    7,
    [
      ['updateBagWealth', 4, 0],
      ['modaochange', 4, 0],
    ],
  ],
  [
    LEVEL,
    6,
    [
      ['playerLevelChange', 4, 0],
      ['updateBagWealth', 6, 0],
      ['masterLevelChange', 6, 0],
    ],
  ],
])('currency %d changes to %d', (type, finalValue, told) => {
  data.wealth.sv(LEVEL, 4);
  values.handleWealthChange({ type, finalValue, changed: 2 });
  expect([data.wealth.getNumByType(type), heard]).toEqual([finalValue, told]);
});

test('the server list hears of the level that the role has risen to', () => {
  data.wealth.sv(LEVEL, 9);
  const told: number[] = [];
  post.mockImplementationOnce(() => void told.push(data.wealth.level));
  values.handleWealthChange({ type: LEVEL, finalValue: 10, changed: 1 });
  expect(told).toEqual([10]);
});

test.each<[who: string, id: number, level: number, heard: string[], events: object[]]>([
  [
    'the own role',
    7,
    5,
    ['playerLevelChange', 'updateBagWealth', 'masterLevelChange', 'updateBagWealth', 'masterExpChange'],
    [{ event: 18, level: 5, role: '甲' }],
  ],
  ['its target', 20, 4, ['targetInfoChange'], []],
])('%s rises', (_, dwTempID, level, told, events) => {
  const throwStatistics = vi.fn();
  OrvRender.logicLeader = { throwStatistics } as never;
  data.wealth.sv(LEVEL, 4);
  data.mainRole.sv('tmpId', 7);
  data.mainRole.sv('name', '甲');
  data.crets[20] = new Cret();
  data.mainRole.lockTarget(20);
  playEffectSound.mockClear();
  values.handleLevelUp({ dwTempID, dwLevel: 5, maxexp: 900 });
  expect([data.wealth.level, heard.map(([name]) => name)]).toEqual([level, told]);
  expect([throwStatistics.mock.calls.flat(), playEffectSound.mock.calls]).toEqual([events, [['ty_levelup.mp3']]]);
  expect(data.crets[20].level).toBe(dwTempID === 20 ? 5 : 0);
});
