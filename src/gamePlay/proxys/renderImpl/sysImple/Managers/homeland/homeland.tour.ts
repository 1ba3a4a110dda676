/*
 * Brings up the homeland's views one by one for a walk through the game. Each entry is named after
 * a view and first makes the state that the view needs, such as heroes at work or a hall under
 * construction, before it opens it.
 */
import { CardTool, MyLogicData, SysRef } from '#game';
import type { pbBuildingInfo } from '#netData';
import { afterwards } from '#test/walk/afterwards';
import { inGuild } from '#test/walk/inGuild';
import { pause } from '#test/walk/waiting';
import { BuildingType } from './BuildingType';
import { aboutOutput, aboutStore } from './buildingFacts';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandTipsBuildTime } from './HomeLandTipsBuildTime';
import { HomeLandTools } from './HomeLandTools';
import { StargazingTowerRwdPanel } from './StargazingTowerRwdPanel';

const settle = (): Promise<void> => pause(500);
/**
 * Always the row of level 4, whatever level the player's building has.
 */
const row = (type: number) => HomeLandBuildTpl.queryBy(type, 4)!;

async function employ(): Promise<void> {
  const free = CardTool.getCards().filter((card) => card.Star >= 5 && !card.disOper());
  // At most two free heroes go to the school; their index, 0 or 1, serves as the place.
  for (const [param4, { OnlyID: param1 }] of free.slice(0, 2).entries())
    SysRef.sendRpcNotice('2.206', { building: BuildingType.SCHOOL, operate: 3, param1, param4 });
  await settle();
}
/**
 * Hands the client a state of the buildings as if it had come in "2.207".
 */
const tell = (buildings: readonly pbBuildingInfo[]): void =>
  SysRef.sendNotice('2.207' as never, { buildings } as never);
/** The main hall is being built: others may have spent the shells that it costs. */
function build(): void {
  const { buildings } = HomeLandTools;
  // In seconds of server time: the work ends six hours, or 21,600 seconds, from now.
  const time = MyLogicData.data.srvSysSec + 6 * 3600;
  // Changes a copy of the main building only, so the list kept here can be told again afterwards
  // to undo it.
  tell(buildings.map((each) => (each.buildid === BuildingType.MAIN ? { ...each, time } : each)));
  afterwards(() => tell(buildings));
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
  HomeLandUpgradeSpeed: () => {
    build();
    SysRef.homeLandUpgradeSpeed.openFor(BuildingType.MAIN);
  },
  HomeLandSpeedTip: () => {
    build();
    // The work has to be told first, as this panel is about shortening it.
    SysRef.homeLandUpgradeSpeed.openFor(BuildingType.MAIN);
    SysRef.homeLandSpeedTip.showView();
  },
  HomeLandTips: () => SysRef.homeLandTips.open(aboutOutput(row(BuildingType.NEST))),
  HomeLandTipsBuildTime: () => HomeLandTipsBuildTime.getMe().open(aboutStore(row(BuildingType.MAIN))),
  StargazingTowerRwdPanel: () => StargazingTowerRwdPanel.getMe().openPanel(0, 1, '南池概率'),
};
