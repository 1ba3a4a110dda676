/*
 * Draws one convoy in the list, with a countdown of its own. New data ends the old countdown and
 * starts another if there is time left; when that runs out, the whole menu is rendered again,
 * which drops the row. A tap hands the convoy to the manager, which looks at it or says why it
 * can't be robbed.
 */
import { Box } from '#engine';
import { FeatureTool, StrTools, SysRef, Texts, TimerCountMode, TimerServer, vipText } from '#game';
import { ResLoader } from '#src/game/resource/loader/ResLoader';
import { secondsLeft } from './lootRules';
import type { EscortInfo } from './RET_ESCORTSIMPLEINFO_CUS';

/** Somebody's convoy in the list. */
export class EscortMenuCell extends Box<EscortInfo> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]', this);

  protected override onAwake(): void {
    super.onAwake();
    this._timer.timerListener = (left, text) => {
      // Ends the count of a row that still runs after the menu was closed.
      if (!SysRef.escortMenu.isOpen) this._timer.stopCount();
      this.nodes.labTime.text = left > 0 ? text : '';
      if (left <= 0) SysRef.escortMenu.renderPanel();
    };
    this.nodes.btnChoose.on('click', this, () => {
      // Looked up again by its owner, since the row may be older than the map. A convoy that has
      // been removed gives null, and the tap does nothing.
      const convoy = this.dataSource && SysRef.escort.getEscoer(this.dataSource.playeronlyid);
      if (convoy) SysRef.escort.approach(convoy);
    });
  }

  override set dataSource(convoy: EscortInfo) {
    super.dataSource = convoy;
    // Comes before the check for null, or a row that is cleared would go on counting for its old
    // convoy.
    this._timer.stopCount();
    if (!convoy) return;
    const { assistname, headframeid, headid, playerlev, playername, playerviplev, quality } = convoy;
    this.nodes.labName.text = playername;
    this.nodes.levl.text = `${playerlev}`;
    this.nodes.labVIPLev.text = vipText(playerviplev);
    this.nodes.labAssistName.text = assistname ? `[${assistname}]` : StrTools.getLocalText(Texts.NONE);
    FeatureTool.setCosPortBorder(this.nodes.border, headframeid);
    this.nodes.imgHead.skin = FeatureTool.getIcon(headid);
    this.nodes.imgPz.skin = ResLoader.getFullResUrl('uiOvCode', `img_qizi${quality}.png`) ?? '';
    this.nodes.btnChoose.disabled = !SysRef.escortMenu.canLoot(convoy);
    const left = secondsLeft(convoy);
    if (left > 0) this._timer.startCount(1000 * left);
  }
}
