import { MyLogicData } from '#game';
import type { pbAssistanceData, stAssistanceJoinClanSync } from '#netData';
import { AssistTpl } from './AssistTpl';
import type { ChatLine } from './ChatLine';
import { ChatType } from './ChatType';

/** Who of the guild asks for help, and how far the player's own request is. */
export class ChatAssistance {
  /** How often the player may still help. */
  canAssistTimes = 5;
  /** The player's own; null when there is none. */
  own: pbAssistanceData | null = null;
  private _joined: stAssistanceJoinClanSync | null = null;

  /** Gives the lines of all that are open. */
  sync(requests: readonly pbAssistanceData[]): ChatLine[] {
    this.own = requests.find(({ data }) => `${data?.dwSrcOnlyId}` === `${MyLogicData.roleOnlyId}`) ?? null;
    return requests
      .filter(({ becount, data, isget }) => data && !isget && becount < this.assistNum)
      .map(({ becount, data, info, isget, yzname }) => ({
        ...data!,
        btChatType: ChatType.GUILD,
        szChatMsg: '',
        assistInfo: info,
        becount,
        isget,
        yzname,
      }))
      .sort((a, b) => a.dwSendTime - b.dwSendTime);
  }

  joined(news: stAssistanceJoinClanSync): void {
    this._joined = news;
    this.canAssistTimes = news.nowcount;
  }

  get assistNum(): number {
    return AssistTpl.queryByID(1)?.assistNum ?? Number.POSITIVE_INFINITY;
  }

  /** The player has asked today and got everything. */
  get isOver(): boolean {
    return this.own ? this.own.isget : !!this._joined?.isassistance;
  }

  get canClaim(): boolean {
    return !!this.own && !this.own.isget && this.own.becount >= this.assistNum;
  }

  /** There is something to claim, or a request to make. */
  get isDue(): boolean {
    return this.own ? this.canClaim : !this.isOver;
  }
}
