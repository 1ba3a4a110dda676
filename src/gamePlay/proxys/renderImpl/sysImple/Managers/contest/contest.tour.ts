import type { FightResult } from '#game';
import { CardTool, ContestResult, MapActType, MyLogicData, ownDuelist, QueryTools, SysRef } from '#game';

const FIELDS = 65_502_000;
const none = { rounds: [], backobjs: [], beautys: [], leftgs: [], rightgs: [], leftvip: [], rightvip: [] };
const fighters = () =>
  [100105, 100405, 200305, 301205, 200405, 100105].map((cardid, i) => ({
    ...{ cardid, cardlev: 12, tmpid: i + 1, cardpos: i % 3, isplayerteam: i < 3, nowhp: 900, maxhp: 1000 },
    feature: [QueryTools.getCretTpl(cardid)?.sceneModel ?? 0, 0, 0, 0],
  }));

/** Stops a battle when all stand in their places. */
const stand = (act: number) => async (): Promise<void> => {
  const names = { attackername: MyLogicData.name, targetname: '欠一顿酒' };
  const record = { ...none, ...names, insid: FIELDS + act, carobjs: fighters() } as unknown as FightResult;
  SysRef.combatChlgManager.handleChlgCombat(record, true);
  const field = SysRef.combatChlgManager.getFieldByType(act)!;
  while (!field.getCombatStage(1)?.visible) await new Promise((done) => setTimeout(done, 50));
  await new Promise((done) => setTimeout(done, 1200));
  field.pauseFight();
};

const hand = (power: number, from: number, count: number) => ({
  power,
  heroes: CardTool.getCards().slice(from, from + count),
});

export default {
  ArenaField: stand(MapActType.ARENA),
  ContestResult: () =>
    ContestResult.getMe().show(
      {
        win: true,
        mine: ownDuelist(),
        theirs: { name: '欠一顿酒', power: 97_800, look: 1009 },
        moves: [
          { label: '名次', from: 128, to: 121, isRank: true },
          { label: '积分', from: 1862, to: 1890 },
        ],
        gains: [
          { dwBaseId: 701007, dwCount: 30 },
          { dwBaseId: 701001, dwCount: 3200 },
        ],
        bouts: [
          { number: 1, mine: hand(98_600, 0, 2), theirs: hand(97_800, 2, 2), win: true },
          { number: 2, mine: hand(91_200, 4, 4), theirs: hand(95_400, 8, 4), win: false },
          { number: 3, mine: hand(84_000, 0, 6), theirs: hand(80_100, 6, 6), win: true },
        ],
        record: null,
        words: `再得 6 分，${MyLogicData.name}就到松亭了`,
      },
      () => {},
    ),
};
