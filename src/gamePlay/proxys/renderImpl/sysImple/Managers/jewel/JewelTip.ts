import type { GridItem } from '#game';
import { CardTool, linesOf, MessageBox, onInk, QueryTools, StrTools, SysRef, showHead, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { yibaotipsUI } from '#views';
import { JewelIntenTpl } from './JewelIntenTpl';
import { JewelRedoManager } from './JewelRedoManager';
import { JewelTpl } from './JewelTpl';
import type { Treasure } from './Treasure';
import { asTreasure, attrsOf, backOf, ownTreasure, powerOf, skillOf } from './Treasure';

const RESOLVE = 63412000; // 分解后得到&0&，异宝不再回来。确定吗？
const TREASURES = 49;

/** Explains a treasure, and offers what can be done with it. */
export class JewelTip extends TipsBase<yibaotipsUI, Treasure> {
  constructor() {
    super(yibaotipsUI);
  }

  /** As cells ask for it. */
  openTips(item: GridItem, _showBtn = true, openByBag = true): void {
    this.open(asTreasure(item), null, openByBag);
  }

  /** The one that belongs to a hero of the player. */
  openOwn(onlyId: number): void {
    const card = CardTool.getCard(onlyId);
    const own = card && ownTreasure(card);
    if (own) this.open(own);
  }

  openTreasure(treasure: Treasure): void {
    this.open(treasure);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    const leave = (act: (treasure: Treasure) => void) => (): void => {
      const { _info: treasure } = this;
      this.closeMe();
      act(treasure);
    };
    _ui.btnRaise.on(
      'click',
      this,
      leave((treasure) => SysRef.jewIntensMan.open(treasure)),
    );
    _ui.btnGrade.on(
      'click',
      this,
      leave((treasure) => SysRef.jewUpgradeMan.open(treasure)),
    );
    _ui.btnRedo.on(
      'click',
      this,
      leave((treasure) => JewelRedoManager.getMe().open(treasure)),
    );
    _ui.btnResolve.on('click', this, leave(resolve));
  }

  protected override renderInfo(): void {
    const { _info: treasure, _ui } = this;
    const row = JewelTpl.queryByID(treasure.dwBaseId);
    const record = QueryTools.readItemTemplate({ ...treasure });
    showHead(_ui, record);
    // Whoever wears it may have less of it.
    const camp = CardTool.getCard(treasure.onlyId)?.Camp;
    _ui.labCp.text = `评分 ${groupDigits(powerOf(treasure, camp))}`;
    _ui.labLevel.text = `${treasure.param1}级${treasure.param2 ? ` · ${treasure.param2}阶` : ''}`;
    _ui.listAttr.array = linesOf(attrsOf(treasure, camp));
    this.fit(_ui.listAttr);
    const skill = skillOf(treasure);
    _ui.labSkill.innerHTML = onInk(skill ? `{c:#FFD16D ${skill.name}}{br}${skill.effDesc}` : (row?.buffDesc ?? ''), 20);
    this.fit(_ui.labSkill);
    _ui.labDesc.innerHTML = onInk(`${record.baseInfo.desc}{br}${row?.desc ?? ''}`, 20);
    this.fit(_ui.labDesc);
    const isOwned = CardTool.getCard(treasure.onlyId) !== null && SysRef.funcopenManager.sysAvailable(TREASURES);
    const isInBag = !isOwned && treasure.itemId !== 0 && this._canOper;
    const isHigh = !JewelIntenTpl.of(treasure.dwBaseId, treasure.param1 + 1);
    _ui.btnRaise.visible = isOwned && !isHigh;
    _ui.btnGrade.visible = isOwned && isHigh;
    _ui.btnRedo.visible = isOwned && (treasure.param1 > 0 || treasure.param2 > 0);
    _ui.btnResolve.visible = isInBag;
    _ui.boxOper.visible = isOwned || isInBag;
  }
}

function resolve(treasure: Treasure): void {
  const { dwBaseId, itemId } = treasure;
  const gains = CardTool.addItem(JewelTpl.queryByID(dwBaseId)?.backItem ?? [], backOf(treasure)).map(
    (item) => `${QueryTools.getQuantityOfItems(item.dwBaseId).name}×${item.dwCount}`,
  );
  MessageBox.showMsg(StrTools.getLocalText(RESOLVE, [gains.join('、')]), () =>
    SysRef.sendRpcNotice('3.108', { itemonlyids: [itemId] }),
  );
}
