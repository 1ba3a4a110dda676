import type { PointerInput } from '#engine';
import { Tween } from '#engine';
import type { Outcome } from '#game';
import { CombatStatisticsPanel, ContestResult, StrTools } from '#game';
import { juezhanchongtian14UI } from '#views';
import type { MatchResult } from './customizers';
import { JuezhanTpl } from './JuezhanTpl';

const TOTAL = 1642;
const SLIDE = 600;
/** From the left, where the badges of a new grade come in. */
const FROM = 117;

/** How a match ended: points, rank, and the grade, which may be another one now. */
export class JZJCTBattleResult extends ContestResult<juezhanchongtian14UI> {
  protected override readonly extra = 92;
  private _retInfo: MatchResult | null = null;
  private _leaves = false;

  constructor() {
    super(juezhanchongtian14UI);
  }

  /** `back` leads to the arena, `leave` doesn't. */
  showRet(result: MatchResult, outcome: Outcome, back: () => void, leave: () => void): void {
    this._retInfo = result;
    this._leaves = false;
    this.show(outcome, () => (this._leaves ? leave : back)());
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnConfirm.on('click', this, () => {
      this._leaves = true;
      this.closeMe();
    });
  }

  protected override afterOpen(): void {
    super.afterOpen();
    if (this._retInfo) this._renderGrade(this._retInfo);
  }

  protected override mouse_click(event: PointerInput): void {
    if (event.target === this._ui.btnStatistics && this._retInfo)
      CombatStatisticsPanel.getMe().showStatisticses(this._retInfo.fightresult as never);
    else super.mouse_click(event);
  }

  private _renderGrade({ newId, newTmpVal, newVal, oldId }: MatchResult): void {
    const { _ui } = this;
    const [old, row] = [oldId, newId].map((id) => JuezhanTpl.queryByID(id));
    const isSame = oldId === newId;
    _ui.boxLev.visible = isSame;
    _ui.boxUpLev.visible = !isSame;
    if (!row) return;
    const badge = (tpl: JuezhanTpl | null): string => (tpl ? `icon/${tpl.icon}` : '');
    _ui.labTotalPoints.text = StrTools.getLocalText(TOTAL, [newVal]);
    if (isSame) {
      _ui.imgLev.skin = badge(row);
      _ui.labLev.text = row.name;
      _ui.prgDownLev.value = Math.min(1, newTmpVal / row.downPoints);
      return;
    }
    _ui.imgLastLev.skin = badge(old);
    _ui.imgNewLev.skin = badge(row);
    _ui.labLastLev.text = old?.name ?? '';
    _ui.labNewLev.text = row.name;
    Tween.from(_ui.imgNewLev, { x: FROM }, SLIDE);
  }
}
