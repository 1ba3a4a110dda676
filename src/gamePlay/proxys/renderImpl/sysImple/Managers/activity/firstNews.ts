import type { MainIconStatus } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { ActivityMainTpl } from './ActivityMainTpl';

/** Where the server keeps what has shown itself already: the day by function, in ms. */
const SHOWN = 26;

/**
 * An activity of these types that is to show itself once, and is announced for the first time. From now on it is known. There
 * is one a day at most, and none on the player's first day, which is full of news anyway.
 */
export function firstNews(infos: readonly MainIconStatus[], types: readonly number[]): ActivityMainTpl | null {
  const today = Time.now.startOfDay().ms;
  const shown = (LoginInfo.getData(SHOWN) ?? {}) as Readonly<Record<number, number>>;
  if (1000 * LoginInfo.loginRoleCT >= today || Object.values(shown).includes(today)) return null;
  const row = infos
    .filter(({ mainid }) => types.includes(mainid))
    .flatMap(({ subid }) => subid.map((id) => ActivityMainTpl.queryByID(id)))
    .find((each) => each?.firstOpen && !shown[each.funId]);
  if (!row) return null;
  LoginInfo.changeData([{ type: SHOWN, data: { ...shown, [row.funId]: today } }], false);
  return row;
}
