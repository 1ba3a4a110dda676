const MINUTE = 60;
const WHOLE = 10_000;

/** Global parameters. */
export const params = {
  /** Seconds until a free challenge comes back, and the most that wait. */
  recovery: 219, // 领地每隔多少秒恢复一次免费挑战
  challenges: 220, // 领地免费挑战恢复到几次为止
  /** The item that protects, and for how many seconds. */
  bell: 221, // 领地的保护道具
  shelter: 222, // 领地保护道具每个保护多少秒
  /** Cells that a player may hold. */
  holds: 233, // 领地最多占几块地
  /** The share of what a cell has brought that goes to whoever takes it, in ten-thousandths. */
  robbed: 234, // 领地被夺时，抢走收成的比例（万分比）
  /** Stands in for a free challenge. */
  ticket: 235, // 领地的挑战道具，抵一次免费挑战
  /** Uses of the protecting item a day. */
  bells: 397, // 领地每日使用保护道具的次数
};

/** The function that opens it. */
export const FUNCTION = 41;

/** Whole minutes that bring something. */
export const settlements = (seconds: number, most: number): number =>
  Math.max(0, Math.floor(Math.min(seconds, most) / MINUTE));

/** Parts of items that weren't whole when somebody last came for them, in ten-thousandths, by item. */
export type Spare = ReadonlyMap<number, number>;

/** What comes on top of the currencies: "item_a_b" stands for a × b ten-thousandths of it a minute. */
function partsAfter(text: string, seconds: number, most: number, spare: Spare): [itemid: number, parts: number][] {
  const minutes = settlements(seconds, most);
  return text.split('|').map((entry) => {
    const [itemid, a = 0, b = 0] = entry.split('_').map(Number);
    return [itemid, minutes * a * b + (spare.get(itemid) ?? 0)];
  });
}

/** The whole ones. */
export const foundAfter = (
  text: string,
  seconds: number,
  most: number,
  spare: Spare = new Map(),
): { itemid: number; itemcount: number }[] =>
  partsAfter(text, seconds, most, spare).flatMap(([itemid, parts]) => {
    const itemcount = Math.floor(parts / WHOLE);
    return itemid && itemcount > 0 ? [{ itemid, itemcount }] : [];
  });

/** Earth that works for somebody since a server second. */
export interface Working {
  since: number;
  spare: Spare;
}

/** Somebody has come for what it brought: less than a minute and less than an item stay. */
export function empty(earth: Working, now: number, text: string, most: number): void {
  const passed = now - earth.since;
  const parts = partsAfter(text, passed, most, earth.spare);
  earth.spare = new Map(parts.map(([itemid, part]) => [itemid, part % WHOLE]));
  earth.since = now - (passed < most ? passed % MINUTE : 0);
}
