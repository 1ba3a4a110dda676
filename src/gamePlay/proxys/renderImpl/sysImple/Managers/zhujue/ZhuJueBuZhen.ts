/*
 * Lets the player choose and order up to three arts for a line-up, on behalf of the editor that
 * called openWithInfo. The slot map here is the working copy: taps on the list go through
 * addDaofa, drags through checkDragBox, and both end in _set, which hands all slots to the editor
 * and redraws. Server news comes in by refreshData and replaces the map. Slots open by player
 * level, and the lock table must be filled before slots are drawn or placed into.
 */
import type { Sprite } from '#engine';
import { faultText, Rectangle } from '#engine';
import type { ZhuJueDaofaTpl } from '#game';
import {
  CardFormatManager,
  FeatureTool,
  ManagerBase,
  MessageBox,
  MessageBoxCostA,
  MyLogicData,
  NetUtils,
  SaveDataEnum,
  SendMsgTools,
  ServerDate,
  StrTools,
  SysRef,
  Texts,
  UIStage,
  ZhuJueWaiXianTpl,
} from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';
import { zhujue2UI } from '#views';
import { slotLevels } from './artSlots';
import { comboQuestion, lacksHeroes } from './comboHeroes';
import type { DaoArt } from './DaoArts';

/** From one slot to the next. */
const BOX_H = 100;
const NO_PLACE = 1634; // 没有空余的道法位
const NOT_TODAY = 1643; // 今日不再提示
const slots = ['pos1', 'pos2', 'pos3'] as const;

type Slot = (typeof slots)[number];
/**
 * An absent slot and a 0 both mean empty.
 */
type SlotMap = Readonly<Partial<Record<Slot, number>>>;

/** Why an art isn't free: another team has it (4), or the mode forbids it (3). */
interface Taken {
  readonly id: number;
  readonly teamId: number;
  readonly state: number;
  readonly reson: string;
}

/** The editor whose line-up it is. */
interface Editor {
  getSaveDaoFa(): readonly Taken[];
  /**
   * Optional: for an editor without it, no art counts as forbidden.
   */
  isJinDaofa?(sign: number): boolean;
  /** Another team of the group loses it. */
  takeDaofa?(sign: number): void;
  /**
   * Called for each of the three positions, counted from 0, on every change; an empty slot comes
   * with id 0 or undefined.
   */
  freshSaveDaoFa(slot: { readonly id?: number } | null, position: number): void;
}

interface Lock {
  readonly isLock: boolean;
  /** The level that opens it. */
  readonly num: number;
}

export interface ArtSlot extends Lock {
  readonly tpl: ZhuJueDaofaTpl | null;
  readonly id: number;
  readonly index: number;
}

/** One of the player's arts, as it stands to the line-up. */
export interface OwnArt extends DaoArt {
  readonly index: number;
  readonly isAdd: boolean;
  readonly isJinDaofa: boolean;
  readonly taken: Taken | null;
}

/** The arts that go into battle with a line-up: it lies over the line-up's editor. */
export class ZhuJueBuZhen extends ManagerBase<zhujue2UI> {
  /**
   * Keyed by slot name. Its entries are spread into each ArtSlot, so a slot's lock and level come
   * from here.
   */
  _lockCondition: Readonly<Record<string, Lock>> = {};
  private _manager: Editor | null = null;
  private _godweaponindex: SlotMap = {};
  private _godweaponFeature = 0;
  private _myDowActArr: readonly OwnArt[] = [];
  private _carried: { readonly cell: Sprite; readonly index: number; readonly y: number } | null = null;

