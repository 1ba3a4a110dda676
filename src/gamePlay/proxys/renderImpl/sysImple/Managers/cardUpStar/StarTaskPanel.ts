/*
 * Runs the panel of one star task: it draws the costs, gathers what is chosen in the shared
 * picker, cardStarBag, and sends request 3.55. showMe stores the task and opens the panel, which
 * then renders; a render resets picker and selection and lets _fill choose named heroes. The
 * picker answers through refreshCardData, and bag changes go to _showCounts, which updates numbers
 * without touching the choice. When the hero changes, refresh decides between a new render and
 * keeping what the player chose.
 */
import type { PickOwner, Selection, SlotCounts, StarTask } from '#game';
import {
  CardPanel,
  CardTips,
  CardTool,
  GetWayTip,
  heroRequest,
  ItemTool,
  ManagerBase,
  NetUtils,
  SendMsgTools,
  StarMaterial,
  StrTools,
  SysRef,
  spentOf,
  Texts,
  UIStage,
} from '#game';
import { bagCount } from '#src/gamePlay/proxys/logicImpl/itemCounts';
import { shengxingrenwuUI } from '#views';
import { levelCapOf } from './levelCap';
import { neighbours } from './neighbours';
import type { TaskCost } from './starTasks';
import { costsOf, isChosen } from './starTasks';

const TITLE = 919; // 星级任务&0&
const DONE = 923; // 已完成
const IS_DEPUTY = 926; // 该英雄是副将，请先下阵
const NOT_CHOSEN = 929; // 请先选择要投入的英雄
const WAYS_OF_ITEMS = 1272; // 收集飞升材料
const WAYS_OF_HEROES = 1275; // 获取英雄材料
const CELL = 127;

/** One of the tasks that a hero must finish before its next star: what it takes, and what it gives. */
export class StarTaskPanel extends ManagerBase<shengxingrenwuUI> {
  private _info: StarTask | null = null;
  /**
   * Keyed by a task's index; only tasks that can be finished have an entry.
   */
  private _tip: Record<number, boolean> = {};
  private _name = '';
  private _attr = '';
  private _arr: readonly TaskCost[] = [];
  private _selectCard: Selection = {};
  /** The player has chosen, not only the panel itself. */
  private _isChosen = false;
  /**
   * True while _fill runs, so that refreshCardData can tell the panel's own choices from the
   * player's.
   */
  private _fills = false;

  constructor() {
    super(shengxingrenwuUI);
  }

