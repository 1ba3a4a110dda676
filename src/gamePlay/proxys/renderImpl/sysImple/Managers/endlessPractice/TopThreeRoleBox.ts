import type { TopEntry } from '#game';
import { RankTop3Cell, StrTools, Texts } from '#game';

const WAVE = 1078; // 第&0&波

/** One of the three who came furthest; `playVal` is their wave. */
export class TopThreeRoleBox extends RankTop3Cell {
  protected override onAwake(): void {
    super.onAwake();
    this.tellWho();
  }

  protected override render(entry: TopEntry): void {
    super.render(entry);
    const { bodyId, playVal = 0 } = entry;
    if (!bodyId) this.write('name', StrTools.getLocalText(Texts.NOBODY_YET));
    this.write('point', bodyId ? StrTools.getLocalText(WAVE, [playVal]) : '--');
  }
}
