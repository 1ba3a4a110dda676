import type { List } from '#engine';
import { GameAction } from '../../GameAction';
import type { ManagerBase } from '../../ManagerBase';
import { RDBinder } from '../../RDBinder';
import { UIStage } from '../../UIStage';

type Doors = readonly { readonly funID: number }[];

/** Whoever leaves a mode stands before its door again: the hub stays behind the mode, and behind the window that it is a page of. */
export function waitBehind(hub: ManagerBase, doors: Doors): void {
  for (const { funID } of doors)
    for (let window = GameAction.leadsTo(funID); window; window = window.master) UIStage.getMe().setFriend(hub, window);
}

/** The hub's own red dot is on while that of one of its doors is, and for nothing else. */
export function lightedBy(hubDot: number, doors: Doors, dotOf: (funID: number) => number | undefined): void {
  for (const { funID } of doors) {
    const dot = dotOf(funID);
    if (dot) RDBinder.leadTo(dot, hubDot);
  }
}

/** The list begins at the first door with something to claim: those further down would wait unseen. */
export function beginAtRed(list: List, doors: Doors, dotOf: (funID: number) => number | undefined): void {
  const first = doors.findIndex(({ funID }) => {
    const dot = dotOf(funID);
    return !!dot && RDBinder.isWaiting(dot);
  });
  if (first > 0 && !list.getCell(first + 1)) list.scrollTo(first);
}
