import type { PointerInput } from '#engine';
import type { StarGift } from '#game';
import { IconGrid, SendMsgTools, StarGiftCell, StrTools, SysRef, Texts } from '#game';
import { GemChapterPanel } from './GemChapterPanel';
import type { GemChapterTpl } from './GemChapterTpl';
import { GemInfoType, MOST, STAGES } from './gemRules';

const LOCKED = 2119; // 请先通关前面的章节

/** A chapter of the gem bounty: a tap goes there. */
export class ChapterBox extends StarGiftCell<GemChapterTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, ({ target }: PointerInput) => {
      if (target.name !== 'get' && target.name !== 'go' && !IconGrid.answers(target)) this._go();
    });
  }

  protected override giftOf({ chapter, name, rwd }: GemChapterTpl): StarGift {
    const { gemInsManager: bounty } = SysRef;
    return {
      words: `${StrTools.getLocalText(Texts.CHAPTER, [chapter])} ${name}`,
      rwd,
      state: bounty.prizeOf(chapter),
      stars: bounty.starsIn(chapter),
      need: MOST * STAGES,
      claim: () => bounty.ask(GemInfoType.REQ_CHAPTERRWD, chapter),
      go: chapter > bounty.reached ? undefined : () => this._go(),
    };
  }

  private _go(): void {
    const { chapter } = this.dataSource;
    if (chapter > SysRef.gemInsManager.reached) SendMsgTools.messageLocalText(LOCKED);
    else {
      SysRef.gemInsManager.chapter = chapter;
      GemChapterPanel.getMe().closeMe();
    }
  }
}
