import type { Label, View } from '#engine';
import { RDBinder, RDType } from '#game';
import { BtnID } from './BtnID';
import type { Dot } from './cityBuildings';
import { buildings } from './cityBuildings';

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
];

/** Red dots of icons that open no frame. */
export const iconDots: Readonly<Record<number, Dot>> = { [BtnID.WELFARE]: 1100, [BtnID.FREE_SUMMON]: 'FREE_SUMMON' };

/** Lets the red dots of the city lead to what is waiting. */
export function bindCityDots(view: View): void {
  const nodes = view as unknown as Readonly<Record<string, Label | undefined>>;
  for (const [image, dot, count] of [...entryDots, ...buildings.map(({ dot, red }) => [dot, red] as const)])
    if (nodes[image]) RDBinder.bindRD(nodes[image], dotId(dot), count ? nodes[count] : undefined);
}

export const dotId = (dot: Dot): number => (typeof dot === 'number' ? dot : RDType[dot]);
