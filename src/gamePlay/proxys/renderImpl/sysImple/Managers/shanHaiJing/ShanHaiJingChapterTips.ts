/*
 * Shows a chapter's name and hands its areas to the list as a copied array, so that reordering
 * there leaves the chapter's own array alone.
 */
import { TipsBase } from '#game';
import { shanhaijing3UI } from '#views';
import type { ShanHaijingChapterVO } from './vo/ShanHaijingChapterVO';

/** How far each area of a chapter is explored. */
export class ShanHaiJingChapterTips extends TipsBase<
  shanhaijing3UI,
  { readonly chapter: Pick<ShanHaijingChapterVO, 'arrAreas' | 'name'> }
> {
  constructor() {
    super(shanhaijing3UI);
  }

  protected override renderInfo(): void {
    const { arrAreas, name } = this._info.chapter;
    this._ui.labTitle.text = name;
    this._ui.listArea.array = [...arrAreas];
  }
}
