import { Box } from '#engine';
import { IntroPanel02, MyLogicData, SendMsgTools, StrTools, SysRef, TimerCountMode, TimerServer } from '#game';
import { AssistTpl } from './AssistTpl';
import type { ChatLine } from './ChatLine';

const DONE = 923; // 已完成
const NONE_LEFT = 1504; // 今日次数已用完
/** Localized: how often the player can still help. */
const HELPS_LEFT = 65806003; // 还能帮&0&次
const SLOTS = 3;

/** A request for help in the guild's chat. */
export class ChatAssistBox extends Box<ChatLine> {
  /** Until requests end with the day. */
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]', this);

  protected override onAwake(): void {
    super.onAwake();
    this._timer.timerListener = (rest, text) => this.loop(rest, text);
    this.nodes.btnDetails.on('click', this, () => IntroPanel02.getMe().showIntro(this.dataSource?.yzname ?? []));
    this.nodes.btnAssist.on('click', this, this._assist);
  }

  override get dataSource(): ChatLine | null {
    return super.dataSource;
  }
  override set dataSource(line: ChatLine | null) {
    super.dataSource = line;
    if (line?.assistInfo) this.renderAssist(line);
  }

  renderAssist({ assistInfo = [], becount = 0, dwSrcOnlyId, yzname = [] }: ChatLine): void {
    const { assistNum = 1 } = AssistTpl.queryByID(1) ?? {};
    const isOwn = `${dwSrcOnlyId}` === `${MyLogicData.roleOnlyId}`;
    const free = Math.max(0, SLOTS - assistInfo.length);
    this.nodes.list_assist.array = [
      ...assistInfo.map((item) => ({ item })),
      ...Array.from({ length: free }, () => ({ item: null })),
    ];
    this.nodes.progress_assist.value = becount / assistNum;
    this.nodes.lbl_progress.text = `${becount}/${assistNum}`;
    this.nodes.btnDetails.visible = isOwn;
    const help = this.nodes.btnAssist;
    const hasHelped = yzname.some(({ onlyid }) => `${onlyid}` === `${MyLogicData.roleOnlyId}`);
    const isDone = hasHelped || becount >= assistNum;
    help.visible = !isOwn;
    help.disabled = isDone;
    help.label = isDone ? StrTools.getLocalText(DONE) : `${help.ui.label}`;
    this.nodes.lbl_assistTime.visible = isOwn;
    this.nodes.lbl_assistanceTime.visible = !isOwn;
    this.nodes.lbl_assistanceTime.text = StrTools.getLocalText(HELPS_LEFT, [SysRef.chatManager._canAssistTimes]);
    if (isOwn) this._timer.startCount(TimerServer.getNextDay(false) - MyLogicData.data.srvSysSec * 1000);
    else this._timer.stopCount();
  }

  loop(rest: number, text: string): void {
    const isOver = rest < 1000;
    this.nodes.lbl_assistTime.text = isOver ? '' : text;
    if (isOver) this._timer.stopCount();
  }

  protected override stageChanged(): void {
    super.stageChanged();
    if (!this.onStage) this._timer.stopCount();
  }

  private _assist(): void {
    const { roleOnlyId: yzid } = MyLogicData;
    if (SysRef.chatManager._canAssistTimes <= 0) SendMsgTools.messageLocalText(NONE_LEFT);
    else SysRef.sendRpcNotice('6.151', { qzid: this.dataSource!.dwSrcOnlyId, yzid });
  }
}
