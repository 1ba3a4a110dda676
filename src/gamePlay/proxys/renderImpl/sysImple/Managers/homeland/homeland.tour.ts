import { CardTool, SysRef } from '#game';
import { inGuild } from '#test/walk/inGuild';
import { pause } from '#test/walk/waiting';
import { BuildingType } from './BuildingType';
import { aboutOutput, aboutStore } from './buildingFacts';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandTipsBuildTime } from './HomeLandTipsBuildTime';
import { StargazingTowerRwdPanel } from './StargazingTowerRwdPanel';

const settle = (): Promise<void> => pause(500);
const row = (type: number) => HomeLandBuildTpl.queryBy(type, 4)!;

async function employ(): Promise<void> {
  const free = CardTool.getCards().filter((card) => card.Star >= 5 && !card.disOper());
  for (const [param4, { OnlyID: param1 }] of free.slice(0, 2).entries())
    SysRef.sendRpcNotice('2.206', { building: BuildingType.SCHOOL, operate: 3, param1, param4 });
  await settle();
}
async function build(): Promise<void> {
  SysRef.sendRpcNotice('2.206', { building: BuildingType.MAIN, operate: 1 });
  await settle();
}

export default {
  HomeLandHelp: inGuild(() => SysRef.homeLandHelp.openMe()),
  HomeLandUpgrade: async () => {
    await employ();
    SysRef.homelandUpgrade.showView(BuildingType.SCHOOL);
  },
  HomeLandSelectCard: async () => {
    await employ();
    SysRef.homeLandSelectCard.openFor(BuildingType.SCHOOL, 0);
  },
  HomeLandUpgradeSpeed: async () => {
    await build();
    SysRef.homeLandUpgradeSpeed.openFor(BuildingType.MAIN);
  },
  HomeLandSpeedTip: async () => {
    await build();
    SysRef.homeLandUpgradeSpeed.openFor(BuildingType.MAIN);
    SysRef.homeLandSpeedTip.showView();
  },
  HomeLandTips: () => SysRef.homeLandTips.open(aboutOutput(row(BuildingType.NEST))),
  HomeLandTipsBuildTime: () => HomeLandTipsBuildTime.getMe().open(aboutStore(row(BuildingType.MAIN))),
  StargazingTowerRwdPanel: () => StargazingTowerRwdPanel.getMe().openPanel(0, 1, '南池概率'),
};
