import type { CombatFieldBase, FightRecord } from '#game';
import { ItemTool, QueryTools, SysRef } from '#game';
import { HuntRstPanel } from './HuntRstPanel';
import { PreviewInsField } from './PreviewInsField';
import { StageFieldManager } from './StageFieldManager';
import { StageSucPanel } from './StageSucPanel';

const [STAGE, PREVIEW] = [1003, 62818001];

const hunt = () => void SysRef.funEntranceManager.changeUI2CombatMode();
const gains = () => ItemTool.splitAsItems('701001_3300|701003_1440|701013_3960');

const heroes = [100105, 100405, 200305, 301205, 1000001, 1000003];
const fighterOf = (cardid: number, i: number) => ({
  ...{ cardid, cardlev: 12, tmpid: i + 1, cardpos: i % 4, isplayerteam: i < 4, nowhp: 1000 - 150 * i, maxhp: 1000 },
  feature: [QueryTools.getCretTpl(cardid)?.sceneModel ?? 0, 0, 0, 0],
});
const none = { rounds: [], backobjs: [], beautys: [], leftgs: [], rightgs: [], leftvip: [], rightvip: [] };

/** Stops a battle when all stand in their places. */
async function stand(insid: number, field: CombatFieldBase): Promise<void> {
  const record = { ...none, insid, attackername: '守钟人', carobjs: heroes.map(fighterOf) } as unknown as FightRecord;
  SysRef.combatChlgManager.handleChlgCombat(record, true);
  while (!field.getCombatStage(1)?.visible) await new Promise((done) => setTimeout(done, 50));
  await new Promise((done) => setTimeout(done, 1200));
  field.pauseFight();
}

export default {
  AutoHuntingManager: hunt,
  HuntHeadManager: hunt,
  HuntRstPanel: () => HuntRstPanel.getMe().showRst(3600, 8, 100, 1440, gains()),
  PreviewInsField: () => stand(PREVIEW, PreviewInsField.getMe()),
  StageFieldManager: () => stand(STAGE, StageFieldManager.getMe()),
  StageSucPanel: () => StageSucPanel.getMe().showInfo(8, 100, 200, gains(), 1001),
};
