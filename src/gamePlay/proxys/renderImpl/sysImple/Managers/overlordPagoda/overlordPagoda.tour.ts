/*
 * Opens the panels of the overlord tower with fixed data. Each key of the exported object holds a
 * function that brings up one panel; the camp and the champion skills also get their state through
 * SysRef.sendNotice, both built from the same six heroes.
 */
import { ItemTool, StrTools, SysRef, standBattle } from '#game';
import { stay } from '#test/walk/stay';
import { MapActType } from '../Others/MapActType';
import { OverLordChlgPanel } from './OverLordChlgPanel';
import { OverLordPagodaCha } from './OverLordPagodaCha';
import { OverLordPagodaIntro } from './OverLordPagodaIntro';

const FIRST = 65228001;
const ACT = MapActType.OVERLORD;

/** Who stands in the champion contest. */
const team = [100305, 200505, 400105, 300505, 500405, 600305];

export default {
  OverLordPagoda: () => {
    // onlyid counts from 1 in team order, so 100305 gets 1 and 600305 gets 6. The heroes go out
    // flat in 31.177 but wrapped as card in 31.178.
    const infos = team.map((baseid, i) => ({ baseid, onlyid: i + 1 }));
    SysRef.overlordPagoda.openMe();
    SysRef.sendNotice('31.177' as never, { heros: infos } as never);
    SysRef.sendNotice('31.178' as never, { infos: infos.map((card) => ({ card })) } as never);
    SysRef.sendNotice(
      '31.174' as never,
      { floor: 37, maxfloor: 37, leftplaynum: 8, lefttime: 900000, contesttime: 300000, asktime: 0 } as never,
    );
  },
  ChampionSkill: () => {
    const infos = team.map((baseid, i) => ({ card: { baseid, onlyid: i + 1 } }));
    // Sent before showMe, while the camp is opened first and gets its notices afterwards.
    SysRef.sendNotice('31.201' as never, { infos, zhenfatype: 0 } as never);
    SysRef.championSkill.showMe();
  },
  OverLordChlgPanel: () => {
    const gains = ItemTool.splitAsItems('701002_15|701001_8200|701013_9800|206070_5|206096_205');
    OverLordChlgPanel.getMe().showInfo(10, gains, 55, FIRST, ACT);
    stay(OverLordChlgPanel.getMe());
  },
  OverLordField: () => standBattle(FIRST, SysRef.overlordField),
  OverLordPagodaCha: () => OverLordPagodaCha.getMe().showPanel(1),
  OverLordPagodaFmt: () => SysRef.overlordPagodaFmt.openOverLordFmt(),
  OverLordPagodaIntro: () =>
    OverLordPagodaIntro.getMe().showIntro(
      StrTools.toStr(1217 /* 整十层的守卫最难缠。先看看商店里有没有能合星的英雄，再换换技能和站位，实在不行就… */),
    ),
  OverLordSelectSkill: () => SysRef.overlordSelectSkill.open(-1, 2, 0, 0),
};
