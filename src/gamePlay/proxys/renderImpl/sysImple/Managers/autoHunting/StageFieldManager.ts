import type { InsTpl } from '#game';
import {
  AutoHuntingTpl,
  ChlgFailPanel,
  CombatFieldBase,
  GamePlayTpl,
  MapActType,
  MyLogicData,
  QueryTools,
  SysRef,
} from '#game';
import type { pbQueryFightResultRet } from '#netData';
import { AdventureOptType } from './AdventureOptType';
import { neighbours } from './neighbours';
import { StageSucPanel } from './StageSucPanel';

const GUIDED_LEVEL = 340; // 不高于这一级的玩家战败后有引导
const FAILED_GUIDE = 341; // 战败后的引导
/** How battles go faster. */
const FASTER = 1026;

/** Where the boss of a stage is fought. */
export class StageFieldManager extends CombatFieldBase {
  /** What a beaten newcomer is shown, up to this level. */
  private _failedGuideID = 0;
  private _failedGuideLev = 0;

  override readonly fightAgain = (): void => SysRef.adventureManager.fightBoss();

  protected override initManager(): void {
    super.initManager();
    const { combatChlgManager } = SysRef;
    combatChlgManager.registerChlgField(MapActType.CHAPTER, this);
    combatChlgManager.registerChlgRetListener(MapActType.CHAPTER, this, this.handleChlgRet);
    this.follow({
      // The next boss doesn't come: nothing holds the player here.
      '7.15': ({ opttype, thecode }) => {
        if (opttype === AdventureOptType.AOT_ELITEFIGHT && thecode && !this.combating) this.checkCloseFieldRelative();
      },
    });
  }

  protected override initPanel(): void {
    this._failedGuideID = GamePlayTpl.queryValueByID(FAILED_GUIDE);
    this._failedGuideLev = GamePlayTpl.queryValueByID(GUIDED_LEVEL);
    super.initPanel();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._showHead();
  }

  protected override afterClose(): void {
    super.afterClose();
    SysRef.huntHeadManager.showByCmder(this, false);
  }

  override finishLoading(): void {
    super.finishLoading();
    if (this.isOpen) this._showHead();
  }

  /** It names the stage that the player has reached; a replay may be of another one. */
  private _showHead(): void {
    const { huntHeadManager } = SysRef;
    huntHeadManager.showByCmder(this, this._resReady && !this._isReplay);
    if (huntHeadManager.isOpen) huntHeadManager.renderStageInfo();
  }

  /** The guide of the stage comes first, except in a replay: that may be of another stage. */
  override readyGo(): void {
    const guide = this.isWatched ? 0 : AutoHuntingTpl.queryByID(SysRef.autoHuntingManager.stageID)?.enterGuide;
    pushGuide(guide, () => {
      super.readyGo();
      this._showSpeed();
    });
  }

  /** In their second battle, to those who haven't found it. */
  private _showSpeed(): void {
    if (this.isWatched || SysRef.autoHuntingManager.stageID < 2 || SysRef.combatInfoManager.combatScale > 1) return;
    neighbours.guideManager?.pushGuide(FASTER, false, { forceGuide: true });
  }

  /** Whoever has left it alone for a whole battle wants none of it. */
  private _hideSpeed(): void {
    const { curGuide } = neighbours.guideManager ?? {};
    if (curGuide?.guideID === FASTER && curGuide.step?.hasShown) curGuide.skip();
    else neighbours.guideManager?.removeGuide(FASTER);
  }

  override handleChlgRet(ret: pbQueryFightResultRet, insTpl: InsTpl): void {
    if (ret.thecode !== 0) return;
    this._hideSpeed();
    pushGuide(insTpl.finalGuide, () => this.handleChlgRetCall(ret, insTpl));
  }

  /** Back to the hunt. */
  override checkCloseFieldRelative(): void {
    if (this.isOpen) SysRef.funEntranceManager.changeUI2CombatMode();
  }

  private handleChlgRetCall({ expdetail, items, res, win }: pbQueryFightResultRet, { id }: InsTpl): void {
    if (win) {
      const gains = [...res, ...items].map(({ itemid, itemcount }) =>
        QueryTools.readItemTemplate({ dwBaseId: itemid, dwCount: Number(itemcount) }),
      );
      const { addexp = 0, oldexp = 0, oldlevel = 0 } = expdetail ?? {};
      StageSucPanel.getMe().showInfo(oldlevel, Number(oldexp), Number(addexp), gains, id);
      return;
    }
    ChlgFailPanel.getMe().showPanel(MapActType.CHAPTER, id);
    if (MyLogicData.getLevel() <= this._failedGuideLev) neighbours.guideManager?.pushGuide(this._failedGuideID);
  }
}

/** Goes on after the guide; at once without one. */
function pushGuide(id: number | undefined, cb: () => void): void {
  if (id && neighbours.guideManager)
    neighbours.guideManager.pushGuide(id, false, { cb, isClear: true, forceGuide: true });
  else cb();
}
