import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { guanfuxuanshang4UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { SysRef } from '../../SysRef';
import { UIStage } from '../../UIStage';
import { ItemTool } from '../item/ItemTool';
import { foesOf } from './foes';
import { starsOf } from './starGifts';

/** A stage of a chapter, with three stars to win. */
export interface StarStage {
  readonly chapter: number;
  readonly name: string;
  readonly insID: number;
  readonly power: number;
  /** What the player brings; the power of the main line-up if not given. */
  readonly own?: number;
  readonly firstRwd: string;
  /** What each star asks for. */
  readonly conditions: readonly [string, string, string];
  /** Bits 0 to 2 are the stars, bit 31 says that the first reward was given; null before the first victory. */
  readonly bits: number | null;
  /** No first reward is given today any more: it comes with a victory of another day. */
  readonly waits?: boolean;
}

const MOST = 3;
const FIRST = '首通奖励';
const LATER = '今日首通奖励已领满，改日再胜可得';

/** A stage before its battle: what its stars ask for, who waits there, and what it brings. */
export abstract class StagePanel<S = unknown> extends ManagerBase<guanfuxuanshang4UI> {
  protected _stage!: S;

  constructor() {
    super(guanfuxuanshang4UI);
  }

  protected abstract shownOf(stage: S): StarStage;
  /** Opens the line-up; saving it begins the battle. */
  protected abstract challenge(): void;

  open(stage: S): void {
    this._stage = stage;
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnCha.on('click', this, this.challenge);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { _ui } = this;
    const { bits, chapter, conditions, firstRwd, insID, name, own, power, waits } = this.shownOf(this._stage);
    _ui.labChapterName.text = StrTools.getLocalText(Texts.CHAPTER, [chapter]);
    _ui.labStageName.text = name;
    _ui.labRecCp.text = getCurrencyStr(power);
    _ui.labMyCp.text = getCurrencyStr(own ?? SysRef.cardFormatManager.getCP(0));
    _ui.listCard.array = foesOf(insID).seats;
    _ui.listCon.onRender(this, (cell, i) => {
      const isWon = bits !== null && ((bits >> i) & 1) === 1;
      cell.nodes.star.visible = isWon;
      cell.nodes.stard.visible = !isWon;
    });
    _ui.listCon.array = conditions.map((desc) => ({ desc }));
    const got = bits !== null && bits < 0;
    // Whoever has all stars may still have to come back for the reward.
    const isFull = got && starsOf(bits) >= MOST;
    _ui.boxRwd.visible = !isFull;
    _ui.imgFinal.visible = isFull;
    // There is nothing more to win.
    _ui.btnCha.visible = !isFull;
    _ui.labFirst.text = waits && !got ? LATER : FIRST;
    _ui.listRwd.onRender(this, (cell) => {
      cell.nodes.state.visible = got;
    });
    _ui.listRwd.array = ItemTool.splitAsItems(firstRwd).map((icon) => ({ icon }));
  }
}
