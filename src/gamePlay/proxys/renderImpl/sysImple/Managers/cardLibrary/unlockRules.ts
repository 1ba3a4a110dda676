import type { CardLibraTpl } from '#game';
import { CardCamp, StrTools } from '#game';
import type { Gallery } from './Gallery';

/** The one kind of condition: points of a camp. */
const POINTS = 1;
const NEEDS = 1180; // &0&群英谱点数达到&1&
const UNLOCK = 1181; // 解锁

interface Condition {
  readonly camp: number;
  readonly points: number;
}

/** What a supreme hero asks for, until the player has had it. */
export function conditionOf({ isSupreme, sign, unLock }: CardLibraTpl, gallery: Gallery): Condition | null {
  if (isSupreme !== 1 || !unLock || gallery.has(sign)) return null;
  const [kind, camp, points] = StrTools.splitAsInt(unLock);
  return kind === POINTS ? { camp, points } : null;
}

export const isMet = ({ camp, points }: Condition, gallery: Gallery): boolean => gallery.pointsOf(camp) >= points;

/** Also of one that is met: players see what they have reached. */
export function conditionText({ camp, points }: Condition, gallery: Gallery, progress: boolean, ends: boolean): string {
  const text = StrTools.getLocalText(NEEDS, [CardCamp.getNameTitle(camp), points]);
  const reached = Math.min(gallery.pointsOf(camp), points);
  return `${text}${ends ? StrTools.getLocalText(UNLOCK) : ''}${progress ? `（${reached}/${points}）` : ''}`;
}
