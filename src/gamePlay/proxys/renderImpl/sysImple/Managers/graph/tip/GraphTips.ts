/*
 * Shows level, score, attributes and skills of one inscription, and the operations that suit it.
 * openIndex and openHideBtn store how the tip was reached before they open it; renderInfo picks
 * the buttons by that, and afterClose resets it. Opened plainly, the tip treats the inscription as
 * standing in no cell. The buttons either send a request or close the tip and lead on to another
 * panel.
 */
import { AttrType, Framework, QualityType, SkillTpl, StrTools, SysRef, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { mingwentipsUI } from '#views';
import { readInscription } from '../GraphStock';
import { skillsOf } from '../graphRules';
import type { Inscription } from '../Inscription';
import { GraphResolveTip } from './GraphResolveTip';
import { GraphUpTip } from './GraphUpTip';

const WHITE = '#EDEEF0';

/** Explains an inscription, and offers what can be done with it. */
export class GraphTips extends TipsBase<mingwentipsUI, Inscription> {
  /** The cell that it stands in; -1 for none. */
  private _index = -1;
  /**
   * Set for inscriptions that are only to be looked at.
   */
  private _hideBtn = false;

  constructor() {
    super(mingwentipsUI);
  }

  openIndex(info: Inscription, index: number): void {
    // The index must be set before opening, because renderInfo reads it.
    this._index = index;
    this.open(info);
  }

  openHideBtn(info: Inscription): void {
    this._hideBtn = true;
    this.open(info);
  }

  /** One on a shelf, among gifts or on somebody else's page. */
  openItem(baseId: number): void {
    // An unknown baseId opens nothing.
    const info = readInscription(baseId);
    if (info) this.openHideBtn(info);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnAct, btnDrop, btnTake, btnUP } = this._ui;
    btnAct.on('click', this, () => this._goTo(() => GraphResolveTip.getMe().open(this._info)));
    btnUP.on('click', this, () => this._goTo(() => GraphUpTip.getMe().open(this._info)));
    btnDrop.on('click', this, () => {
      // The request comes before closing, since afterClose sets _index back to -1.
      SysRef.graphMan.reqSet(this._index, this._info.onlyId);
      this.closeMe();
    });
    btnTake.on('click', this, () => {
      // Copied first for the same reason: after closeMe the field no longer names the cell.
      const cell = this._index;
      this.closeMe();
      SysRef.graphMan.openOper(this._info, cell);
    });
  }

  protected override renderInfo(): void {
    const { _index, _info, _ui } = this;
    const { baseInfo, onlyId, tpl } = _info;
    // A skill without a template at that level is dropped, so it adds neither text nor score.
    const skills = skillsOf(tpl).flatMap(({ dwBaseId, dwLevel }) => SkillTpl.queryByIDNLevel(dwBaseId, dwLevel) ?? []);
    // The score is that of the attributes plus the bonus of each skill: 120 with bonuses of 30 and
    // 50 makes 200.
    const power = AttrType.getCPByAttrs(tpl.attrArr) + skills.reduce((sum, { bonusCP }) => sum + bonusCP, 0);
    _ui.imgQuality.skin = QualityType.getTipHead(baseInfo.quality);
    _ui.boxIcon.canOperate = false;
    _ui.boxIcon.dataSource = { dwBaseId: _info.baseId, dwCount: 1 };
    // In debug mode the name of an owned inscription is followed by its id.
    _ui.labName.text = Framework.getMe().isDebug && onlyId ? `${baseInfo.name}${onlyId}` : baseInfo.name;
    _ui.labName.color = QualityType.getPaleColor(baseInfo.quality);
    _ui.labLev.text = `${tpl.lev}`;
    // A score that rounds to 0 gives way to the template's rank.
    _ui.labCP.text = groupDigits(Math.round(power) || tpl.rank);
    _ui.listAttr.array = tpl.attrArr;
    _ui.listSkill.array = skills.map(({ effDesc, name }) => ({ name, desc: StrTools.formatHTML(effDesc, WHITE, 22) }));
    _ui.boxAttr.visible = tpl.attrArr.length > 0;
    _ui.boxSkill.visible = skills.length > 0;
    // An inscription without an onlyId is not an owned one, so it gets no operations.
    _ui.boxOper.visible = !!onlyId && !this._hideBtn;
    const isInCell = _index >= 0;
    // In a cell it can be taken off or changed; outside it can be resolved. The upgrade button is
    // not switched here and shows in both cases.
    _ui.btnTake.visible = _ui.btnDrop.visible = isInCell;
    _ui.btnAct.visible = !isInCell;
  }

  /**
   * The next opening may come through plain open, which sets neither field, so both must be back
   * at their defaults.
   */
  protected override afterClose(): void {
    this._index = -1;
    this._hideBtn = false;
  }

  /**
   * Closes before the other panel opens. The callbacks read _info after that, so closing must
   * leave it in place.
   */
  private _goTo(open: () => void): void {
    this.closeMe();
    open();
  }
}
