/*
 * Shows a charm's score, attributes and description, with buttons for what may be done with it.
 * open takes a charm or an item, which it first turns into a charm; openDrawn takes one still to
 * be collected, along with the act that collects it. That act is held in _take and decides which
 * buttons show. While the tip is open, a refresh of bag or heroes looks the charm up again by its
 * id.
 */
import type { Sprite } from '#engine';
import type { GridItem } from '#game';
import { linesOf, onInk, SysRef, showHead, TipsBase } from '#game';
import { groupDigits } from '#src/game/orv/render/sysTools/utils/numberWords';
import { yunshitipsUI } from '#views';
import type { Charm } from './Charm';
import { attrsOf, powerOf, readCharm, TOP_LEVEL } from './Charm';
import { FateDevourTip } from './FateDevourTip';
import { FateEquipTip } from './FateEquipTip';
import { FateUpPanel } from './FateUpPanel';

/** Explains a charm, and offers what can be done with it. */
export class FateTips extends TipsBase<yunshitipsUI, Charm> {
  /** Takes one that a diviner has drawn. */
  private _take: (() => void) | null = null;

  constructor() {
    super(yunshitipsUI);
  }

  openDrawn(charm: Charm, take: () => void): void {
    this._take = take;
    // This must be the base class's open: the one below would clear _take again.
    super.open(charm, null, false);
  }

  /** One that is only an item is explained at its top level, unless it has one. */
  override open(item: Charm | GridItem, attachObj: Sprite | null = null, oper = true): void {
    this._take = null;
    // Only a charm has a row, which tells it from an item. An item whose fateLev is 0 or missing
    // is read at TOP_LEVEL; if that gives null, level 1 is tried, and if that fails too, nothing
    // opens.
    const charm = 'row' in item ? item : readCharm({ baseId: item.dwBaseId, level: item.fateLev || TOP_LEVEL });
    const known = charm ?? readCharm({ baseId: item.dwBaseId, level: 1 });
    if (known) super.open(known, attachObj, oper);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ fateBagRefresh: this._again, petRefresh: this._again });
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnChange, btnDevour, btnGet, btnTakeOff, btnUp } = this._ui;
    // Closes the tip before acting. The charm is read at the click and not when the buttons are
    // bound, so one binding serves whichever charm is shown.
    const leave = (act: (charm: Charm) => void) => (): void => {
      this.closeMe();
      act(this._info);
    };
    btnGet.on(
      'click',
      this,
      leave(() => this._take?.()),
    );
    btnTakeOff.on(
      'click',
      this,
      leave(({ onlyId }) => SysRef.fateManager.reqTakeOff(onlyId)),
    );
    btnChange.on(
      'click',
      this,
      leave((charm) => FateEquipTip.getMe().openCharm(charm)),
    );
    btnDevour.on(
      'click',
      this,
      leave((charm) => FateDevourTip.getMe().openCharm(charm)),
    );
    btnUp.on(
      'click',
      this,
      leave((charm) => FateUpPanel.getMe().open(charm)),
    );
  }

  protected override renderInfo(): void {
    const { _info: charm, _ui } = this;
    const { row } = charm;
    showHead(_ui, charm, row.name);
    _ui.labCp.text = row.isExpProp ? '' : `评分 ${groupDigits(powerOf(charm))}`;
    _ui.listAttr.array = linesOf(attrsOf(charm));
    _ui.boxAttr.visible = _ui.listAttr.array.length > 0;
    this.fit(_ui.listAttr);
    _ui.htmlDesc.innerHTML = onInk(`${row.isExpProp ? row.desc : charm.baseInfo.desc}{br}${row.desc2}`, 20);
    this.fit(_ui.htmlDesc);
    const { store } = SysRef.fateManager;
    // Id 0 is never taken for an owned charm, whatever the store would say.
    const isOwn = Number(charm.onlyId) !== 0 && store.find(charm.onlyId) !== null;
    const isWorn = store.wearerOf(charm.onlyId) !== null;
    const isDrawn = this._take !== null;
    const shown = {
      btnGet: isDrawn,
      btnTakeOff: isWorn,
      btnChange: isWorn,
      btnDevour: !isDrawn && FateDevourTip.canEat(charm),
      btnUp: !isDrawn && row.canUp !== 0,
    };
    for (const [name, visible] of Object.entries(shown)) _ui[name as keyof typeof shown].visible = visible;
    // For a drawn charm the box always shows. Otherwise the charm must be owned, the tip opened
    // with oper, and at least one button visible, so no empty box appears.
    _ui.boxOper.visible = isDrawn || (this._canOper && isOwn && Object.values(shown).includes(true));
  }

  /**
   * Opens again with the fresh charm and the same oper. An id that the store no longer finds
   * closes the tip, while id 0 has nothing to follow and stays open.
   */
  private _again(): void {
    const now = SysRef.fateManager.store.find(this._info.onlyId);
    if (now) this.open(now, null, this._canOper);
    else if (Number(this._info.onlyId)) this.closeMe();
  }
}
