/*
 * Draws a box of the main page and answers taps on it. The manager works out canGet and hasGet;
 * the same pair decides here whether the box beckons and whether a tap claims.
 */
import { Box } from '#engine';
import { SysRef, UITools, YYTweenBeat } from '#game';
import type { TeamArenaCntTpl } from './TeamArenaCntTpl';
import { TeamQuery } from './teamRules';

interface TeamBox {
  readonly tpl: TeamArenaCntTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A box for so many fights: a tap claims it, or shows what it holds. */
export class TeamArenaBoxRwdBox extends Box<TeamBox> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnRwd.on('click', this, this._tap);
  }

  override set dataSource(box: TeamBox) {
    super.dataSource = box;
    if (!box) return;
    const { canGet, hasGet, tpl } = box;
    this.nodes.labCnt.text = `${tpl.cnt}`;
    this.nodes.imgTipRwd.visible = canGet && !hasGet;
    this.nodes.btnRwd.getComponent(YYTweenBeat).exe(canGet && !hasGet);
    UITools.showViewSwitcherByName(this.nodes.btnRwd, hasGet ? 'open' : 'close');
  }

  private _tap(): void {
    const { canGet, hasGet, tpl } = this.dataSource;
    // canGet stays true after a claim, so hasGet must be asked too: a box already claimed or not
    // yet earned shows its contents instead.
    if (canGet && !hasGet) SysRef.sendRpcNotice('31.140', { eType: TeamQuery.CLAIM });
    else SysRef.teamArenaManager.showBox(tpl);
  }
}