  override get holdsEdits(): boolean {
    return SysRef.cardStarBag.holdsChoice(this._selectCard);
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._showCounts });
  }

  /** Which tasks can be finished now. */
  get tip(): Readonly<Record<number, boolean>> {
    return this._tip;
  }
  get info(): StarTask | null {
    return this._info;
  }

  showMe(info: StarTask, name: string, attr: string): void {
    this._info = info;
    this._name = name;
    this._attr = attr;
    this.openMe();
  }

  /** The hero has changed, and its tasks with it. */
  refresh(infos: readonly StarTask[], _all: boolean, name: string, attr: string): void {
    // Comes before the check for an open panel, because the tips must be right while it is closed
    // too.
    this.refreshTips(infos);
    const info = infos.find(({ index }) => index === this._info?.index);
    if (!this.isOpen || !info) return;
    // Must be compared before _info is replaced, or the task would be compared with itself.
    const isSame = this._info?.taskid === info.taskid && this._info.com === info.com;
    this._info = info;
    this._name = name;
    this._attr = attr;
    // What the player chooses at the moment stays, and so does what was chosen for this task.
    const { cardStarBag } = SysRef;
    const isKept = isSame && this._isChosen && cardStarBag.holds(this._selectCard);
    // A render calls initData on the picker, which would throw away a choice in progress.
    if (!cardStarBag.isOpen && !isKept) this._render();
  }

  refreshTips(infos: readonly StarTask[]): void {
    this._tip = {};
    for (const info of infos) if (this.checkTip(info)) this._tip[info.index] = true;
    if (this.isOpen) this._showCounts();
  }

  checkTip({ com, data, tpl }: StarTask): boolean {
    return !com && data.Star < CardTool.riseStar && CardPanel.getMe().canDoTask(data, tpl);
  }

  getMat(info: StarTask): TaskCost[] {
    return costsOf(info, bagCount);
  }

  /** The picker tells what was chosen. */
  refreshCardData(counts: SlotCounts, selection: Selection): void {
    this._selectCard = selection;
    if (!this._fills) this._isChosen = true;
    if (!this.isOpen) return;
    // A slot that is absent from counts has nothing chosen and falls back to 0.
    for (const cost of this._arr) if (isChosen(cost)) cost.curCount = counts[cost.index] ?? 0;
    this._showCounts();
  }

  reqComTask(): void {
    const { _arr, _info } = this;
    // A chosen hero may have become busy since it was picked, so this is asked right before
    // sending; if dropBusy returns true, nothing is sent.
    if (!_info || SysRef.cardStarBag.dropBusy()) return;
    const spent = spentOf(this._selectCard);
    const { OnlyID: onlyID } = _info.data;
    if (neighbours.cardFukushoGrid?.isSISCard(onlyID)) SendMsgTools.messageLocalText(IS_DEPUTY);
    // Some tasks take only items that nobody chooses.
    else if (_arr.some(isChosen) && Object.values(spent).every(({ length }) => !length))
      SendMsgTools.messageLocalText(NOT_CHOSEN);
    else this.sendRpcNotice('3.55', { taskID: _info.taskid, onlyID, ...spent });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnSure.on('click', this, this.reqComTask);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    const { _info: info, _ui } = this;
    if (!info?.data) {
      this._reportStale();
      return;
    }
    // The picker is shared between panels, so it is reset before _fill puts this task's heroes in.
    SysRef.cardStarBag.initData(5);
    this._selectCard = {};
    this._isChosen = false;
    // Indexes count from 0 and titles from 1: index 2 reads as 3.
    _ui.labTitle.text = StrTools.getLocalText(TITLE, [info.index + 1]);
    _ui.labDesc.text = info.tpl.desc;
    _ui.labAttrName.text = this._attr;
    _ui.labAttrUp.text = this._name;
    _ui.boxAttrUp.visible = this._attr !== '';
    _ui.labLev1.text = `${levelCapOf(info.data.Star) + info.addLev + info.tpl.levMax}`;
    _ui.btnSure.label = StrTools.getLocalText(info.com ? DONE : Texts.CONFIRM);
    // The copies carry the counts and tips that change on screen, while choose hands over the cost
    // as it was before copying.
    this._arr = this.getMat(info).map((cost) => ({ ...cost, choose: () => this.choose(cost) }));
    const { listCost } = _ui;
    listCost.array = this._arr;
    listCost.mouseEnabled = !info.com;
    // Cells plus the gaps between them: three costs take 3 * 127 + 2 * spaceX.
    listCost.width = CELL * this._arr.length + listCost.spaceX * (this._arr.length - 1);
    // Needs _arr in place, since _fill walks it and refreshCardData writes the counts into it.
    if (!info.com) this._fill();
    this._showCounts();
  }

  /** Certain heroes are chosen at once, if there are free ones. */
  private _fill(): void {
    // The picker can call refreshCardData from within showMe, so the flag must surround the whole
    // loop; otherwise _isChosen would be set and a later refresh would keep an automatic choice.
    this._fills = true;
    for (const { count, id, index, isCard, onlyid } of this._arr)
      if (isCard) SysRef.cardStarBag.showMe({ index, id, onlyid, count, task: true });
    this._fills = false;
  }

  private _showCounts(): void {
    const { _info: info, _ui } = this;
    if (!info) return;
    for (const cost of this._arr) {
      // Costs that nobody chooses follow the bag; the chosen ones were counted by refreshCardData.
      if (!isChosen(cost)) cost.curCount = bagCount(cost.id);
      cost.tip = this._tip[info.index] ?? false;
    }
    for (const cell of _ui.listCost.cells) if (cell instanceof StarMaterial) cell.showCount();
    _ui.btnSure.disabled = info.com || !CardPanel.getMe().crysOk;
  }

  /** Opens what can pay it, or tells where to get that. The choice goes to this panel, or to `man`. */
  choose(cost: TaskCost, man: PickOwner | null = null): void {
    const { camp, count, id, index, isCard, items, onlyid, star } = cost;
    const picker = SysRef.cardStarBag;
    if (items) {
      // One owned unit is enough to open the picker, even if count asks for more.
      if (items.some(bagCount)) picker.showItems(index, onlyid, items, !man, count, man);
      else CardTips.getMe().openID(id, StrTools.getLocalText(WAYS_OF_ITEMS));
    } else if (!isChosen(cost)) {
      // The general way to get the item opens only if checkIsShowRmbItemTip returns false.
      if (!ItemTool.checkIsShowRmbItemTip([{ key: id, val: count }], CardPanel.getMe().card))
        GetWayTip.getMe().openID(id);
    } else if (this._hasHeroes(cost))
      picker.showMe({ ...heroRequest(cost), onlyid, open: true, task: !man, man, notSelf: false });
    else {
      const item = CardPanel.getMe().getItem(camp, star, isCard ? 1 : 0);
      CardTips.getMe().openID(item?.id ?? id, StrTools.getLocalText(WAYS_OF_HEROES));
    }
  }

  private _hasHeroes({ camp, id, isCard, onlyid, star }: TaskCost): boolean {
    const heroes = isCard
      ? CardTool.getCardsById(id, onlyid)
      : CardTool.getCardsByCamp(camp, star, onlyid, { needChao: true });
    // Items that stand in for heroes count too: no fitting hero and one such item give 0 + 1, and
    // the picker opens.
    return heroes.length + SysRef.cardupstarMan.getItemNum(camp, star, isCard ? 1 : 0) > 0;
  }

  /**
   * Ends a render that has no hero data to draw: it reports what is known and closes the panel.
   */
  private _reportStale(): void {
    const lines = ['StarTaskPanel.renderMat 错误日志:', `[_info]${this._info?.taskid}`, `[costs]${this._arr.length}`];
    NetUtils.submitErrorInfo(lines.join('\n'));
    NetUtils.submitErrorImage('StarTaskPanel.renderMat 错误截图');
    this.closeMe();
  }
}
