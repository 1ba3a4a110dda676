import { Box } from '#engine';
import { SendMsgTools, StrTools, SysRef, Texts, UITools } from '#game';
import type { Pairing } from './pairing';
import { recordsOf } from './pairing';
import { SubPeriod } from './tournamentRules';
import { WgBattleRecTip } from './WgBattleRecTip';
import { WgBattleVsTip } from './WgBattleVsTip';

/** Two of the schedule. */
export class MatchBox extends Box<Pairing> {
  private _winside = -1;

  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, this._look);
  }

  override set dataSource(pairing: Pairing | null) {
    super.dataSource = pairing;
    const { p1, p2, winside = -1 } = pairing ?? {};
    this._winside = this._isHidden(pairing) ? -1 : winside;
    for (const [side, label, player] of [
      [0, 'labAttackName', p1],
      [1, 'labEnemyName', p2],
    ] as const) {
      this.nodes[label].text = player?.playername || StrTools.getLocalText(Texts.NOBODY_YET);
      const hasWon = this._winside === side;
      UITools.showViewSwitcherByName(this.nodes[`imgPlayer${side}`], this._winside < 0 || hasWon ? 'win' : 'lose');
      this.nodes[`imgLine${side}`].gray = this._winside >= 0 && !hasWon;
    }
  }
  override get dataSource(): Pairing | null {
    return super.dataSource ?? null;
  }

  /** While a round is fought, nobody knows more. */
  private _isHidden(pairing: Pairing | null): boolean {
    const { belongtype = 0, period, roundindex } = pairing?.info ?? {};
    const { wbInfoManager } = SysRef;
    const now = wbInfoManager.getRoundInfo(belongtype);
    return now?.subperiod === SubPeriod.FIGHT && period === wbInfoManager.period && roundindex === now.roundindex;
  }

  private _look(): void {
    const { info, p1, p2 } = this.dataSource ?? {};
    if (!info) return;
    const fightids = recordsOf(info);
    if (!p1 || !p2) SendMsgTools.messageLocalText(Texts.NO_PAIR_YET);
    else if (this._winside < 0 || !fightids.length)
      WgBattleVsTip.getMe().open({ ...this.dataSource, winside: this._winside });
    else {
      const [left, right] = info.playerinfos;
      WgBattleRecTip.getMe().open({ p1: left, p2: right, fightids, info });
    }
  }
}
