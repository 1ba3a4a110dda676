import { AutoHuntingTpl, MyLogicData, StrTools, Texts, TimerCountMode, TimerServer, TplTable } from '#game';
import type { pbAdventureInfo } from '#netData';
import { ExpTpl } from '#src/game/resource/pattern/resource/templates/ExpTpl';
import { PfApi } from '#src/pf/PfApi';
import type { zhandou3UI } from '#views';
import { timeToLearn } from './huntRules';

const BOSS_IN = 2524; // 首领挑战：[mm]:[ss]

/** The way to the boss of a stage. Who is too weak sees how long to hunt for the level that it needs. */
export class BossButton {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');
  /** Experience from this level to that of the boss. */
  private _lockNeedExp = 0;
  private _stageTpl: AutoHuntingTpl | null = null;

  constructor(private readonly _hud: zhandou3UI) {
    this._timer.timerListener = (rest) => this.tipChlgTime(rest);
  }

  renderStageInfo(info: pbAdventureInfo): void {
    const { btnChlg, btnTower, imgChlg, imgStrategy } = this._hud;
    const row = AutoHuntingTpl.queryByID(info.curroundindex);
    this._stageTpl = row;
    this._timer.stopCount();
    imgChlg.visible = imgStrategy.visible = false;
    btnChlg.disabled = true;
    btnChlg.label = '';
    const isOver = info.curroundindex === info.finishedroundindex;
    btnTower.visible = isOver;
    if (!row) return;
    if (isOver) btnChlg.label = StrTools.getLocalText(Texts.CLEARED);
    else if (MyLogicData.getLevel() < row.bossChlgLev) {
      btnChlg.label = StrTools.getLocalText(Texts.OPENS_AT_LEVEL, [row.bossChlgLev]);
      imgStrategy.visible = PfApi.getMe().canPay();
      this._lockNeedExp = getExpToUnLockLv(row.bossChlgLev);
    } else this._timer.startCount(Math.max(0, 1000 * (info.elitetick - MyLogicData.data.srvSysSec)));
  }

  /** How long the player must hunt on; `gathered` ms wait in the chest, and `expAddRate` is what privileges add. */
  renderStrategy(gathered: number, expAddRate: number): void {
    const { boxUpLv, imgStrategy, labNeedHuntTime, labUpTip, labUpgradeStrategy } = this._hud;
    if (!imgStrategy.visible || !this._stageTpl) return;
    const exp = this._lockNeedExp - MyLogicData.data.wealth.curExp;
    const needed = timeToLearn(exp, this._stageTpl.expEff * expAddRate, gathered);
    boxUpLv.visible = labUpgradeStrategy.visible = needed > 0;
    labUpTip.visible = needed === 0;
    if (needed) labNeedHuntTime.text = TimerServer.formatByMiniSec('[hour]:[mm]:[ss]', needed, true);
  }

  /** The boss shows itself in so many ms. */
  private tipChlgTime(rest: number): void {
    const { btnChlg, imgChlg } = this._hud;
    imgChlg.visible = rest === 0;
    btnChlg.disabled = rest > 0;
    btnChlg.label = rest ? TimerServer.formatSeconds(StrTools.getLocalText(BOSS_IN), rest) : '';
  }
}

function getExpToUnLockLv(level: number): number {
  const steps = TplTable.getTbl(ExpTpl)
    .getAll()
    .filter((step) => step.level >= MyLogicData.getLevel() && step.level < level);
  return steps.reduce((sum, { lvlUpExp }) => sum + lvlUpExp, 0);
}
