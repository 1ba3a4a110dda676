import { Box, Label } from '#engine';
import { EditorImg, linesOf } from '#game';
import type { Antique } from './Antique';
import type { ChipCollectTpl } from './ChipCollectTpl';
import { ChipTools } from './ChipTools';

/** A place of the collection, and what lies there. */
export interface Slot {
  readonly tpl: ChipCollectTpl;
  readonly antique: Antique | null;
  readonly isOpen: boolean;
  tap(): void;
}

const GIVES = '#3BBF98';
const IDLE = '#B8B9BA';

export class ChipCollectBox extends Box<Slot> {
  override get dataSource(): Slot | null {
    return super.dataSource;
  }
  override set dataSource(slot: Slot | null) {
    super.dataSource = slot;
    if (!slot) return;
    const { antique, isOpen, tpl } = slot;
    const icon = this.getChildByName('icon', EditorImg)!;
    icon.visible = antique !== null;
    if (antique) icon.resID = `${antique.baseInfo.icon}.png`;
    icon.gray = !isOpen;
    this.getChildByName('plus')!.visible = isOpen && !antique;
    this.getChildByName('lock')!.visible = !isOpen;
    const level = antique?.chipInfo.level ?? 0;
    this.getChildByName('level', Label)!.text = level ? `+${level}` : '';
    const gains = linesOf(ChipTools.countAllAttr(tpl, level)).map(({ name, words }) => `${name} +${words}`);
    const words = this.getChildByName('words', Label)!;
    words.text = isOpen ? gains.join('\n') : tpl.desc;
    words.color = isOpen && antique ? GIVES : IDLE;
  }

  override onTap(): void {
    this.dataSource?.tap();
  }
}
