import { Box } from '#engine';
import { EditorImg, Lid, SendMsgTools, SysRef, UITools } from '#game';
import type { ArenaBox } from './ArenaManager';

const GOT = 663; // 奖励已领取

/** A box for so many challenges: a tap claims it, or shows what it holds. */
export class ArenaRankBox extends Box<ArenaBox> {
  private readonly _lid = new Lid();

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnRwd.on('click', this, this._tap);
  }

  override set dataSource(box: ArenaBox) {
    super.dataSource = box;
    if (!box) return;
    const { canGet, hasGet, tpl } = box;
    this.nodes.labCnt.text = `${tpl.cnt}`;
    this.nodes.imgTipRwd.visible = !!canGet && !hasGet;
    const shown = UITools.showViewSwitcherByName(this.nodes.btnRwd, hasGet ? 'open' : 'close');
    if (shown instanceof EditorImg) shown.resID = tpl.resID;
    this._lid.show(this.nodes.btnRwd, tpl, !!hasGet);
  }

  private _tap(): void {
    const { canGet, hasGet, tpl } = this.dataSource;
    if (hasGet) SendMsgTools.messageLocalText(GOT);
    else if (canGet) SysRef.arenaManager.reqRwd();
    else SysRef.arenaManager.renderSelectBox(tpl);
  }
}
