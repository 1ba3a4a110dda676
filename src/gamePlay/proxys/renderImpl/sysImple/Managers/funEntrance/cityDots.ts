import type { Sprite, View } from '#engine';
import { Label } from '#engine';
import { RDBinder, RDType, UITools } from '#game';
import { BtnID } from './BtnID';
import type { Dot } from './cityBuildings';
import { buildings } from './cityBuildings';
import { managerOf } from './neighbours';

const entryDots: readonly (readonly [image: string, dot: Dot, count?: string])[] = [
  ['imgTipFriend', 8],
  ['imgTipMail', 13, 'labMail'],
  ['imgTipDailyTask', 'DAILY_TASK'],
  ['imgTipRank', 330],
  ['imgTipVideo', 'VIDEO'],
  ['imgTipRecord', 'RECORD'],
  ['tipGameClub', 'GAME_CLUB'],
  ['imgTipChat1', 9],
  ['imgTipJuewei', 457],
  ['imgTipAddLogin', 'ADD_LOGIN'],
];

/** Red dots of icons that open no frame. */
export const iconDots: Readonly<Record<number, Dot>> = {
  [BtnID.WELFARE]: 1100,
  [BtnID.LUX_CHARGE]: 23009,
  [BtnID.SHARE]: 48001,
  [BtnID.JZJCT]: 144000,
  [BtnID.FREE_SUMMON]: 'FREE_SUMMON',
  [BtnID.HADROW]: 417,
  [BtnID.ZHOUMOFULI]: 67626000,
  [BtnID.SHOU_Q]: 67628000,
  [BtnID.TianWaiLaiXin]: 458,
};

/** Lets the red dots of the city lead to what is waiting. */
export function bindCityDots(view: View): void {
  for (const [image, dot, count] of entryDots) {
    const node = UITools.nodeOf(view, image);
    if (node) RDBinder.bindRD(node, dotId(dot), (count && UITools.nodeOf(view, count, Label)) || undefined);
  }
  for (const { dot, red, opens } of buildings) {
    const node = UITools.nodeOf(view, dot);
    if (node) bindDotOf(opens, node, red);
  }
}

/** Nothing waits in a feature that isn't there, whatever others light. */
export function bindDotOf(opens: string, image: Sprite, dot: Dot): void {
  if (managerOf(opens)) RDBinder.bindRD(image, dotId(dot));
  else image.visible = false;
}

export const dotId = (dot: Dot): number => (typeof dot === 'number' ? dot : RDType[dot]);
