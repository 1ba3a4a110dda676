import { Box } from '#engine';
import { SysRef } from '#game';
import type { MiniGameTpl } from './MiniGameTpl';

/** As the server counts claims. */
const CHAPTER = 1;

/** What a riddle brings besides. */
export class RiddleGiftCell extends Box<MiniGameTpl> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => SysRef.miniGame.claim(this.dataSource?.id ?? 0, CHAPTER));
  }

  override set dataSource(tpl: MiniGameTpl) {
    super.dataSource = tpl;
    if (!tpl) return;
    const canGet = SysRef.miniGame.canGet(tpl.id);
    const hasGet = SysRef.miniGame.hasGet(tpl.id);
    this.nodes.labDesc.text = `猜着第${tpl.passId}题`;
    this.nodes.listItems.array = tpl.rwd1.map((ctn) => ({ ctn }));
    const button = this.nodes.btnGet;
    button.visible = !hasGet;
    button.disabled = !canGet;
    this.nodes.imgGot.visible = hasGet;
  }
}
