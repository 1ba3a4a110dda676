/*
 * Tracks which looks the player has and which one is worn, and asks the server to activate or wear
 * one. Message 3.126 replaces the whole state; getRoleSkinData joins it with the table and the bag
 * for the list, the main window and the red dots. The buttons only send requests, and the state
 * changes when the server answers. The chosen look is remembered by id, which carries it through
 * redraws.
 */
import { timer } from '#engine';
import type { AttrPair } from '#game';
import {
  AttrType,
  CardTool,
  Keepsakes,
  ManagerBase,
  MyLogicData,
  neighboursOf,
  QueryTools,
  RDBinder,
  SysRef,
  TplTable,
  UITools,
  ZhuJueWaiXianTpl,
} from '#game';
import type { stGodWeaponFeatureInfo } from '#netData';
import { zhujuepifuUI } from '#views';

const ROLE_DOT = 7;
const LOOKS_DOT = 700004;
/** What everybody has from the first day. */
const COMMON: readonly number[] = [1, 2];

const neighbours = neighboursOf<{
  readonly relicFashionActPanel?: { showActived(look: ZhuJueWaiXianTpl): void };
}>();

/** A look of the main character. */
export interface RoleLook {
  readonly tpl: ZhuJueWaiXianTpl;
  readonly attr: readonly AttrPair[];
  readonly act: boolean;
  readonly used: boolean;
  /** The bag has what activates it. */
  readonly tip: boolean;
}

/** The looks of the player's main character: each strengthens all heroes, and one is worn. */
export class ZhuJueSkin extends ManagerBase<zhujuepifuUI> {
  /**
   * Keyed by look id. It is replaced by a new map and not changed in place, so _told can compare
   * old and new.
   */
  private _states: ReadonlyMap<number, stGodWeaponFeatureInfo> = new Map();
  private _chosen = 0;

  constructor() {
    super(zhujuepifuUI);
  }

  protected override initManager(): void {
    super.initManager();
    CardTool.bindBounsAttrByID(() => AttrType.combineAttrs([], this._given));
    Keepsakes.bind((item) => this._has(item));
    const check = (): void => timer.callLater(this, this.checkTip);
    this.follow({ '3.126': ({ infos }) => this._told(infos), '2.47': check, '3.2': check });
    this.followOpen({ itemCmdUpdateBagItem: this._render });
  }

  // --- What others ask
  /** The look that is worn: of those who have chosen none, a man's or a woman's. */
  get modelId(): number {
    // An entry counts as worn if its dwGwId is not 0 and the table knows its id. Without one, sex
    // decides: 0 gives look 1 and 1 gives look 2, both in COMMON.
    const worn = [...this._states.values()].find(({ dwGwId, nId }) => dwGwId && ZhuJueWaiXianTpl.queryByID(nId));
    return worn?.nId ?? MyLogicData.sex + 1;
  }
  isAct(id: number): boolean {
    return COMMON.includes(id) || this._states.has(id);
  }
  /** The look that this item brings, or the item itself. */
  private _has(item: number): boolean {
    const look = TplTable.getTbl(ZhuJueWaiXianTpl)
      .getAll()
      .find(({ costItem }) => costItem[0] === item);
    // An item that brings no look gives false, even if the bag holds it. Once the look is active
    // the item need not be there any more.
    return !!look && (this.isAct(look.id) || QueryTools.getItemCountByID(item) > 0);
  }
  getRoleSkinData(): RoleLook[] {
    const { modelId } = this;
    return TplTable.getTbl(ZhuJueWaiXianTpl)
      .getAll()
      .map((tpl) => {
        // Missing parts of the cost count as 0, and item 0 rules out a tip. With a count of 5,
        // having 4 in the bag is not enough.
        const [item = 0, count = 0] = tpl.costItem;
        const act = this.isAct(tpl.id);
        const tip = !act && item > 0 && QueryTools.getItemCountByID(item) >= count;
        return { tpl, attr: tpl.attr, act, used: tpl.id === modelId, tip };
      })
      .sort((a, b) => a.tpl.sort - b.tpl.sort);
  }

  // --- The page
  protected override initPanel(): void {
    const { _ui } = this;
    _ui.listSkin.on('select', this, this._showChosen);
    _ui.btnAct.on('click', this, () => this.sendRpcNotice('3.124', { nId: this._look.tpl.id }));
    _ui.btnWear.on('click', this, () => this.sendRpcNotice('3.125', { nId: this._look.tpl.id }));
  }

  protected override afterOpen(): void {
    // Set before the render, which turns this id into the selected index, so the page opens on the
    // worn look.
    this._chosen = this.modelId;
    this._render();
    const { listSkin } = this._ui;
    const ready = listSkin.array.findIndex(({ tip }) => tip);
    // A look that can be activated is brought into view first; failing that, the selected one.
    UITools.reveal(listSkin, ready < 0 ? listSkin.selectedIndex : ready);
  }

  private get _look(): RoleLook {
    const { array, selectedIndex } = this._ui.listSkin;
    // With nothing selected the index is -1 and the first look is taken. The list must not be
    // empty.
    return array[Math.max(0, selectedIndex)];
  }

  private _render(): void {
    const { listSkin } = this._ui;
    const looks = this.getRoleSkinData();
    listSkin.array = looks;
    listSkin.selectedIndex = looks.findIndex(({ tpl }) => tpl.id === this._chosen);
    this._showChosen();
  }

  private _showChosen(): void {
    const { _ui } = this;
    // _look reads an entry without a check, so an empty list has to stop here.
    if (!_ui.listSkin.array.length) return;
    const { act, attr, tip, tpl, used } = this._look;
    this._chosen = tpl.id;
    _ui.imgFigure.resID = `tall_${tpl.iconId}.webp`;
    _ui.labName.text = tpl.name;
    _ui.listAttr.array = attr;
    _ui.labNil.visible = !attr.length;
    _ui.btnAct.visible = tip;
    _ui.btnWear.visible = act && !used;
    // The label appears where neither button does: for the worn look, or for one that is neither
    // owned nor ready.
    _ui.labState.visible = used || (!act && !tip);
    _ui.labState.text = used ? '穿着中' : tpl.condition;
  }

  private _told(infos: readonly stGodWeaponFeatureInfo[]): void {
    const before = this._states;
    // Ids without a table row are dropped before anything is compared or announced.
    this._states = new Map(infos.filter(({ nId }) => ZhuJueWaiXianTpl.queryByID(nId)).map((info) => [info.nId, info]));
    // Nothing counts as new if the map was empty, so the first full list is not announced. Later,
    // going from 1 to 1 and 4 gives 4; of several new ids the first is taken.
    const fresh = before.size > 0 && [...this._states.keys()].find((id) => !before.has(id));
    SysRef.zhujue.strengthChanged();
    timer.callLater(this, this.checkTip);
    SysRef.zhujue.renderPanel();
    if (!this.isOpen) return;
    this._render();
    const look = fresh && ZhuJueWaiXianTpl.queryByID(fresh);
    if (look) neighbours.relicFashionActPanel?.showActived(look);
  }

  private get _given(): readonly AttrPair[] {
    return [...this._states.keys()].flatMap((id) => ZhuJueWaiXianTpl.queryByID(id)?.attr ?? []);
  }

  checkTip(): void {
    const isDue =
      SysRef.funcopenManager.sysAvailable(SysRef.zhujue.FUN_ID) && this.getRoleSkinData().some((look) => look.tip);
    for (const dot of [ROLE_DOT, LOOKS_DOT]) RDBinder.sendTip(this, dot, isDue);
  }
}
