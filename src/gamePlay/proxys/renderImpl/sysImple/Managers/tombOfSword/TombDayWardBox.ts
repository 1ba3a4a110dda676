import { Box } from '#engine';
import { StrTools } from '#game';
import type { TombChapterTpl } from './TombChapterTpl';
import type { Lack } from './TombLackBox';
import { FULL } from './tombRules';

/** How far a chapter is. */
export interface ChapterStars {
  readonly tpl: TombChapterTpl;
  readonly num: number;
  /** Stages that still have stars to win. */
  readonly arr: readonly Lack[];
  /** A milestone waits to be claimed. */
  readonly isDue: boolean;
  openGifts(): void;
}

/** The height of a stage in the list. */
const ENTRY = 90;
const TURNED = 180;

/** A chapter with its stars. The arrow unfolds where the missing ones are. */
export class TombDayWardBox extends Box<ChapterStars> {
  private _folded = 0;

  protected override onAwake(): void {
    super.onAwake();
    this._folded = this.height;
    this.nodes.btnArrow.on('click', this, () => this._unfold(!this.nodes.listRes.visible));
    this.nodes.btnRwd.on('click', this, () => this.dataSource?.openGifts());
  }

  override set dataSource(chapter: ChapterStars | null) {
    // What was unfolded stays so while the same chapter is drawn anew.
    const isOpen = this.nodes.listRes.visible && chapter?.tpl === super.dataSource?.tpl;
    super.dataSource = chapter;
    if (!chapter) return;
    const { arr, isDue, num, tpl } = chapter;
    const { btnArrow, btnRwd, img, labTipName, listRes, xingshu } = this.nodes;
    const isFull = num >= FULL;
    labTipName.innerHTML = StrTools.formatHTML(tpl.name, '#242424', 24);
    xingshu.text = `${num}/${FULL}`;
    btnArrow.visible = !isFull;
    img.visible = isFull;
    btnRwd.nodes.imgTip.visible = isDue;
    listRes.array = isFull ? [] : arr;
    listRes.height = ENTRY * arr.length;
    this._unfold(isOpen && !isFull);
  }

  override get dataSource(): ChapterStars | null {
    return super.dataSource;
  }

  private _unfold(isOpen: boolean): void {
    const { btnArrow, listRes } = this.nodes;
    listRes.visible = isOpen;
    btnArrow.skewX = isOpen ? TURNED : 0;
    this.height = this._folded + (isOpen ? listRes.height : 0);
  }
}
