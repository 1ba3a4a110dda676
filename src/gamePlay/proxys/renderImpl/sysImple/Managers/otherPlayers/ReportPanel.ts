/*
 * Lets the player choose one of four reasons, add a few words and send a report over HTTP, then
 * locks the confirm button for ten minutes. showPanel stores who is meant before it opens the
 * panel, because afterOpen and _send read that field. A tap on the button goes through the checks
 * of reason and length to checkWords, whose callback sends the report. The end of the wait also
 * lies in localStore, so initPanel can take it up again; a failed request lifts it.
 */
import type { PointerInput } from '#engine';
import { localStore } from '#engine';
import {
  checkWords,
  ManagerBase,
  MyLogicData,
  SendMsgTools,
  StrTools,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { Int64 } from '#netData';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { SimAPI } from '#src/simAPI/SimAPI';
import { jubaoUI } from '#views';

/** Somebody whom the player wants to report. */
interface Reported {
  readonly name: string;
  readonly onlyId?: Int64;
  readonly vip: number;
  readonly level: number;
  readonly cp: number;
}

/** Seconds until the next report. */
const SEC_TIME = 600;
const MAX_COND = 4;
const LONGEST = 20;
const texts = {
  who: 75, // 你正在举报玩家：&0&
  tooLong: 76, // 补充说明最多20个字
  flagged: 77, // 说明中含有不合适的字词，请修改
  done: 78, // 举报已收到，感谢你守护雾泽的清净
  noReason: 79, // 请先选择举报原因
  wait: 720, // [mm]分[ss]秒
};
/** Unless the launch object names another. */
const KEY = 'qotlavmb';

/** Reports another player to those who keep order. */
export class ReportPanel extends ManagerBase<jubaoUI> {
  private _who: Reported | null = null;
  /** The reason; -1 is none. */
  private _selIdx = -1;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, StrTools.getLocalText(texts.wait));

  constructor() {
    super(jubaoUI);
  }

  showPanel(who: Reported): void {
    this._who = who;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // Locks and labels the button in one place: it shows the countdown while time is left and gets
    // its usual label back at 0.
    this._timer.timerListener = (ms, text) => {
      const { btnConfirm } = this._ui;
      btnConfirm.disabled = ms > 0;
      btnConfirm.label = ms > 0 ? text : `${btnConfirm.ui.label}`;
    };
    // The store holds the server second at which the wait ends, not its length. An end of 10600
    // read at second 10200 leaves 400, counted as 400000 ms. With nothing stored the difference is
    // negative and no count starts.
    const left = Number(localStore.get(this._storeKey)) - MyLogicData.data.srvSysSec;
    if (left > 0) this._timer.startCount(left * 1000);
  }

  protected override afterOpen(): void {
    this._ui.labSum.innerHTML = StrTools.getLocalText(texts.who, [StrTools.foreignText(this._who?.name ?? '')]);
    // The last one may have been about somebody else.
    this._choose(-1);
    this._ui.inputDetail.text = '';
  }

  protected override mouse_click({ target }: PointerInput): void {
    // For a target that is none of the boxes this is -1, and the choice stays as it is.
    const index = this._boxes.indexOf(target as jubaoUI['cb0']);
    if (index >= 0) this._choose(index);
    if (target === this._ui.btnConfirm) this._confirm();
  }

  private _choose(index: number): void {
    this._selIdx = index;
    // Goes over all boxes so that the former choice is cleared; -1 matches none of them.
    for (const [i, box] of this._boxes.entries()) box.selected = i === index;
  }

  private _confirm(): void {
    const words = this._ui.inputDetail.text;
    // One tap brings one message at most from here: the reason comes first, then the length. 20
    // characters pass, 21 don't.
    if (this._selIdx < 0) SendMsgTools.messageLocalText(texts.noReason);
    else if (words.length > LONGEST) SendMsgTools.messageLocalText(texts.tooLong);
    else checkWords(this, words, texts.flagged, (content) => this._send(content));
  }

  private _send(content: string): void {
    const { cp: fightscore = 0, level = 0, name: rolename = '', onlyId: guid, vip = 0 } = this._who ?? {};
    const body = {
      key: GameArgs.args.informKey ?? KEY,
      appid: LoginInfo.appID,
      zoneid: MyLogicData.data.PlatForm.zoneid,
      rolename,
      guid,
      type: this._selIdx,
      content,
      vip,
      level,
      fightscore,
    };
    // Takes back both the running count and the stored end, so that a failed report doesn't cost
    // the player the wait.
    const failed = (): void => {
      this._timer.startCount(0);
      localStore.remove(this._storeKey);
      SendMsgTools.message('举报没有送到，请再试一次');
    };
    if (Number(guid)) SimAPI.sendURLRequest(GameArgs.urlGetInform, JSON.stringify(body), 'json', null, failed, 'post');
    this._timer.startCount(SEC_TIME * 1000);
    localStore.set(this._storeKey, `${MyLogicData.data.srvSysSec + SEC_TIME}`);
    SendMsgTools.messageLocalText(texts.done);
  }

  private get _boxes(): readonly jubaoUI['cb0'][] {
    return Array.from({ length: MAX_COND }, (_, i) => this._ui[`cb${i}` as 'cb0']);
  }

  /**
   * The role's id is part of the key, so each role has a wait of its own.
   */
  private get _storeKey(): string {
    return `${MyLogicData.roleOnlyId}report`;
  }
}
