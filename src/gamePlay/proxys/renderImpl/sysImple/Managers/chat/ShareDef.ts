import { GameAction, RTTool, StrTools } from '#game';
import type { stCretChat } from '#netData';

const SHARED = 978; // &0&的阵容（战力&1&）
const DUEL = 989; // &0&挑战&1&，&2&获胜
const GREEN = '#147558';

/** What players share, by the number that stands in place of a text. */
export class ShareDef {
  static readonly HEROES = 1;

  /** Null for what is no share. */
  static getMsg(line: stCretChat & { readonly win?: boolean }): string | null {
    const { i32parm1, i64parm1, szChatMsg, win } = line;
    const [name, target] = [line.szName, line.szTargetName].map(StrTools.foreignText);
    switch (Number.parseInt(szChatMsg, 10)) {
      case ShareDef.HEROES: {
        const text = StrTools.getLocalText(SHARED, [name, i32parm1]);
        return RTTool.linkStr(RTTool.cStr(text, GREEN), `${GameAction.eActionID.sharedHeroes}?${i64parm1}`);
      }
      case 2:
        return RTTool.linkStr(StrTools.getLocalText(DUEL, [name, target, win ? name : target]), '');
      default:
        return null;
    }
  }
}
