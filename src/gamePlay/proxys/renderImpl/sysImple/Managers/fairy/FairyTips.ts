import type { GridItem } from '#game';
import { linesOf, onInk, QueryTools, SysRef, showHead, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { xianqitipsUI } from '#views';
import { attrsOf, gradeOf, idOf, levelOf, levelRow, powerOf, renewed } from './artifact';
import { FairyIntenPanel, FairyUpPanel } from './FairyRaise';
import { FairyTpl } from './FairyTpl';

/** Explains a fairy artifact, and offers what can be done with it. */
export class FairyTips extends TipsBase<xianqitipsUI, GridItem> {
  constructor() {
    super(xianqitipsUI);
  }

  /** As cells ask for it. */
  openTips(item: GridItem, _showBtn = true, openByBag = true): void {
    this.open(item, null, openByBag);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnLevel, btnMelt, btnRecast, btnUp } = this._ui;
    const leave = (act: (artifact: GridItem) => void) => (): void => {
      this.closeMe();
      act(this._info);
    };
    const acts = [
      [btnLevel, (artifact: GridItem) => FairyIntenPanel.getMe().open(artifact)],
      [btnUp, (artifact: GridItem) => FairyUpPanel.getMe().open(artifact)],
      [btnRecast, (artifact: GridItem) => SysRef.fairyManager.recast(artifact)],
      [btnMelt, (artifact: GridItem) => SysRef.fairyManager.melt([artifact])],
    ] as const;
    for (const [button, act] of acts) button.on('click', this, leave(act));
  }

  protected override renderInfo(): void {
    const { _info: artifact, _ui } = this;
    const level = levelOf(artifact);
    const grade = gradeOf(artifact);
    const record = QueryTools.readItemTemplate({ ...artifact });
    showHead(_ui, record);
    _ui.labLevel.text = `${level}级${grade ? ` · ${grade}阶` : ''}`;
    _ui.labCp.text = `评分 ${groupDigits(powerOf(artifact))}`;
    _ui.listAttr.array = linesOf(attrsOf(artifact));
    this.fit(_ui.listAttr);
    _ui.labSkill.innerHTML = onInk(levelRow(artifact)?.desc ?? FairyTpl.of(artifact.dwBaseId)?.desc ?? '', 20);
    this.fit(_ui.labSkill);
    _ui.labDesc.innerHTML = onInk(record.baseInfo.desc, 20);
    this.fit(_ui.labDesc);
    const isOwn = idOf(artifact) !== 0 && renewed(artifact) !== null;
    const isInBag = isOwn && SysRef.cardEquipManager.getEquip2(idOf(artifact)) === null;
    _ui.boxOper.visible = this._canOper && isOwn;
    _ui.btnLevel.visible = !FairyIntenPanel.getMe().isHighest(artifact);
    _ui.btnUp.visible = !FairyUpPanel.getMe().isHighest(artifact);
    _ui.btnRecast.visible = level > 0;
    _ui.btnMelt.visible = isInBag;
  }
}
