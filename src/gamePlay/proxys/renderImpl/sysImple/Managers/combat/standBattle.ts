import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { SysRef } from '../../SysRef';
import type { FightRecord } from './FightRecord';
import type { CombatFieldBase } from './field/CombatFieldBase';

const heroes = [100105, 100405, 200305, 301205, 1000001, 1000003];
const fighterOf = (cardid: number, i: number) => ({
  cardid,
  cardlev: 12,
  tmpid: i + 1,
  cardpos: i % 4,
  isplayerteam: i < 4,
  nowhp: 1000 - 150 * i,
  maxhp: 1000,
  feature: [QueryTools.getCretTpl(cardid)?.sceneModel ?? 0, 0, 0, 0],
});
const none = { rounds: [], backobjs: [], beautys: [], leftgs: [], rightgs: [], leftvip: [], rightvip: [] };

/** For the tours of features: a battle of a mode that stops when all stand in their places. */
export async function standBattle(insid: number, field: CombatFieldBase): Promise<void> {
  const record = { ...none, insid, attackername: '守钟人', carobjs: heroes.map(fighterOf) } as unknown as FightRecord;
  SysRef.combatChlgManager.handleChlgCombat(record, true);
  while (!field.getCombatStage(1)?.visible) await new Promise((done) => setTimeout(done, 50));
  await new Promise((done) => setTimeout(done, 1200));
  field.pauseFight();
}
