import type { ItemEntry, Obstacle, Raise, Selection, SlotCounts } from '#game';
import { CardTool, CardTpl, MessageBox, MyLogicData, RaisePanel, SysRef, spentOf } from '#game';
import type { yibaoqianghuaUI } from '#views';
import type { Treasure } from './Treasure';
import { attrsOf, renewed } from './Treasure';

/** Who asks for heroes. */
const TAG = 14;

/** A level or a grade of a treasure. */
export interface Stage {
  readonly cost: readonly ItemEntry[];
  /** Copies of a hero: its form, and how many. */
  readonly copies: readonly number[];
  /** What the effect is from there on. */
  readonly note: string;
}

/** Raises a treasure by a step, which may use up copies of a hero. */
export abstract class JewelRaise<V extends yibaoqianghuaUI> extends RaisePanel<Treasure, V> {
  private _copies: readonly number[] = [];
  /** The level from which they were put in. */
  private _copiesAt = -1;
  private _selection: Selection = {};

  override get holdsEdits(): boolean {
    return SysRef.cardStarBag.holdsChoice(this._selection);
  }

  /** What the step after this one is called, and the stage itself. */
  protected abstract levelOf(treasure: Treasure): number;
  protected abstract stageOf(treasure: Treasure, level: number): Stage | null;
  protected abstract raisedTo(treasure: Treasure, level: number): Treasure;
  protected abstract wordsOf(level: number): string;
  protected abstract send(treasure: Treasure, costcardonlyid: number[]): void;

  /** A step that can be paid with what is free. */
  checkTip(treasure: Treasure): boolean {
    const next = this.stageOf(treasure, this.levelOf(treasure) + 1);
    if (!next || MyLogicData.isNotEnough(next.cost)) return false;
    const [form = 0, count = 0] = next.copies;
    return !form || CardTool.getCardsById(form, treasure.onlyId).filter((card) => !card.disOper()).length >= count;
  }

  /** Heroes were chosen. */
  refreshCardData(_counts: SlotCounts, selection: Selection): void {
    this._selection = selection;
    this._copies = spentOf(selection).Parm1OnlyId;
    if (this.isOpen) this.renderInfo();
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ petRefresh: this.refresh });
  }

  /** The treasure and those used up may change after the answer. */
  protected override refresh(): void {
    super.refresh();
    const hasLost = this._copies.some((copy) => !CardTool.getCard(copy));
    if (hasLost || this.levelOf(this._info) !== this._copiesAt) this.autoSelect();
  }

  /** Copies that are free and least grown; the player can choose others. */
  autoSelect(): void {
    const { _info: treasure } = this;
    const level = this.levelOf(treasure);
    const [form = 0, count = 0] = this.stageOf(treasure, level + 1)?.copies ?? [];
    this._copies = [];
    this._copiesAt = level;
    if (!this.isOpen || !form) return;
    SysRef.cardStarBag.initData(TAG);
    SysRef.cardStarBag.showMe({ index: 0, id: form, onlyid: treasure.onlyId, count, man: this });
  }

  /** The server has agreed. */
  protected raised(): void {
    if (!this.isOpen) return;
    this.shine();
    this.refresh();
    this.autoSelect();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this.autoSelect();
  }

  protected override preOpen(): void {
    this._copies = [];
    super.preOpen();
  }

  /** Why it can't rise yet. */
  protected obstacleOf(_treasure: Treasure): Obstacle | false {
    return false;
  }

  protected get raise(): Raise | null {
    const treasure = renewed(this._info);
    if (!treasure) return null;
    this._info = treasure;
    const level = this.levelOf(treasure);
    const next = this.stageOf(treasure, level + 1);
    const camp = CardTool.getCard(treasure.onlyId)?.Camp;
    const wanted = next && {
      next: this.wordsOf(level + 1),
      nextAttrs: attrsOf(this.raisedTo(treasure, level + 1), camp),
      costs: next.cost,
      note: next.note,
    };
    return {
      thing: treasure,
      level: this.wordsOf(level),
      attrs: attrsOf(treasure, camp),
      ...wanted,
      obstacle: this.obstacleOf(treasure),
    };
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _info: treasure, _ui } = this;
    const { copies = [] } = this.stageOf(treasure, this.levelOf(treasure) + 1) ?? {};
    const [form = 0, count = 0] = copies;
    const row = form ? CardTpl.queryByID(form) : null;
    _ui.boxCopies.visible = row !== null;
    if (!row) return;
    const { camp, id, name, star } = row;
    _ui.boxMat.dataSource = {
      index: 0,
      onlyid: treasure.onlyId,
      isUpStar: true,
      isCard: true,
      tip: false,
      id,
      name,
      camp,
      star,
      count,
      curCount: this._copies.length,
      choose: () => SysRef.cardStarBag.showMe({ index: 0, id, onlyid: treasure.onlyId, count, open: true, man: this }),
    };
  }

  protected ask(): void {
    if (this._copies.length && SysRef.cardStarBag.dropBusy()) {
      this.autoSelect();
      return;
    }
    // They are chosen by themselves: nobody should lose one by tapping on.
    const names = this._copies.flatMap((id) => CardTool.getCard(id)?.Name ?? []);
    const send = (): void => this.send(this._info, [...this._copies]);
    if (names.length) MessageBox.showMsg(`这一步要用掉英雄${names.join('、')}，确定吗？`, send);
    else send();
  }
}
