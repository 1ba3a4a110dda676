import { debugOverlay, stage, timer } from '#engine';
import { GamePlayTpl, MyLogicData, ReChargeData, SendMsgTools, StrTools, SysRef, TplTable } from '#game';
import type { stCretChat } from '#netData';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import type { talkUI } from '#views';
import { ChatCfgTpl } from './ChatCfgTpl';
import type { ChatPartner } from './ChatPartners';
import { ChatType } from './ChatType';
import { ShareDef } from './ShareDef';

const SAY = 912; // 说点什么吧
const EMPTY = 917; // 请先写点什么
const TOO_SOON = 1506; // 发言太快了，请稍候片刻
const NO_PARTNER = 1507; // 请先选择私聊对象
const SENSITIVE = 1508; // 内容中含有不合适的字词
const LEVEL = 1497; // 达到&0&级后可以发言
const LEVEL_OR_PAID = 1503; // 达到&0&级，或累计充值&1&元后可以发言
/** Localized: the line broke, or the check of the text didn't answer. */
const NOT_SENT = 65804000; // 网络不太顺畅，请再发一次
/** Global parameter: the level from which all may speak. */
const FREE_LEVEL = 822; // 多少级起可以聊天
/** Global parameter: the yuan that open it before. */
const FREE_PAID = 823; // 累计充值多少元起可以聊天
/** Tells the platform that a text is a line of the chat. */
const CHAT = 1;
/** Ms that the platform has to check a text. */
const PATIENCE = 5000;
/** Seconds by which the clock of the server may differ. */
const CLOCKS = 2;
/** Ms after a login in which the server tells the latest lines again. */
const RETELLING = 1000;
const SHOW_GAUGES = 'velbrin:peekgauges';

/** The field to write in, and what keeps players from writing. */
export class ChatInput {
  /** Where the player writes. */
  private _channel = -1;
  private _isOpen = true;
  /** What nobody has heard yet. */
  private _lastSent = '';
  private _sentOn = -1;
  /** By the server's clock, in s. */
  private _sentAt = 0;
  /** Counts what was given to the platform: later answers to an earlier text are ignored. */
  private _check = 0;
  private _isChecking = false;

  constructor(
    private readonly _ui: talkUI,
    private readonly _partner: () => ChatPartner | null,
  ) {
    _ui.btnSend.on('click', this, this.checkSendMsg);
    _ui.inputWords.on('enter', this, this.checkSendMsg);
  }

  refreshInput(channel = this._channel): void {
    this._channel = channel;
    const { boxCost, boxSend, btnSend, btnShare, imgBan, inputWords, labCsNum } = this._ui;
    const isMute = channel === ChatType.SYS_BOX;
    imgBan.visible = isMute;
    boxSend.visible = !isMute;
    if (isMute) return;
    const refusal = this._refusal;
    inputWords.prompt = refusal ?? StrTools.getLocalText(SAY);
    inputWords.disabled = btnSend.disabled = btnShare.disabled = refusal !== null;
    const { limit = 0, reqGold = 0 } = rulesOf(channel) ?? {};
    boxCost.visible = reqGold > 0;
    labCsNum.text = `${reqGold}`;
    inputWords.maxChars = limit;
  }

  checkSendMsg(): void {
    if (this._mayNot()) return;
    const { inputWords } = this._ui;
    const said = inputWords.text;
    if (said === SHOW_GAUGES) {
      debugOverlay.statsVisible = true;
      OrvRender.displayMaster.getGameStage().toggleShowDebugTxt();
      return;
    }
    if (said.trim()) this._askPlatform(said, ...this._to);
    else SendMsgTools.messageLocalText(EMPTY);
    if (stage.focus === inputWords) stage.focus = null;
  }

  /** Tells the player what keeps them from speaking now. */
  private _mayNot(): boolean {
    const refusal = !this._isOpen || this._isChecking ? TOO_SOON : this._isAlone ? NO_PARTNER : 0;
    if (refusal) SendMsgTools.messageLocalText(refusal);
    return refusal > 0;
  }

  private get _isAlone(): boolean {
    const [channel, partner] = this._to;
    return channel === ChatType.PRIVATE && !partner;
  }

  private get _to(): [channel: number, partner: ChatPartner | null] {
    const channel = this._channel === ChatType.SHOW_ALL ? ChatType.WORLD : this._channel;
    return [channel, channel === ChatType.PRIVATE ? this._partner() : null];
  }

