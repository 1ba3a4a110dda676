import type { PointerInput } from '#engine';
import { Box, Button, Label } from '#engine';
import { IconGrid } from '#game';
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
    this.getChildByName('ctn', IconGrid)!.dataSource = { dwBaseId: tpl.dwBaseId, dwCount: 1 };
    this.getChildByName('labCount', Label)!.text = `${cnt}`;
    this.getChildByName('btnLess', Button)!.disabled = cnt === 0;
    this.getChildByName('btnMore', Button)!.disabled = GemComPanel.getMe().setGray(choice);
  }

  override onTap({ target }: PointerInput): void {
    if (target.name === 'btnLess' || target.name === 'btnMore') this.change(target.name === 'btnMore');
  }

  change(add: boolean): void {
    GemComPanel.getMe().refreshSelect(this.dataSource, add);
  }
}
