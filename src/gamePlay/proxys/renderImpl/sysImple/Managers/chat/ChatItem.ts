import { GameAction, QualityType, RTTool, readLink, StrTools } from '#game';
import type { ChatLine } from './ChatLine';
import { LINK, TEXT } from './ChatLine';
import { getTitleByType } from './ChatType';

/** On dark grounds. */
const LIGHT_LINK = '#3BBF98';
const CHANNEL = '#FFE59E';

/** Texts of lines. */
export class ChatItem {
  /** The whole line for a dark ground: its channel, who speaks, and what they say. */
  static getFmtedMsg({ btChatType, szChatMsg, szName }: ChatLine, color: string, nameColor: string): string {
    const channel = RTTool.cStr(`[${StrTools.getLocalText(getTitleByType(btChatType))}]`, CHANNEL);
    const name = szName && RTTool.cStr(`${StrTools.foreignText(szName)}：`, nameColor);
    const text = QualityType.lighten(szChatMsg.replaceAll(TEXT, color).replaceAll(LINK, LIGHT_LINK));
    return `${channel} ${name}${RTTool.cStr(text, color)}`;
  }

  /** Only what texts of others may lead to. */
  static linkClick(target: string): void {
    const link = readLink(target);
    if (link) GameAction.doAction(link.action, { value: link.value });
  }
}