  sendMsg2Srv(channel: number, text: string, forceself: number, partner: ChatPartner | null, about: object = {}): void {
    const { limit, reqTime } = rulesOf(channel) ?? { limit: 0, reqTime: rulesOf(ChatType.PRIVATE)?.reqTime ?? 0 };
    // Cut before it is escaped: half of an "&lt;" would be nonsense.
    const szChatMsg = StrTools.replaceEscape(limit ? StrTools.getTrumChar(text, limit) : text);
    const { name: szName, roleOnlyId: dwSrcOnlyId } = MyLogicData;
    SysRef.sendRpcNotice('2.9', {
      btChatType: channel,
      dwSrcOnlyId,
      szName,
      szChatMsg,
      forceself,
      ...about,
      ...(partner && { szTargetName: partner.szName, dwDestOnlyId: partner.dwOnlyId }),
    });
    this._isOpen = false;
    timer.once(reqTime * 1000, this, this._reopen);
  }

  /** Shows all who listen the player's line-up. */
  shareHeroes(): void {
    if (this._mayNot()) return;
    const [channel, partner] = this._to;
    const about = { i64parm1: MyLogicData.roleOnlyId, i32parm1: MyLogicData.getCP() };
    this.sendMsg2Srv(channel, `${ShareDef.HEROES}`, 0, partner, about);
  }

  /** A line of the player's own stands in the chat. */
  heard({ btChatType, dwSendTime }: Pick<stCretChat, 'btChatType' | 'dwSendTime'>): void {
    if (btChatType === this._sentOn && dwSendTime >= this._sentAt - CLOCKS) this._lastSent = '';
  }

  /** The player is in again. */
  cameBack(): void {
    if (this._lastSent) timer.once(RETELLING, this, this._lost);
  }

  private _lost(): void {
    if (!this._lastSent) return;
    this.giveBack();
    SendMsgTools.messageLocalText(NOT_SENT);
  }

  /** The server has refused the last line, or never got it: it can be mended and sent again. */
  giveBack(): void {
    const { inputWords } = this._ui;
    if (!inputWords.text) inputWords.text = this._lastSent;
    this._lastSent = '';
  }

  private _reopen(): void {
    this._isOpen = true;
  }

  /** Why the player can't speak here; null if nothing keeps them. */
  private get _refusal(): string | null {
    const { _channel: channel } = this;
    const level = MyLogicData.getLevel();
    if (GameArgs.args.cusChatReq && channel !== ChatType.CS && channel !== ChatType.COUNTRY_WAR) {
      const [freeLevel, paid] = [FREE_LEVEL, FREE_PAID].map((id) => GamePlayTpl.queryValueByID(id));
      if (level < freeLevel && SysRef.reChargeData.Total < paid * ReChargeData.PfYBRate)
        return StrTools.getLocalText(LEVEL_OR_PAID, [freeLevel, paid]);
    }
    const { reqLev = 0 } = rulesOf(channel) ?? {};
    return level < reqLev ? StrTools.getLocalText(LEVEL, [reqLev]) : null;
  }

  /** One that never answers keeps the player waiting for a while, not for ever. */
  private _askPlatform(said: string, channel: number, partner: ChatPartner | null): void {
    const check = ++this._check;
    this._isChecking = true;
    timer.once(PATIENCE, this, this._giveUp);
    const answer = (isSensitive: boolean, text: string, isForSelf?: boolean): void => {
      if (check !== this._check || !this._isChecking) return;
      this._endCheck();
      if (isSensitive) SendMsgTools.messageLocalText(SENSITIVE);
      else this._send(said, text, channel, isForSelf ? 1 : 0, partner);
    };
    const about = { msgtype: channel, popenid: '', prolename: partner?.szName ?? '' };
    PfApi.getMe().checkContentSensitive(said, answer, CHAT, about, () => {
      if (check === this._check && this._isChecking) this._giveUp();
    });
  }

  private _giveUp(): void {
    this._endCheck();
    SendMsgTools.messageLocalText(NOT_SENT);
  }

  private _endCheck(): void {
    this._isChecking = false;
    timer.clear(this, this._giveUp);
  }

  private _send(said: string, checked: string, channel: number, forSelf: number, partner: ChatPartner | null): void {
    if (StrTools.hasBannedWords(checked)) SendMsgTools.messageLocalText(SENSITIVE);
    this._ui.inputWords.text = '';
    this._lastSent = said;
    this._sentOn = channel;
    this._sentAt = MyLogicData.data.srvSysSec;
    this.sendMsg2Srv(channel, StrTools.filtBannedWords(checked), forSelf, partner);
  }
}

export const rulesOf = (channel: number): ChatCfgTpl | null => TplTable.getTbl(ChatCfgTpl).getTplInfo(channel);
