/*
 * Answers the draws of two events that share one pool. A request names its type, which leads to
 * the tab; only a running event may draw, and the new counts are told afterwards. Free draws and
 * the count towards the sure hero are kept together for all types.
 */
import type { Chance } from '#sample';
import { DrawRefusal, EventPool, event, poolOf, refuseDraw, sample, tellDraws, tellsOfDraws } from '#sample';
import { chestChances } from './chestChances';

const WINDOW = 2;
/** Sub types, with their pools. All are counted together, as the first one. */
const TABS = [
  { subType: 49, types: [57, 58, 59] },
  { subType: 78, types: [60, 61, 62] },
];
const [COUNTED] = TABS[0].types;

/** Fills the chests of the events where a hero can be found. */
export default sample((player) => {
  // These functions name `pool`, which is made further down, so they may run only after this setup
  // has finished.
  const runs = TABS.map(({ subType, types }) => ({
    run: event(player, WINDOW, subType, { waits: () => !pool.free, invites: () => pool.hasItems(types[0]) }),
    types,
  }));
  const chances = (type: number): Chance[] => {
    const pool = poolOf(player, type);
    return chestChances(pool?.['宝箱稀有奖励预览|s'], pool?.['宝箱极品奖励预览|s']);
  };
  const pool = new EventPool(player, {
    isOpen: () => runs.some(({ run }) => run.isSeen),
    chances,
    sure: (type) => {
      const row = poolOf(player, type);
      return row ? { item: row['保底英雄|d'], after: row['活动重置次数|d'] } : null;
    },
  });
  tellsOfDraws(player, () => ({
    infos: [{ choukatype: COUNTED, freetimesused: pool.free, oainstime: pool.since }],
  }));
  return {
    login: () => pool.login(),
    newDay: () => {
      pool.newDay();
      tellDraws(player);
    },
    '3.62': ({ choukatype, counttype }) => {
      // A type of neither tab is left without an answer.
      const tab = runs.find(({ types }) => types.includes(choukatype));
      if (!tab) return;
      if (tab.run.id > 0) pool.draw(choukatype, counttype, false, () => tellDraws(player));
      else refuseDraw(player, DrawRefusal.OVER);
    },
  };
});
