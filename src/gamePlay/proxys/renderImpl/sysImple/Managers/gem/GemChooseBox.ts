import type { PointerInput } from '#engine';
import { Box } from '#engine';
import type { GemChoice } from './GemComBox';
import { GemComPanel } from './GemComPanel';

/** A kind of gem, and how many of it. */
export class GemChooseBox extends Box<GemChoice> {
  override get dataSource(): GemChoice {
    return super.dataSource as GemChoice;
  }
  override set dataSource(choice: GemChoice) {
    super.dataSource = choice;
    if (!choice) return;
    const { cnt, tpl } = choice;
    this.nodes.ctn.dataSource = { dwBaseId: tpl.dwBaseId, dwCount: 1 };
    this.nodes.labCount.text = `${cnt}`;
    this.nodes.btnLess.disabled = cnt === 0;
    this.nodes.btnMore.disabled = GemComPanel.getMe().setGray(choice);
  }

  override onTap({ target }: PointerInput): void {
    const { btnLess, btnMore } = this.nodes;
    if (target === btnLess || target === btnMore) this.change(target === btnMore);
  }

  change(add: boolean): void {
    GemComPanel.getMe().refreshSelect(this.dataSource, add);
  }
}
