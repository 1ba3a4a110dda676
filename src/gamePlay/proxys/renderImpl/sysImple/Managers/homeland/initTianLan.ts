/*
 * Sets up the bar at the top of the homeland from a list of item numbers in a game setting,
 * showing an icon and the amount held for each. The amounts are read once, at the call.
 */
import type { Sprite } from '#engine';
import { CoinIcon, GamePlayTpl, QueryTools, StrTools } from '#game';
import type { jiayuantianlanUI } from '#views';

const SHOWN = 1355; // 家园顶栏显示的道具（在说明里）

/** Fills the bar with what the player has. Gives where each item stands. */
export function initTianLan(view: jiayuantianlanUI): ReadonlyMap<number, Sprite> {
  const ids = GamePlayTpl.queryDescByID(SHOWN).split('|').map(Number);
  const boxes = new Map<number, Sprite>();
  const { boxRes0, boxRes1, boxRes2, boxRes3 } = view.boxResAll.nodes;
  const places = [
    { box: boxRes0, label: boxRes0.nodes.html0 },
    { box: boxRes1, label: boxRes1.nodes.html1 },
    { box: boxRes2, label: boxRes2.nodes.html2 },
    { box: boxRes3, label: boxRes3.nodes.html3 },
  ];
  for (const [i, { box, label }] of places.entries()) {
    // Boxes without a number are hidden. An empty setting becomes a single 0 and hides all four;
    // numbers after the fourth are ignored.
    box.visible = !!ids[i];
    if (!ids[i]) continue;
    boxes.set(ids[i], box);
    box.nodes.icon.getComponent(CoinIcon).showID(ids[i]);
    label.text = StrTools.getCurrencyStr(QueryTools.getQuantityOfItems(ids[i]).have);
  }
  return boxes;
}
