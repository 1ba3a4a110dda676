import { splitAsInt } from '#src/game/orv/render/sysTools/utils/splitText';

/** Server and client read the same rows: what their texts mean stands here. */

/** Weeks of a season; between two seasons is one of practice. */
export const SEASON_WEEKS = 4;

/** "6_10_18": from 10 to 18 on a Saturday. */
export function signUpOf(text: string): { readonly day: number; readonly from: number; readonly until: number } {
  const [day = 0, from = 0, until = 0] = splitAsInt(text);
  return { day, from, until };
}

/** "6_20": at 20 on a Saturday. */
export function startOf(text: string): { readonly day: number; readonly hour: number } {
  const [day = 0, hour = 0] = splitAsInt(text);
  return { day, hour };
}

/** "682021_1_30": an item, how many are used up at once, and the stamina that this restores. */
export function medicineOf(text: string): { readonly item: number; readonly cost: number; readonly stamina: number } {
  const [item = 0, cost = 0, stamina = 0] = splitAsInt(text);
  return { item, cost, stamina };
}

/** Guilds whose forts are worth more stand higher. */
export const worthOf = (forts: readonly { readonly life: number }[]): number =>
  forts.reduce((sum, { life }) => sum + life / 1000, 0);
