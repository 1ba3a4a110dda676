import { StarGiftPanel, TplTable } from '#game';
import { guanfuxuanshang2UI } from '#views';
import { GemChapterTpl } from './GemChapterTpl';

/** All chapters of the gem bounty, and what each gives for all its stars. */
export class GemChapterPanel extends StarGiftPanel<guanfuxuanshang2UI> {
  constructor() {
    super(guanfuxuanshang2UI);
  }

  protected override get gifts(): readonly GemChapterTpl[] {
    return TplTable.getTbl(GemChapterTpl).getFlattenList();
  }
}
