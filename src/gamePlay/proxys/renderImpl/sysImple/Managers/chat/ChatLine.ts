import { GameAction, RTTool, StrTools } from '#game';
import type { pbAssistanceData, stBaseItemInfo, stCretChat } from '#netData';
import { ChatType } from './ChatType';
import { ShareDef } from './ShareDef';

/** A line as the chat keeps it. Its text is markup that can be shown as it is. */
export interface ChatLine extends stCretChat, Partial<Pick<pbAssistanceData, 'becount' | 'yzname' | 'isget'>> {
  /** What somebody asks the guild for; other lines have none. */
  readonly assistInfo?: readonly stBaseItemInfo[];
}

/** On parchment. */
export const TEXT = '#242424';
export const LINK = '#147558';
const VIDEO = 2574; // &0&查看
const TEAM = 2587; // 组队论剑还缺一位同伴，一起来吧。前往

/** What players write means nothing to the client; what the server says by itself keeps its colours and links. */
export function readLine(said: stCretChat): ChatLine {
  const text = Number(said.dwSrcOnlyId) ? StrTools.asWritten(StrTools.foreignText(said.szChatMsg)) : said.szChatMsg;
  return { ...said, szChatMsg: withLink(said, said.btChatType === ChatType.OPER_FLY ? text : keepBlanks(text)) };
}

/** Not those inside of tags. */
const keepBlanks = (markup: string): string => markup.replace(/ (?![^<]*>)/g, '&nbsp;');

function withLink(said: stCretChat, text: string): string {
  const { chatspecialtype, dwSrcOnlyId, i32parm1, i64parm1, platformid } = said;
  const { guildCall, shanHaiJingAssist, sharedVideo, teamArena, yaoshouShare } = GameAction.eActionID;
  const link = (target: string) => RTTool.linkStr(RTTool.cStr(text, LINK), target);
  switch (chatspecialtype) {
    case 1:
      return StrTools.getLocalText(VIDEO, [text, `${sharedVideo}?${i64parm1}_${i32parm1}`]);
    case 2:
      return StrTools.getLocalText(TEAM, [`${teamArena}?${dwSrcOnlyId}_${platformid}`]);
    case 3:
      return link(`${shanHaiJingAssist}?${dwSrcOnlyId}_${i32parm1}_${i64parm1}`);
    case 4:
      return link(`${yaoshouShare}?${i64parm1}`);
    case 5:
      return `${text}&nbsp;${RTTool.linkStr(RTTool.cStr('递名帖', LINK), `${guildCall}?${i64parm1}`)}`;
    default:
      // A number with something to show is a share, one alone is just said.
      return (Number(said.i64parm1) && ShareDef.getMsg(said)) || text;
  }
}
