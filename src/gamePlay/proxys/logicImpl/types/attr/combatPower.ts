import type { Int64 } from '#netData';
import type { AttrPair } from '#src/game/resource/pattern/resource/templates/AttrPair';
import type { ItemRecord } from '../../ItemRecord';
import type { Role } from '../../materias/Role';
import { toOrigType } from './attrOrder';
import { percent2Base } from './percentages';

/** What a hero has of each attribute. */
type Ability = Readonly<Record<number, Int64>>;

/** Power of each point, by the first and the last type of a range. Attributes without one add none. */
const ranges: readonly (readonly [first: number, last: number, rate: number])[] = [
  ...([
    [1, 1, 0.1],
    [2, 2, 2],
    [3, 3, 1.2],
    [8, 8, 5],
    [9, 11, 24],
    [12, 13, 40],
    [14, 16, 24],
  ] as const),
  ...([
    [17, 18, 32],
    [19, 24, 40],
    [25, 26, 8],
    [27, 28, 9.6],
    [29, 29, 4],
    [30, 35, 24],
    [36, 39, 40],
  ] as const),
  ...([
    [40, 40, 24],
    [43, 46, 40],
    [51, 52, 2],
    [54, 55, 3],
    [71, 72, 40],
    [73, 78, 1.5],
    [79, 84, 0.5],
  ] as const),
  ...([
    [91, 96, 3],
    [101, 106, 3],
    [107, 109, 4],
    [110, 113, 40],
    [999, 999, 1],
  ] as const),
];
const _cpRate: Readonly<Record<number, number>> = Object.fromEntries(
  ranges.flatMap(([first, last, rate]) => Array.from({ length: last - first + 1 }, (_, i) => [first + i, rate])),
);

/** These count by what they add to the hero's base attribute. */
const valuedByBase = new Set([4, 5, 6, 7]);
const WHOLE = 10_000;

export function toCP(type: number | string, value: number, ability?: Ability | null): number {
  const id = toOrigType(Number.parseInt(`${type}`, 10));
  if (!valuedByBase.has(id)) return value * (_cpRate[id] ?? 0);
  const base = percent2Base(id);
  const own = Number(ability?.[id] ?? 0);
  const added = (Number(ability?.[base] ?? 0) * (value / WHOLE)) / (1 + own / WHOLE);
  return added * _cpRate[base];
}

export const getCPByAttrs = (list: readonly AttrPair[], ability?: Ability | null): number =>
  Math.round(list.reduce((sum, { type, value }) => sum + toCP(type, value, ability), 0));

export const getEquipCP = ({ equipInfo }: Pick<ItemRecord, 'equipInfo'>, ability?: Ability | null): number =>
  getCPByAttrs(equipInfo?.attrs ?? [], ability);

/** Whether the role would rather wear this than what it wears there. */
export function betterThanEquiped(item: ItemRecord, role?: Role | null, ability?: Ability | null): boolean {
  const worn = role?.equipment.indexItems[item.equipInfo?.index ?? -1];
  return !worn || getEquipCP(item, ability) > getEquipCP(worn, ability);
}
