import type { MainIconStatus } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { ActivityMainTpl } from './ActivityMainTpl';

/** Where the server keeps what has shown itself already: 1 by function. */
const SHOWN = 26;

/** An activity of these types that is to show itself once, and is announced for the first time. From now on it is known. */
export function firstNews(infos: readonly MainIconStatus[], types: readonly number[]): ActivityMainTpl | null {
  const shown = (LoginInfo.getData(SHOWN) ?? {}) as Readonly<Record<number, number>>;
  const row = infos
    .filter(({ mainid }) => types.includes(mainid))
    .flatMap(({ subid }) => subid.map((id) => ActivityMainTpl.queryByID(id)))
    .find((each) => each?.firstOpen && !shown[each.funId]);
  if (row) LoginInfo.changeData([{ type: SHOWN, data: { ...shown, [row.funId]: 1 } }], false);
  return row ?? null;
}
