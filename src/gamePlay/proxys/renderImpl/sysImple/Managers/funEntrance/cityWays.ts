import type { zhujiemian1UI } from '#views';
import type { CityLocks } from './CityLocks';
import type { Building } from './cityBuildings';
import { buildings } from './cityBuildings';
import { managerOf, neighbours } from './neighbours';
import { openPanel } from './openPanel';

/** Buttons, and the fields of `SysRef` whose panels they open. */
const ways: Readonly<Record<string, string>> = {
  btnMail: 'mailManager',
  btnFriend: 'friendManager',
  btnRank: 'rankentranManager',
  btnDailyTask: 'dailyTaskManager',
  btnVideo: 'videoManager',
  btnFmt: 'cardRecommTeamPanel',
  btnStageRank: 'beStrong',
  boxChat: 'chatManager',
  imgJueweiEntrance: 'jueweiManager',
} satisfies Partial<Record<keyof zhujiemian1UI, string>>;

/** Opens what the building or button leads to, or says when the building opens. */
export function followWay(name: string, locks: CityLocks): void {
  const building = buildings.find((each) => each.name === name);
  if (building && !locks.isOpen(building.func)) neighbours.funcopenManager?.panelCanOpen(building.func);
  else if (building) openPanel(managerOf(doorOf(building)));
  else if (ways[name]) openPanel(managerOf(ways[name]));
}

/** Until the page of its name opens, others may be there. */
function doorOf({ func, opens, page }: Building): string {
  return page && neighbours.funcopenManager?.sysAvailable(func) ? page : opens;
}
