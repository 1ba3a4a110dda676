import { Box } from '#engine';
import type { SkEffect } from '#game';
import {
  GameAction,
  linesOf,
  MyLogicData,
  ResGetTools,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  TimerDisMode,
  TimerServer,
} from '#game';
import type { TitleTpl } from './TitleTpl';

export interface TitleEntry {
  readonly tpl: TitleTpl;
  readonly act: boolean;
  readonly wear: boolean;
  /** Server seconds at which it ends; 0 is never. */
  readonly time: number;
}

const ON = 1202; // 选择
const SECOND = 1000;
const LAST_HOUR = '00天01小时';

/** A title, with what it gives and how it is won. */
export class TitleItem extends Box<TitleEntry> {
  private _eff: SkEffect | null = null;

  protected override onAwake(): void {
    super.onAwake();
    for (const node of [this.nodes.btnWear, this.nodes.btnGo]) node.on('click', this, this._act);
  }

  override get dataSource(): TitleEntry | null {
    return super.dataSource;
  }
  override set dataSource(entry: TitleEntry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { act, tpl, wear } = entry;
    this.nodes.imgTitle.resID = `${tpl.titleRes}.png`;
    this.nodes.imgTitle.gray = !act;
    this._eff?.destroy();
    this._eff = act && tpl.eff ? ResGetTools.playSkEffect(this.nodes.effectBox, tpl.eff, 'texiao', true) : null;
    this.nodes.htmlAct.text = tpl.appendDesc;
    this.nodes.listAttr.array = linesOf(tpl.attr);
    this._showTime(entry);
    this.nodes.imgWear.visible = wear;
    const button = this.nodes.btnWear;
    button.visible = act;
    button.label = StrTools.getLocalText(wear ? Texts.TAKE_OFF : ON);
    const go = this.nodes.btnGo;
    go.visible = !act && !!tpl.gameActionID;
    go.label = StrTools.getLocalText(Texts.GO);
  }

  private _showTime({ time }: TitleEntry): void {
    const rest = (time - MyLogicData.data.srvSysSec) * SECOND;
    const label = this.nodes.labTime;
    label.visible = rest > 0;
    if (rest <= TimerServer.oneHour) label.text = LAST_HOUR;
    else label.text = TimerServer.formatByMiniSec(TimerDisMode.DISMODE_CHINESE_DAY_HOUR1, rest, true);
  }

  private _act(): void {
    const { act, tpl, wear } = this.dataSource!;
    if (act) SysRef.sendRpcNotice('13.2', { titleId: wear ? 0 : tpl.id });
    else if (tpl.openDay && tpl.openDay !== MyLogicData.data.openSrvDay)
      SendMsgTools.messageLocalText(Texts.EVENT_CLOSED);
    else GameAction.doAction(tpl.gameActionID);
  }
}
