import type { PointerInput } from '#engine';
import { CoinType, GamePlayTpl, isOwnRole, MyLogicData, SendMsgTools, SysRef, TipsBase, WealthType } from '#game';
import { wushentanzi7UI } from '#views';
import type { Pairing } from './pairing';
import { raceSide } from './raceSide';
import { MOST_BET, Stage, SubPeriod } from './tournamentRules';
import { WgBattleBetTip } from './WgBattleBetTip';

/** Why "31.108" would be refused. */
const Refusal = { NO_COINS: 1, ENOUGH: 7 } as const;

/** Two who meet, with their line-ups. While it is allowed, players bet on one of them. */
export class WgBattleVsTip extends TipsBase<wushentanzi7UI, Pairing> {
  constructor() {
    super(wushentanzi7UI);
  }

  /** Bets are taken for a while only. */
  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '31.105': this.renderInfo });
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const { info, p1, p2, winside } = _info;
    const { wbInfoManager: cup } = SysRef;
    _ui.boxLeft.dataSource = raceSide(p1, 0, winside);
    _ui.boxRight.dataSource = raceSide(p2, 1, winside);
    _ui.imgRound.text = info ? cup.getPeriodText(info.period) : '';
    _ui.imgGrade.text = info ? cup.getRound2(info.roundindex) : '';
    // Its time is told by the page.
    _ui.labbg.visible = false;
    const { betside } = cup.betOn(info?.fightid ?? 0) ?? {};
    const canBet = this._takesBets && betside === undefined;
    const isOwn = [p1, p2].some((player) => !!player && isOwnRole(player.playeronlyid));
    for (const [side, button] of [_ui.btnBet0, _ui.btnBet1].entries()) {
      button.visible = canBet || side === betside;
      button.disabled = !canBet || isOwn;
      button.label = side === betside ? '已押' : '押他胜';
    }
    _ui.labHint.text = canBet
      ? isOwn
        ? '自己的比赛，不能押'
        : `每场三局两胜，押中得${CoinType.getCoinName(WealthType.KR_RANK)}`
      : winside >= 0
        ? '胜负已分'
        : betside === undefined
          ? '现在不能竞猜'
          : '等锣响，看结果';
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    this.tapped(name, { btnBet0: () => this._bet(0), btnBet1: () => this._bet(1) });
  }

  private get _takesBets(): boolean {
    const { info, p1, p2, winside } = this._info;
    const { wbInfoManager: cup } = SysRef;
    const now = info && cup.getRoundInfo(info.belongtype);
    const isNow = now && info.period === cup.period && info.roundindex === now.roundindex;
    return !!isNow && !!p1 && !!p2 && winside < 0 && cup.period >= Stage.GROUPS && now.subperiod === SubPeriod.BET;
  }

  /** The upper one can be the fight's right player. */
  private _bet(shown: number): void {
    const { info, p1, p2 } = this._info;
    const backed = shown ? p2 : p1;
    if (!info || !backed) return;
    const count = MyLogicData.data.wealth.getNumByType(WealthType.KR_RANK);
    const max = Math.min(count, GamePlayTpl.queryValueByID(MOST_BET));
    const isEnough = SysRef.wbInfoManager.hasBetEnough(info);
    if (isEnough || !max) {
      SendMsgTools.msgByOper('31.108', isEnough ? Refusal.ENOUGH : Refusal.NO_COINS);
      return;
    }
    const side = info.playerinfos.findIndex(({ playeronlyid }) => `${playeronlyid}` === `${backed.playeronlyid}`);
    const entry = { fightid: info.fightid, winside: -1, info };
    SysRef.wbInfoManager.setSimple(entry);
    WgBattleBetTip.getMe().showPanel({ max, count, name: backed.playername, fightid: info.fightid, side });
  }
}
