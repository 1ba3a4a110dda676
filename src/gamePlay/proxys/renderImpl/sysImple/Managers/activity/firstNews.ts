import type { MainIconStatus } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { Time } from '#src/game/orv/render/sysTools/utils/Time';
import { single } from '#src/kelto/framework/single';
import { ActivityMainTpl } from './ActivityMainTpl';

/** Where the server keeps what has shown itself already: 1 by function. */
const SHOWN = 26;

/** All windows share it. */
class Session {
  hasNews = false;
}

/**
 * An activity of these types that is to show itself once, and is announced for the first time. From now on it is known. There
 * is one at most from login to login, and none on the player's first day, which is full of news anyway.
 */
export function firstNews(infos: readonly MainIconStatus[], types: readonly number[]): ActivityMainTpl | null {
  const session = single(Session);
  const isNewcomer = 1000 * LoginInfo.loginRoleCT >= Time.now.startOfDay().ms;
  if (session.hasNews || isNewcomer) return null;
  const shown = (LoginInfo.getData(SHOWN) ?? {}) as Readonly<Record<number, number>>;
  const row = infos
    .filter(({ mainid }) => types.includes(mainid))
    .flatMap(({ subid }) => subid.map((id) => ActivityMainTpl.queryByID(id)))
    .find((each) => each?.firstOpen && !shown[each.funId]);
  if (!row) return null;
  session.hasNews = true;
  LoginInfo.changeData([{ type: SHOWN, data: { ...shown, [row.funId]: 1 } }], false);
  return row;
}
