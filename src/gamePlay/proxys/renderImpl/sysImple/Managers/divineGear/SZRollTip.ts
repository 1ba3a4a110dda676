import type { ItemEntry, ItemRecord, ResultLine } from '#game';
import { linesOf, MyLogicData, pairsOf, SysRef, TipsBase } from '#game';
import { shenzhuang5UI } from '#views';
import { skillRow } from './piece';
import { SZOper } from './SZCmd';
import { SZIntenAttrBaseTpl } from './SZIntenAttrBaseTpl';
import { SZTpl } from './SZTpl';

const RECAST = 0;
const SKILL = 1;

/** Rolls the entries or the skill of a piece anew: what came is kept only if the player wants it. */
export class SZRollTip extends TipsBase<shenzhuang5UI, ItemRecord> {
  constructor() {
    super(shenzhuang5UI);
  }

  override beforeOpen(): boolean {
    return SysRef.szManager.isOpenFun(true);
  }
  protected override initPanel(): void {
    super.initPanel();
    const { btnRoll, btnSave, tabRoll } = this._ui;
    tabRoll.on('select', this, this.renderInfo);
    btnRoll.on('click', this, this._roll);
    btnSave.on('click', this, () =>
      SysRef.szManager.send(this._isSkill ? SZOper.SAVE_SKILL : SZOper.SAVE_RECAST, this._info.i64Id),
    );
  }

  private get _isSkill(): boolean {
    return this._ui.tabRoll.selectedIndex === SKILL;
  }
  private get _costs(): readonly ItemEntry[] {
    const row = SZTpl.queryByID(this._info.dwBaseId);
    if (!row) return [];
    return this._isSkill ? [...row.randCostItem, ...row.randCostCoin] : [...row.redoCostItem, ...row.redoCostCoin];
  }

  protected override renderInfo(): void {
    const { _costs: costs, _info: piece, _isSkill: isSkill, _ui } = this;
    if (!piece) return;
    const canRoll = isSkill ? !!SZTpl.queryByID(piece.dwBaseId)?.isRand : true;
    const entries = (ids: readonly number[] = []): ResultLine[] =>
      linesOf(SZIntenAttrBaseTpl.getAttrArrByInfo({ swattrid: ids, swhislev: piece.swhislev }));
    const [old, now] = isSkill
      ? [skillLines(piece.swskillinfo), skillLines(piece.szSkill2)]
      : [entries(piece.swattrid), piece.swrefinepreview ? entries(piece.swattridpreview) : []];
    _ui.icnThing.canOperate = false;
    _ui.icnThing.dataSource = piece;
    _ui.labThing.text = piece.baseInfo.name;
    _ui.listPairs.array = pairsOf(old, now);
    _ui.labClosed.text = canRoll ? '' : '品阶再高一些，才会生出技能';
    _ui.btnRoll.visible = canRoll;
    _ui.btnRoll.label = isSkill ? '感悟' : '重铸';
    _ui.btnSave.visible = now.length > 0;
    for (const i of [0, 1] as const) {
      _ui[`cost${i}`].visible = canRoll && i < costs.length;
      if (costs[i]) _ui[`cost${i}`].setItem(costs[i]);
    }
  }

  private _roll(): void {
    if (MyLogicData.isNotEnough(this._costs, true)) return;
    if (this._isSkill) SysRef.szManager.reqRandSill(this._info.i64Id);
    else SysRef.szManager.reqRoll(this._info.i64Id);
  }

  protected override afterOpen(): void {
    if (this._ui.tabRoll.selectedIndex < 0) this._ui.tabRoll.selectedIndex = RECAST;
    super.afterOpen();
  }
}

function skillLines(info = 0): ResultLine[] {
  const skill = skillRow(info);
  return skill ? [{ key: skill.id, name: skill.name, value: skill.level, words: `${skill.level}级` }] : [];
}
