import { device } from '#engine';
import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { GameArgs } from '../kelto/tools/GameArgs';
import { SimAPI } from '../simAPI/SimAPI';
import { PfApi } from './PfApi';

/** Whether others may read the text, the text to use, and whether only its writer may see it. */
export type TextAnswer = (isSensitive: boolean, text: string, isForSelf?: boolean) => void;

/** Channels of the chat, as the service numbers them. */
const CHATS: Readonly<Record<number, number>> = { 1: 1, 7: 4, 5: 6 };
const OTHER_CHAT = 9;
const REFUSED = 0;
const FOR_SELF = 2;

/** Asks the operators' service, which wants to know who writes, and where. `failed` runs when it can't tell. */
export function checkTextSensi(
  content: string,
  answer: TextAnswer,
  type: number,
  about: object,
  failed: () => void,
): void {
  if (!GameArgs.urlGetSpeech) {
    answer(false, content);
    return;
  }
  const { msgtype } = about as { readonly msgtype?: number };
  const { level, vip, power, paid } = PfApi.game.played;
  const request = {
    gameid: LoginInfo.appID,
    channelid: LoginInfo.channel,
    content,
    type,
    openid: LoginInfo.qid,
    userip: LoginInfo.clientIP,
    ports: LoginInfo.srvCfg?.gamePort2,
    roleid: LoginInfo.loginOnlyID,
    rolename: LoginInfo.loginRole,
    serverid: LoginInfo.sid,
    servername: LoginInfo.srvName,
    rolelevel: level,
    roleviplevel: vip,
    channel: 0,
    fightvalue: power,
    rechargeamount: paid / 10,
    ts: Date.now(),
    ostype: device.isIOS ? 'IOS' : device.isAndroid ? 'ANDROID' : 'PC',
    ...about,
    msgtype: CHATS[msgtype ?? 0] ?? OTHER_CHAT,
  };
  const answered = (reply: unknown): void => {
    const { code, data } = (reply ?? {}) as { code?: number; data?: { status?: number; content?: string } };
    if (code !== 200 || !data) answer(false, content);
    else answer(data.status === REFUSED, data.content ?? content, data.status === FOR_SELF);
  };
  SimAPI.POST(GameArgs.urlGetSpeech, JSON.stringify(request), answered, failed);
}
