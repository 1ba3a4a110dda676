/*
 * Reports one registration step and compares the whole document that would be posted. The login,
 * the clock, the role's data and its scores are filled in by hand, and `SimAPI.POST` is replaced,
 * so nothing leaves the test and its arguments can be read.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ServerDate } from '#src/game/orv/render/sysTools/utils/ServerDate';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { SimAPI } from '#src/simAPI/SimAPI';
import { DataReporter } from './DataReporter';
import { MyLogicData } from './MyLogicData';
import { Data } from './materias/Data';

const post = vi.spyOn(SimAPI, 'POST').mockImplementation(() => {});

beforeEach(() => {
  post.mockClear();
  GameArgs.init({ dataReportURL: '/api/data', tz: 8 });
  Object.assign(LoginInfo, { qid: 'ann', imei: 'phone', appID: '1', srvCfg: { id: 3 }, loginRole: '守钟人' });
  const data = new Data();
  // One more than 2 ** 53, which a number can't hold exactly, so the id has to stay text all the
  // way.
  data.OnlyId = '9007199254740993';
  // Months count from 0 here: 0 comes out as 01 in `#time`. The field itself holds seconds.
  data.srvSysSec = ServerDate.of(2025, 0, 2, 3, 4, 5).ms / 1000;
  OrvRender.logicData = data;
  // The two scores differ to show which one `fight` takes: 12, not 90.
  MyLogicData.Ability = { FightScore: 90, WeiShiScore: 12 };
});

it('tells who has come how far, and when', () => {
  DataReporter.createAccount(DataReporter.ACC_REG_STEP_SHOW_NOTICE);
  const [[url, text]] = post.mock.calls;
  expect([url, JSON.parse(text as string)]).toEqual([
    '/api/data',
    {
      '#event_name': 'acc_register',
      '#type': 'track',
      '#account_id': 'ann',
      '#distinct_id': 'phone',
      '#uuid': '9007199254740993',
      '#time': '2025-01-02 03:04:05',
      properties: {
        step: 210,
        gameid: '1',
        sever: 3,
        account_id: 'ann',
        role_id: '9007199254740993',
        role_name: '守钟人',
        level: 0,
        vip_level: 0,
        pay_amount: 0,
        fight: 12,
      },
    },
  ]);
});
