import { numbers } from '#sample';
import { ThreeRealmsSeasonParms as Param } from '../seasons/ThreeRealmsSeasonParms';
import type { Battlefield } from './Battlefield';
import type { Sect } from './Sect';

const WHOLE = 10_000;
/** Seconds that an order lasts. */
const LASTS = 300;
/** Stamina that a meal gives. */
const MEAL = 50;

/** What the orders of a master do, by their numbers. */
const effects: Readonly<Record<number, (field: Battlefield, sect: Sect) => void>> = {
  1: (field, sect) => {
    for (const team of teamsOf(sect)) field.refresh(team, MEAL);
  },
  2: (field, sect) => {
    Object.assign(sect, { haste: field.season.param(Param.TRFPID_SpeedUp), hasteUntil: field.now + LASTS });
    field.paceChanged(sect);
  },
  3: (field, sect) => {
    for (const fort of field.fortsOf(sect)) {
      const more = (fort.full * field.season.param(Param.TRFPID_StationHP)) / WHOLE;
      fort.life = Math.min(fort.full, Math.round(fort.life + more));
      field.tellFort(fort);
    }
  },
  4: (field, sect) => {
    Object.assign(sect, { force: field.season.param(Param.TRFPID_StationPower), forceUntil: field.now + LASTS });
  },
  5: (field, sect) => {
    for (const team of teamsOf(sect)) if (team.isDead) field.revive(team);
  },
};

const teamsOf = (sect: Sect) => [...sect.members.values()].flatMap(({ teams }) => teams);

/** "2_2_2_2": an option needs so many forts of a kind, and gives the order of the last number. False when it can't be given. */
export function giveOrder(field: Battlefield, sect: Sect, order: number, options: string): boolean {
  const option = numbers(options).find(([, , , id]) => id === order);
  if (!option || sect.orders.has(order)) return false;
  const [, kind, needed] = option;
  const held = field.fortsOf(sect).filter(({ row }) => row['据点类型|d'] === kind).length;
  if (kind && held < needed) return false;
  sect.orders.set(order, field.now);
  effects[order]?.(field, sect);
  return true;
}
