import { ActivityMainTpl, ActivityType, SysRef, UtilTool } from '#game';
import type { MainIconStatus } from '#netData';
import { Client } from '#test/Client';

const FEW = 3;
const MANY = 30;
const ROUNDS = 40;
/** The main icon of the window. */
const ICON = 7;
/** Until all has come and stands, in ms. */
const OPENING = 1000;

/** Opening the window of events with thirty tabs, against the same with three. */
export default async function benchHub(): Promise<{ name: string; ratio: number; goal: number }[]> {
  const client = await Client.start();
  const { bottomViewManager, limitManager } = SysRef;
  const strip = bottomViewManager.bottomViewArr.find(({ mainIconData }) => mainIconData.tpl.id === ICON)!.subBtnInfo;
  const placeOf = (id: number): number => {
    const { funId, subType } = ActivityMainTpl.queryByID(id)!;
    return strip.findIndex(({ subKey }) => subKey === `${funId}_${subType}`);
  };
  // Both open at the same one.
  const all = bottomViewManager.activities.infos.map((info) => ({
    ...info,
    subid: info.subid.filter((id) => placeOf(id) >= 0).sort((a, b) => placeOf(a) - placeOf(b)),
  }));
  const panels = limitManager.id2Open[ActivityType.LIMIT];
  const [anyPanel] = Object.values(panels);
  // Those whose features are still to come have a tab, too.
  for (const { subType } of limitManager.tpls) panels[subType] ??= anyPanel;
  const open = (): number => {
    const start = performance.now();
    limitManager.openMe();
    client.wait(OPENING);
    const spent = performance.now() - start;
    if (!limitManager.isOpen) throw new Error('The window does not open.');
    limitManager.closeMe();
    client.wait(OPENING);
    return spent;
  };
  const best = new Map([FEW, MANY].map((count) => [count, Number.POSITIVE_INFINITY]));
  // The first round loads its scenes.
  for (let round = 0; round <= ROUNDS; round++)
    for (const [count, before] of best) {
      UtilTool.fakeReceive('28.4', { infos: all.map((info) => cut(info, count)) });
      const spent = open();
      if (round > 0) best.set(count, Math.min(before, spent));
    }
  const ratio = best.get(MANY)! / best.get(FEW)!;
  return [{ name: 'opening a hub of thirty events against one of three', ratio, goal: 1.5 }];
}

const cut = (info: MainIconStatus, count: number): MainIconStatus =>
  info.mainid === ActivityType.LIMIT ? { ...info, subid: info.subid.slice(0, count) } : info;
