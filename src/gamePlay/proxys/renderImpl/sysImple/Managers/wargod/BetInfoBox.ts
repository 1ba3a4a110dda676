import { Box } from '#engine';
import type { WGFFight } from '#game';
import { FeatureTool, GamePlayTpl, StrTools, SysRef, UITools } from '#game';
import type { pbWGFBetFightInfo, pbWGFBetInfo } from '#netData';
import type { GodPlayer } from './pairing';
import { ODDS, WHOLE } from './tournamentRules';
import { WgBattleRecTip } from './WgBattleRecTip';
import { WgBattleVsTip } from './WgBattleVsTip';

/** A bet, and what became of it. */
export interface BetEntry {
  readonly info: pbWGFBetInfo;
  readonly simple: pbWGFBetFightInfo;
  readonly fightinfo?: WGFFight;
  readonly p1?: GodPlayer;
  readonly p2?: GodPlayer;
}

const PLACED = 1425;
const WON = 1426;
const LOST = 1427;
const OPEN = 2;

const recordsOf = ({ recordid }: pbWGFBetFightInfo) => recordid.filter((id) => Number(id));

export class BetInfoBox extends Box<BetEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnLook.on('click', this, this._look);
  }

  override get dataSource(): BetEntry {
    return super.dataSource!;
  }
  override set dataSource(entry: BetEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const { fightinfo, info, simple } = entry;
    // Before it is fought both line-ups can be looked at, afterwards its games.
    const isFought = recordsOf(simple).length > 0;
    this.nodes.btnLook.label = isFought ? '回放' : '对阵';
    this.nodes.btnLook.disabled = !fightinfo && !isFought;
    const { betnum, betside, period, round } = info;
    const { wbInfoManager: cup } = SysRef;
    this.nodes.imgGrade.text = `${cup.getPeriodText(period)} ${cup.getRound2(round)}`;
    const sides = [
      ['Attack', 'border', 'labAttacjScore', simple.attackername, simple.attackerheadid, simple.attackerheadframeid],
      ['Enemy', 'rivalBorder', 'labEermyScroe', simple.enemyname, simple.enemyheadid, simple.enemyheadframeid],
    ] as const;
    const isOpen = simple.winside === OPEN;
    const payout = Math.floor((betnum * GamePlayTpl.queryValueByID(ODDS)) / WHOLE);
    for (const [side, [name, border, score, who, look, frame]] of sides.entries()) {
      FeatureTool.setPortrait(this.nodes[`img${name}Head`], this.nodes[border], look, frame);
      this.nodes[`lab${name}Name`].text = SysRef.othersManager.getPlatformName(who);
      this.nodes[`img${name}Win`].visible = simple.winside === side;
      const isBacked = side === betside && betnum > 0;
      const hasWon = simple.winside === betside;
      const [text, amount] = isOpen ? [PLACED, betnum] : hasWon ? [WON, payout] : [LOST, betnum];
      this.nodes[score].text = isBacked ? StrTools.getLocalText(text, [amount]) : '';
      const mark = this.nodes[`img${name}True`];
      mark.visible = !isOpen && side === betside;
      UITools.showViewSwitcherByName(mark, hasWon ? 'win' : 'lose');
    }
  }

  private _look(): void {
    const { fightinfo, info, p1, p2, simple } = this.dataSource;
    const fightids = recordsOf(simple);
    if (!fightids.length) {
      if (fightinfo) WgBattleVsTip.getMe().open({ p1, p2, info: fightinfo, winside: -1 });
      return;
    }
    const [left, right] = [simple.attackername, simple.enemyname].map((playername) => ({ playername }));
    const { period, round: roundindex } = info;
    WgBattleRecTip.getMe().open({ p1: left, p2: right, fightids, info: { period, roundindex } });
  }
}
