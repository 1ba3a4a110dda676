/*
 * Shows what the next level of an inscription brings and costs, and sends the upgrade request.
 * Each drawing looks the inscription up again by its id, so after an upgrade the same dialog goes
 * on with the new level. Events for inscriptions, bag items and wealth all redraw it, because the
 * costs and the button depend on each of them.
 */
import { SkillTpl, StrTools, SysRef, TipsBase } from '#game';
import { mingwen3UI } from '#views';
import { GraphTpl } from '../GraphTpl';
import { skillsOf } from '../graphRules';
import type { Inscription } from '../Inscription';

/** Raises an inscription to the next level, for materials and further ones of it. */
export class GraphUpTip extends TipsBase<mingwen3UI, Inscription> {
  constructor() {
    super(mingwen3UI);
  }

  protected override initManager(): void {
    this.followOpen({ refreshgraph: this.refresh, itemCmdUpdateBagItem: this.refresh, updateBagWealth: this.refresh });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnUp.on('click', this, () => SysRef.graphMan.reqUpgrade(this._info.onlyId));
  }

  protected override renderInfo(): void {
    const { graphMan } = SysRef;
    const info = graphMan.getInfo(this._info.onlyId);
    // The inscription may be gone by the time of a redraw; there is nothing left to raise then.
    if (!info) {
      this.closeMe();
      return;
    }
    const { _ui } = this;
    const { tpl } = info;
    // gid2 leads to the next level's template; null means that the highest is reached.
    const next = GraphTpl.queryByGid(tpl.gid2);
    // Copies have the same baseId, which includes the level's template, and the inscription itself
    // doesn't count as its own material.
    const copies = graphMan.getUnequips(-1).filter((one) => one.baseId === info.baseId && one.onlyId !== info.onlyId);
    _ui.boxNow.dataSource = { dwBaseId: tpl.gid, dwCount: 1 };
    _ui.boxNext.visible = _ui.imgArrow.visible = _ui.boxCost.visible = next !== null;
    if (next) _ui.boxNext.dataSource = { dwBaseId: next.gid, dwCount: 1 };
    // Reads like "name 3 → 4", or "name 5" at the highest level.
    _ui.labName.text = `${info.baseInfo.name} ${tpl.lev}${next ? ` → ${next.lev}` : ''}`;
    // Without a next level the map is empty, and each attribute below gets -1 for having no next
    // value.
    const growth = new Map(next?.attrArr.map(({ type, value }) => [type, value]));
    _ui.listAttr.array = tpl.attrArr.map((attr) => ({ ...attr, nextValue: growth.get(attr.type) ?? -1 }));
    // The list grows with its rows: cells of 36 with a gap of 4 make 120 for three attributes.
    _ui.listAttr.height = _ui.listAttr.array.length * (_ui.listAttr.cellHeight + _ui.listAttr.spaceY);
    // The skill text is that of the next level as long as there is one.
    _ui.labSkill.innerHTML = skillText(next ?? tpl);
    _ui.labMax.visible = !next;
    this._showCosts(tpl, copies.length);
    // Copies and the other costs must both suffice: with an ownCost of 2, a single copy keeps the
    // button disabled.
    _ui.btnUp.disabled = !next || copies.length < tpl.ownCost || !graphMan.isAchieveByTpl(tpl);
  }

  private _showCosts(tpl: GraphTpl, copies: number): void {
    const { costCoin, costItem, labOwn } = this._ui;
    const [item, count] = GraphTpl.getCostItem(tpl.costItem);
    const [coin, amount] = GraphTpl.getCostCoin(tpl.costCoin);
    // A template may ask for no item or no coin; that cost is hidden and not set.
    costItem.visible = !!item;
    costCoin.visible = !!coin;
    if (item) costItem.setItem({ dwBaseId: item, dwCount: count });
    if (coin) costCoin.setItem({ type: coin, value: amount });
    // Owned against needed, such as 1/2.
    labOwn.text = `${copies}/${tpl.ownCost}`;
  }
}

/**
 * One line for each skill. A skill without a template gives an empty text.
 */
const skillText = (tpl: GraphTpl): string =>
  skillsOf(tpl)
    .map(({ dwBaseId, dwLevel }) => StrTools.formatHTML(SkillTpl.queryByIDNLevel(dwBaseId, dwLevel)?.effDesc ?? ''))
    .join('<br>');
