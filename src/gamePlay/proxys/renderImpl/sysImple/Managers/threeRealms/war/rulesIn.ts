import type { Player } from '#sample';
import type { SeasonRules } from '../seasons/seasonRules';

/** What a season doesn't say itself is as in the first one. */
export function rulesIn(anyone: Player, feature: number): SeasonRules {
  const rows = anyone.table('mydb_sanjieSeasonparam_tbl');
  const find = (id: number, season: number): string | undefined =>
    rows.find((row) => row['序号|d'] === id && row['特性ID|d'] === season)?.['参数2|s'];
  return { feature, param: (id) => Number.parseInt(find(id, feature) ?? find(id, 0) ?? '0', 10) };
}
