import type { AttrPair } from '#game';
import { StatusTpl, StrTools } from '#game';

/** "1103_1" or "1103_1_0_20": only the first entry of such a text counts. */
export function statusOf(buff: string): StatusTpl | null {
  const [entry] = StrTools.splitAsObject(buff);
  return entry ? StatusTpl.queryByIDNLevel(Number(entry.id), Number(entry.lv ?? 1)) : null;
}

export const iconOf = (status: StatusTpl | null): string => (status ? `${status.icon}.png` : '');

/** A floor's buff as the server writes those that it offers. */
export const asBuff = (pair: AttrPair | undefined): string | undefined => pair && `${pair.type}_${pair.value}`;
