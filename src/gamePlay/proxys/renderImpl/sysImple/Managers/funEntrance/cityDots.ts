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
  ['imgTipExpend', 'CITY_TOOLS'],
  ['imgTipChat1', 9],
  ['imgTipJuewei', 457],
  ['imgTipAddLogin', 'ADD_LOGIN'],
];

/** Those of the tools, which the arrow unfolds. */
const tools: readonly Dot[] = ['VIDEO', 'RECORD', 'GAME_CLUB'];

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
    const label = count ? UITools.nodeOf(view, count, Label) : null;
    if (node) bindDoor(node.parent!, node, dotId(dot), label ?? undefined);
  }
  for (const dot of tools) RDBinder.leadTo(dotId(dot), dotId('CITY_TOOLS'));
  for (const { dot, name, red, opens } of buildings) {
    const node = UITools.nodeOf(view, dot);
    if (node) bindDotOf(opens, UITools.nodeOf(view, name)!, node, red);
  }
}

/** Nothing waits in a feature that isn't there, whatever others light. */
export function bindDotOf(opens: string, door: Sprite, image: Sprite, dot: Dot): void {
  if (managerOf(opens)) bindDoor(door, image, dotId(dot));
  else image.visible = false;
}

/** Whoever goes through it has seen what its dot calls to. */
export function bindDoor(door: Sprite, image: Sprite, dot: number, count?: Label): void {
  RDBinder.bindDoor(image, dot, count);
  door.on('click', image, () => RDBinder.look(dot));
}

export const dotId = (dot: Dot): number => (typeof dot === 'number' ? dot : RDType[dot]);
