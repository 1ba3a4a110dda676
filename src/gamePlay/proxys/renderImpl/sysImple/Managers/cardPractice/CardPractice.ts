import { Point } from '#engine';
import type { ActivitySubTpl, Reply } from '#game';
import { ActivityImpl, ActivityType, IntroPanel, ItemTool, StrTools, SysRef, Texts } from '#game';
import { xinyingxiongzi1UI } from '#views';
import { CardPracFmtPanel } from './CardPracFmtPanel';
import type { Chest } from './CardPracRwdCell';
import type { CardPracStageCell } from './CardPracStageCell';
import { CardPracTpl } from './CardPracTpl';
import type { StageNode } from './StageNode';
import { untilOpen } from './untilOpen';

const TAB = 1;
const RULES = 64920001; // 1. 历练中的英雄由泽里借出，不用自己的。 2. 每关有几位试炼英雄必须留在阵中…
const WIDTH = 678;
const NODE = 130;
/** Where the way passes through a stage. */
const FOOT = 78;
/** Height for which the table says where stages lie, without the buttons below them. */
const ROOM = 604;
const BUTTONS = 78;
/** The guide's largest scale: the way goes on beside it. */
const LARGEST = 1.3;
const WALKED = '#FFD16D';
const AHEAD = '#3A5558';
const MINUTE = 60_000;

/** Stages that lend their heroes: a chapter a day, and a chest for each that is cleared. */
export class CardPractice extends ActivityImpl<xinyingxiongzi1UI> {
  /** The last stage that was cleared. */
  private _maxIndex = 0;
  private _chapter = 0;

  constructor() {
    super(ActivityType.NEW_CARD, TAB, SysRef.newCardFrame, xinyingxiongzi1UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.107': this._told });
    // It must hear of the line-ups from the first one on.
    CardPracFmtPanel.getMe();
  }

  /** The chapter on screen. */
  get chapter(): number {
    return this._chapter || this._maxChapter;
  }
  set chapter(value: number) {
    this._chapter = Math.min(this._chapters, Math.max(1, value));
    this._renderChapter();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.btnPre.on('click', this, () => (this.chapter -= 1));
    _ui.btnNext.on('click', this, () => (this.chapter += 1));
    _ui.btnIntro.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.boxPreview.on('click', this, () => (_ui.boxPreview.visible = false));
    _ui.boxWay.on('resize', this, () => this.isOpen && this._renderChapter());
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.boxPreview.visible = false;
    this._chapter = 0;
    this.every(MINUTE, this._renderChapter);
  }

  protected override renderPanel(): void {
    const { barRwd, listRwd } = this._ui;
    const chests = this._chests;
    listRwd.array = chests;
    const next = chests.findIndex(({ hasGet }) => !hasGet);
    listRwd.scrollTo(next < 2 ? 0 : next - 1);
    barRwd.value = Math.min(1, this._maxIndex / CardPracTpl.all().length);
    this._renderChapter();
  }

  /** Shows what a chest holds. */
  renderRwd(tpl: ActivitySubTpl): void {
    const { boxPreview, labPreview, listRwd, listShowItem, PreviewJiantou } = this._ui;
    const place = listRwd.array.findIndex((chest) => chest.tpl === tpl);
    const cell = listRwd.getCell(place);
    boxPreview.visible = true;
    labPreview.text = this.isGot(tpl.subID) ? `第${tpl.subID}章的礼已领取` : `通过第${tpl.subID}章可得`;
    listShowItem.array = ItemTool.splitAsItems(tpl.rwd0);
    if (cell) PreviewJiantou.x = cell.x + listRwd.x + cell.width / 2 - boxPreview.x;
  }

  protected override checkTip(): void {
    const last = this._chests.at(-1)?.tpl.subID ?? 0;
    const isReached = ({ canGet, hasGet, tpl }: Chest): boolean =>
      canGet && !hasGet && (this._maxChapter === last || this._maxChapter > tpl.subID);
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this._chests.some(isReached));
  }

  private get _chests(): readonly Chest[] {
    return this._subTpls.map((tpl) => ({ tpl, canGet: this.isCanGet(tpl.subID), hasGet: this.isGot(tpl.subID) }));
  }

  private get _chapters(): number {
    return CardPracTpl.all().at(-1)?.chapter ?? 1;
  }
  /** Where the next stage is. */
  private get _maxChapter(): number {
    return CardPracTpl.queryByIndex(this._maxIndex + 1)?.chapter ?? this._chapters;
  }

  private _told({ nIndex }: Reply<'28.107'>): void {
    const before = this._maxChapter;
    this._maxIndex = nIndex;
    if (this._maxChapter !== before) this._chapter = 0;
    if (!this.isOpen) return;
    if (this._info) this.renderPanel();
    // A chapter may have been cleared: its chest is part of the event's state.
    this.sendRpcNotice('28.21', { mainid: this.MAIN_TYPE, subid: this._subid });
  }

  private get _nodes(): readonly StageNode[] {
    const { _info: info, _maxIndex: reached } = this;
    return CardPracTpl.all()
      .filter(({ chapter }) => chapter === this.chapter)
      .map((tpl) => ({
        tpl,
        day: this.nDay,
        begintime: info?.begintime ?? 0,
        canCha: tpl.index <= reached + 1,
        clear: tpl.index <= reached,
        hasGet: tpl.index <= reached,
      }));
  }

  private _renderChapter(): void {
    const { _ui, _nodes: nodes } = this;
    const [first] = nodes;
    _ui.labChapter.text = StrTools.getLocalText(Texts.CHAPTER, [this.chapter]);
    _ui.btnPre.disabled = this.chapter <= 1;
    _ui.btnNext.disabled = this.chapter >= this._chapters;
    _ui.labOpen.text = first && first.day < first.tpl.openDay ? `${untilOpen(first)}后开放` : '';
    const isTurned = !!first?.tpl.overturn;
    _ui.imgHero.resID = `card_${Math.floor((first?.tpl.preCard[0]?.[0] ?? 0) / 100)}.png`;
    // Taller phones draw the way out.
    const longer = Math.max(1, (_ui.boxWay.height - BUTTONS) / ROOM);
    _ui.imgHero.scaleX = _ui.imgHero.scaleY = Math.min(LARGEST, longer);
    _ui.imgHero.x = isTurned ? WIDTH - _ui.imgHero.width * _ui.imgHero.scaleX - 20 : 20;
    const way = nodes.map(({ tpl }) => [isTurned ? WIDTH - tpl.x - NODE : tpl.x, tpl.y * longer] as const);
    _ui.boxWay.graphics.clear();
    for (const [i, cell] of this._cells.entries()) {
      cell.visible = i in way;
      if (!cell.visible) continue;
      [cell.x, cell.y] = way[i];
      cell.dataSource = nodes[i];
      const points = [way[i - 1], way[i]].flatMap((place) => (place ? [middleOf(place)] : []));
      if (i > 0) _ui.boxWay.graphics.strokeLine(points, nodes[i].canCha ? WALKED : AHEAD, 8);
    }
  }

  private get _cells(): readonly CardPracStageCell[] {
    const { box0, box1, box2, box3, box4, box5 } = this._ui;
    return [box0, box1, box2, box3, box4, box5];
  }
}

const middleOf = ([x, y]: readonly [number, number]) => new Point(x + NODE / 2, y + FOOT);
