import type { Sprite } from '#engine';
import { Label } from '#engine';
import { CoinIcon, GamePlayTpl, QueryTools, StrTools } from '#game';
import type { jiayuantianlanUI } from '#views';

const SHOWN = 1355; // 家园顶栏显示的道具（在说明里）

/** Fills the bar with what the player has. Gives where each item stands. */
export function initTianLan(view: jiayuantianlanUI): ReadonlyMap<number, Sprite> {
  const ids = GamePlayTpl.queryDescByID(SHOWN).split('|').map(Number);
  const boxes = new Map<number, Sprite>();
  for (let i = 0; i < 10; i++) {
    const box = view.boxResAll.getChildByName(`boxRes${i}`);
    if (!box) continue;
    box.visible = !!ids[i];
    if (!ids[i]) continue;
    boxes.set(ids[i], box);
    box.getChildByName('icon')!.getComponent(CoinIcon)!.showID(ids[i]);
    box.getChildByName(`html${i}`, Label)!.text = StrTools.getCurrencyStr(QueryTools.getQuantityOfItems(ids[i]).have);
  }
  return boxes;
}
