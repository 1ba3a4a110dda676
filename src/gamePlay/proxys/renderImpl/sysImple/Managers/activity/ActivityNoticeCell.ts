import { Box } from '#engine';
import type { ActivityMainTpl } from '#game';
import { ItemTool, MyLogicData, StrTools, SysRef, TimerServer } from '#game';
import type { ActivityNoticeTpl } from './ActivityNoticeTpl';
import type { Span } from './announced';

const BEGINS = 64906004; // &0&后开始
const RESTS = 64906005; // 还剩&0&
const LEVEL = 64906006; // &0&级开放
const RUNS = 64906007; // 正在进行
const UPCOMING = 1;

export interface Announced extends Span {
  /** 1 begins soon, 2 runs. */
  readonly type: number;
  readonly mainTpl: ActivityMainTpl;
  readonly tpl: ActivityNoticeTpl;
  /** The player's level is too low. */
  readonly defLv: boolean;
}

/** An announced activity: its face, when it begins or ends, and the best that it gives. A tap opens one that runs. */
export class ActivityNoticeCell extends Box<Announced> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._open);
  }

  override set dataSource(notice: Announced) {
    super.dataSource = notice;
    if (!notice) return;
    const { defLv, end, mainTpl, start, tpl, type } = notice;
    this.nodes.imgAD.skin = `ui/banner/${mainTpl.picRes}`;
    this.nodes.labName.text = mainTpl.name;
    const rest = TimerServer.getDownStrBySec2((type === UPCOMING ? start : end) - MyLogicData.data.srvSysMS);
    this.nodes.labTime.text = defLv
      ? StrTools.getLocalText(LEVEL, [mainTpl.openLev])
      : StrTools.getLocalText(type === UPCOMING ? BEGINS : rest ? RESTS : RUNS, [rest]);
    this.nodes.listItem.array = ItemTool.splitAsItems(tpl.awardShow);
  }

  private _open(): void {
    const { defLv, mainTpl, type } = this.dataSource;
    if (type !== UPCOMING && !defLv) SysRef.bottomViewManager.showActivityViewByMainID(mainTpl.mainID, true);
  }
}
