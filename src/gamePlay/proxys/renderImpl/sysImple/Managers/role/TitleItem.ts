import { Box } from '#engine';
import type { SkEffect } from '#game';
import {
  AttrType,
  GameAction,
  MyLogicData,
  ResGetTools,
  SendMsgTools,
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

const SECOND = 1000;
const LAST_HOUR = '00天01小时';
/** Names of more characters are smaller. */
const LONG = 4;
const USUAL_SIZE = 40;
const LONG_SIZE = 34;

/** A title, with what it gives and how it is won. */
export class TitleItem extends Box<TitleEntry> {
  private _eff: SkEffect | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._act);
  }

  override get dataSource(): TitleEntry | null {
    return super.dataSource;
  }
  override set dataSource(entry: TitleEntry | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { act, tpl, wear } = entry;
    const { effectBox, imgBoard, imgLock, imgWear, labGain, labHow, labName } = this.nodes;
    imgBoard.skin = tpl.boardOf(act);
    this._eff?.destroy();
    this._eff = act && tpl.eff ? ResGetTools.playSkEffect(effectBox, tpl.eff, 'texiao', true) : null;
    labName.text = tpl.name;
    labName.fontSize = tpl.name.length > LONG ? LONG_SIZE : USUAL_SIZE;
    labGain.text = tpl.attr
      .map(({ type, value }) => `${AttrType.toName(type, false)} +${AttrType.toStr(type, value)}`)
      .join('  ');
    labHow.text = restOf(entry) || tpl.appendDesc;
    imgWear.visible = wear;
    imgLock.visible = !act;
  }

  private _act(): void {
    const { act, tpl, wear } = this.dataSource!;
    if (act) SysRef.sendRpcNotice('13.2', { titleId: wear ? 0 : tpl.id });
    else if (tpl.openDay && tpl.openDay !== MyLogicData.data.openSrvDay)
      SendMsgTools.messageLocalText(Texts.EVENT_CLOSED);
    else if (tpl.gameActionID) GameAction.doAction(tpl.gameActionID);
  }
}

/** How long it lasts; nothing if it is for ever. */
function restOf({ time }: TitleEntry): string {
  const rest = (time - MyLogicData.data.srvSysSec) * SECOND;
  if (rest <= 0) return '';
  if (rest <= TimerServer.oneHour) return LAST_HOUR;
  return TimerServer.formatByMiniSec(TimerDisMode.DISMODE_CHINESE_DAY_HOUR1, rest, true);
}
