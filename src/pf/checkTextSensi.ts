import { device } from '#engine';
import { LoginInfo } from '../game/orv/login/business/LoginInfo';
import { SendMsgTools } from '../game/orv/render/sysTools/utils/SendMsgTools';
import { GameArgs } from '../kelto/tools/GameArgs';
import { SimAPI } from '../simAPI/SimAPI';
import { PfApi } from './PfApi';

/** Whether others may read the text, the text to use, and whether only its writer may see it. */
export type TextAnswer = (isSensitive: boolean, text: string, isForSelf?: boolean) => void;

/** Channels of the chat, as the service numbers them. */
const CHATS: Readonly<Record<number, number>> = { 1: 1, 7: 4, 5: 6 };
const OTHER_CHAT = 9;
const REFUSED = 0;
/** The kind of texts whose writer hears by the chat itself. */
const CHAT_LINE = 1;
const NOT_CHECKED = 65804000; // 网络不太顺畅，请再发一次
const FOR_SELF = 2;

/** Whoever writes a name or a notice reads that it could not be checked. */
export function notChecked(type: number): void {
  if (type !== CHAT_LINE) SendMsgTools.messageLocalText(NOT_CHECKED);
}

/** Asks the operators' service, which wants to know who writes, and where. */
export function checkTextSensi(content: string, answer: TextAnswer, type = 0, about: object = {}): void {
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
  SimAPI.POST(GameArgs.urlGetSpeech, JSON.stringify(request), answered, () => notChecked(type));
}