  constructor() {
    super(zhujue2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '2.47': this.resetLockCondition, masterLevelChange: this.resetLockCondition });
  }

  // --- What editors ask
  openWithInfo(editor: Editor, arts: SlotMap | null, look = -1): void {
    this._manager = editor;
    // Spreading null gives an empty map, so a line-up without arts needs no special case.
    this._godweaponindex = { ...arts };
    // Only a negative look falls back to the model worn now; 0 is kept as given.
    this._godweaponFeature = look < 0 ? SysRef.zhujueSkin.modelId : look;
    this.openMe();
  }

  /** The server has told of the line-ups. */
  refreshData(arts: SlotMap, look: number): void {
    this._godweaponindex = { ...arts };
    this._godweaponFeature = look;
    // A closed panel just stores the data, because afterOpen draws it later.
    if (this.isOpen) this._render();
  }

  resetLockCondition(): void {
    const level = MyLogicData.getLevel();
    // A slot with level 30 is locked at 29 and open at 30. This only rebuilds the table and
    // redraws nothing.
    this._lockCondition = Object.fromEntries(
      slots.map((slot, i) => [slot, { isLock: level < slotLevels[i], num: slotLevels[i] }]),
    );
  }

  getIsAdd(sign: number): boolean {
    return slots.some((slot) => this._godweaponindex[slot] === sign);
  }

  // --- The panel
  override beforeOpen(): boolean {
    // Refuses to open unless some line-up editor is open.
    return super.beforeOpen() && CardFormatManager.openingCardFormatmanager !== null;
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnSkin.on('click', this, () => this._leaveFor(() => SysRef.zhujueSkin.openMe()));
    _ui.listAddDow.array = this._slots;
    for (const [index, cell] of _ui.listAddDow.cells.entries()) {
      cell.on('mousedown', this, () => this._lift(cell, index));
      cell.on('dragend', this, this._drop);
    }
  }

  /** Opens a screen that closes the editor. */
  private _leaveFor(go: () => void): void {
    const { openingCardFormatmanager: editor } = CardFormatManager;
    // Closes this panel before the other screen opens. With an editor open, the whole step is
    // handed to it instead of being run here.
    const leave = (): void => {
      this.closeMe();
      go();
    };
    if (editor) editor.leaveFor(leave);
    else leave();
  }

  protected override afterOpen(): void {
    // Has to come before _render, which copies the locks into the slots.
    this.resetLockCondition();
    this._render();
  }

  private get _slots(): ArtSlot[] {
    return slots.map((slot, index) => {
      const sign = this._godweaponindex[slot] ?? 0;
      // A sign that the store doesn't know gives a null tpl and id 0, so the slot is drawn as
      // empty.
      const tpl = SysRef.zhujue._daofaInfo[sign]?.tpl ?? null;
      return { ...this._lockCondition[slot], tpl, id: tpl ? sign : 0, index };
    });
  }

  private _render(): void {
    const { _ui } = this;
    // Walks a copy, so that models leaving the children while being destroyed can't upset the
    // loop.
    for (const model of [..._ui.boxModel.children]) model.destroy();
    const look = ZhuJueWaiXianTpl.queryByID(this._godweaponFeature);
    if (look) _ui.boxModel.addChild(FeatureTool.getUIModel(look.iconId));
    _ui.listAddDow.array = this._slots;
    this.renderMyDow();
  }

  /** Those that stand in the line-up first, those that it forbids last. */
  renderMyDow(): void {
    const { _manager: editor, _ui } = this;
    const taken = editor?.getSaveDaoFa() ?? [];
    // Only activated arts are listed. Being forbidden outweighs standing in the line-up, so a
    // forbidden art that is placed still sorts behind a free one of the lowest quality; then come
    // higher quality and lower sign. The index is set after sorting, because addDaofa and
    // onAddDaofaClick look arts up by it. An entry with state 0 doesn't count as taken.
    this._myDowActArr = Object.values(SysRef.zhujue._daofaInfo)
      .filter(({ act }) => act)
      .map((art) => ({
        ...art,
        index: 0,
        isAdd: this.getIsAdd(art.sign),
        isJinDaofa: editor?.isJinDaofa?.(art.sign) ?? false,
        taken: taken.find(({ id, state }) => id === art.sign && state) ?? null,
      }))
      .sort(
        (a, b) =>
          Number(a.isJinDaofa) - Number(b.isJinDaofa) ||
          Number(b.isAdd) - Number(a.isAdd) ||
          b.tpl.quality - a.tpl.quality ||
          a.sign - b.sign,
      )
      .map((art, index) => ({ ...art, index }));
    _ui.listMyDow.array = this._myDowActArr;
    _ui.imgNothing.visible = !this._myDowActArr.length;
  }

  // --- Placing
  /** With `showTip` another team gives it away, if there is a place for it here. */
  onAddDaofaClick(index: number, showTip: boolean): void {
    const art = this._myDowActArr[index];
    if (!art) return;
    // With no free slot the question would be pointless, so the call goes straight on and addDaofa
    // deals with the full line-up.
    if (!showTip || !this._free) {
      this.addDaofa(index, true);
      return;
    }
    MessageBox.showMsg(`第${art.taken?.teamId}队正带着「${art.tpl.daofaName}」，换到这一队来吗？`, () =>
      this.addDaofa(index, true),
    );
  }

  addDaofa(index: number, isAdd: boolean): void {
    const art = this._myDowActArr[index];
    if (!art) return;
    try {
      this._change(art, isAdd);
    } catch (error) {
      this._report(index, error);
    }
  }

  private _change(art: OwnArt, isAdd: boolean): void {
    // Works as a toggle: an art that already stands in a slot is taken out, even when isAdd is
    // true. Otherwise isAdd decides whether it is placed, after a question if heroes for it are
    // lacking and the player hasn't silenced that today.
    const slot = slots.find((each) => this._godweaponindex[each] === art.sign);
    if (slot) this._set({ ...this._godweaponindex, [slot]: 0 });
    else if (isAdd && lacksHeroes(art.tpl) && !isSilent()) this.showMessage(art.tpl);
    else if (isAdd) this._place(art.sign);
  }

  /**
   * An error while placing ends here: it is reported with the saved silence, the list and the
   * slots as they are at that moment, and isn't thrown on.
   */
  private _report(index: number, error: unknown): void {
    const lines = [
      'ZhuJueBuZhen.addDaofa 错误日志:',
      `index：${index}`,
      `[data]${JSON.stringify(LoginInfo.getData(SaveDataEnum.DAOFATIP))}`,
      `[_myDowActArr]${JSON.stringify(this._myDowActArr)}`,
      `[_addDowArr]${JSON.stringify(this._slots)}`,
      faultText(error),
    ];
    NetUtils.submitErrorInfo(lines.join('\n'));
    NetUtils.submitErrorImage('ZhuJueBuZhen.addDaofa');
  }

  showMessage(tpl: ZhuJueDaofaTpl): void {
    MessageBoxCostA.getMe().open({
      desc: comboQuestion(tpl),
      confirm: StrTools.getLocalText(Texts.CONFIRM),
      tipDesc: StrTools.getLocalText(NOT_TODAY),
      fun: (isTicked) => {
        // The silence is saved only if the art found a place, so a tick on a failed try is
        // dropped.
        if (!this._place(tpl.sign) || !isTicked) return;
        LoginInfo.changeData([{ type: SaveDataEnum.DAOFATIP, data: { key: getDataKey(), value: true } }], false);
      },
    });
  }

  private get _free(): Slot | undefined {
    // Takes the lowest open slot, so a gap is filled first: with pos1 and pos3 in use, the next
    // art goes to pos2.
    return slots.find((slot) => !this._godweaponindex[slot] && !this._lockCondition[slot].isLock);
  }

  private _place(sign: number): boolean {
    const { _free: free } = this;
    if (!free) {
      SendMsgTools.messageLocalText(NO_PLACE);
      return false;
    }
    // Comes after the check for a free slot, so that the other team doesn't lose the art when
    // there is no room here.
    this._manager?.takeDaofa?.(sign);
    this._set({ ...this._godweaponindex, [free]: sign });
    return true;
  }

  /** The editor keeps them, and saves them with its line-up. */
  private _set(arts: SlotMap): void {
    // Stored before anything else, since the redraw reads slots and placed arts from this field.
    this._godweaponindex = arts;
    for (const [i, slot] of slots.entries()) this._manager?.freshSaveDaoFa({ id: arts[slot] }, i);
    this._render();
  }

  // --- Changing their order
  private _lift(cell: Sprite, index: number): void {
    // One cell at a time can be carried, and an empty slot can't be lifted. The starting y is kept
    // for _drop.
    if (this._carried || !this._slots[index].id) return;
    this._carried = { cell, index, y: cell.y };
    cell.zOrder = 100;
    // A width of 0 holds the cell in its column; the height lets its y run from 0 to 200, the tops
    // of the first and last slot.
    cell.startDrag({ area: new Rectangle(cell.x, 0, 0, (slots.length - 1) * BOX_H) });
  }

  private _drop(): void {
    if (!this._carried) return;
    const { cell, index, y } = this._carried;
    this._carried = null;
    const at = cell.y;
    cell.zOrder = 0;
    // Cells stay with their slots and only the arts move, so the cell goes back to its place
    // before the result is drawn. Its drop position was read beforehand.
    cell.y = y;
    this.checkDragBox(at, index);
  }

  /** An art that was carried onto another one changes places with it. */
  checkDragBox(y: number, index: number): void {
    // Rounds to the nearest slot: y 149 gives 1, y 150 gives 2.
    const target = Math.floor(y / BOX_H + 0.5);
    const from = slots[index];
    const to = slots[target];
    const other = to && this._godweaponindex[to];
    // Dropping onto an empty slot or back onto its own changes nothing and just redraws.
    if (other && target !== index)
      this._set({ ...this._godweaponindex, [to]: this._godweaponindex[from], [from]: other });
    else this._render();
  }
}

/** The player has asked for silence until midnight. */
function isSilent(): boolean {
  const { key = [], value = false } = (LoginInfo.getData(SaveDataEnum.DAOFATIP) ?? {}) as {
    readonly key?: readonly number[];
    readonly value?: boolean;
  };
  // Year, month and day must all match the saved key. With nothing saved, value is false and the
  // question is asked.
  return value && getDataKey().every((part, i) => part === key[i]);
}

function getDataKey(): number[] {
  // The day comes from srvSysMS instead of the device's clock. Saving and checking share this
  // function, so both sides count months alike.
  const { date, month, year } = new ServerDate(MyLogicData.data.srvSysMS);
  return [year, month, date];
}
