import { IntroPanel02, MyLogicData, SendMsgTools, SysRef, TimerCountMode, TimerServer } from '#game';
import type { talkUI } from '#views';
import type { AssistSlot } from './AssistTpl';
import { ChatAssist } from './ChatAssist';
import type { ChatAssistance } from './ChatAssistance';

const SLOTS: readonly AssistSlot[] = ['', 'hero', 'item'];
const USED_UP = 1504; // 今日次数已用完

/** The player's own request for help, above the guild's chat. */
export class OwnRequest {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]', this._ui);

  constructor(
    private readonly _ui: talkUI,
    private readonly _assistance: ChatAssistance,
  ) {
    this._timer.timerListener = (_, text) => {
      _ui.lbl_assistTime.text = text;
    };
    _ui.btnAssist.on('click', this, this._ask);
    _ui.btnGet.on('click', this, () => SysRef.sendRpcNotice('6.150', { qzid: MyLogicData.roleOnlyId, islingqu: true }));
    _ui.btnDetails.on('click', this, () => IntroPanel02.getMe().showIntro(this._assistance.own?.yzname ?? []));
  }

  render(): void {
    const { _ui } = this;
    const { assistNum, canClaim, isOver, own } = this._assistance;
    const becount = own?.becount ?? 0;
    const isOpen = !!own && !isOver && !canClaim;
    _ui.list_assist.array = SLOTS.map((slot, i) => ({ item: own?.info[i] ?? null, slot }));
    _ui.progress_assist.value = becount / assistNum;
    _ui.lbl_progress.text = `${becount}/${assistNum}`;
    _ui.btnAssist.visible = !own && !isOver;
    _ui.btnGet.visible = canClaim;
    _ui.btnDetails.visible = isOpen;
    _ui.labAssistDone.visible = isOver;
    _ui.lbl_assistTime.visible = isOpen;
    if (isOpen) this._timer.startCount(TimerServer.getNextDay(false) - MyLogicData.data.srvSysSec * 1000);
    else this._timer.stopCount();
  }

  private _ask(): void {
    const { own } = this._assistance;
    if (!own || own.nowcount > 0) ChatAssist.getMe().open();
    else SendMsgTools.messageLocalText(USED_UP);
  }
}
