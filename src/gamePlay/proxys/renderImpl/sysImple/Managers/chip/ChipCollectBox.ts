/*
 * Draws one place of the collection: the antique in it, a lock, or an offer to take the chosen
 * one. The cell holds no state of its own but its slot, and taps and takes go back through the
 * slot's callbacks.
 */
import { Box } from '#engine';
import { linesOf } from '#game';
import type { Antique } from './Antique';
import type { ChipCollectTpl } from './ChipCollectTpl';
import { ChipTools } from './ChipTools';

/** A place of the collection, and what lies there. */
interface Slot {
  readonly tpl: ChipCollectTpl;
  readonly antique: Antique | null;
  readonly isOpen: boolean;
  /** Puts there what the player has chosen; null while there is nothing to put. */
  readonly take: (() => void) | null;
  tap(): void;
}

const GIVES = '#3BBF98';
const IDLE = '#B8B9BA';

export class ChipCollectBox extends Box<Slot> {
  protected override onAwake(): void {
    super.onAwake();
    // The slot is read at the click, so one listener serves whatever the cell shows by then.
    this.nodes.btnTake.on('click', this, () => this.dataSource?.take?.());
  }

  override get dataSource(): Slot | null {
    return super.dataSource;
  }
  override set dataSource(slot: Slot | null) {
    super.dataSource = slot;
    if (!slot) return;
    const { antique, isOpen, take, tpl } = slot;
    const icon = this.nodes.icon;
    icon.visible = antique !== null;
    if (antique) icon.resID = `${antique.baseInfo.icon}.png`;
    icon.gray = !isOpen;
    this.nodes.btnTake.visible = take !== null;
    this.nodes.free.visible = isOpen && !antique && !take;
    this.nodes.lock.visible = !isOpen;
    // An empty place counts as level 0, so an open one still tells what it gives.
    const level = antique?.chipInfo.level ?? 0;
    this.nodes.level.text = level ? `+${level}` : '';
    const gains = linesOf(ChipTools.countAllAttr(tpl, level)).map(({ name, words }) => `${name} +${words}`);
    const words = this.nodes.words;
    words.text = isOpen ? gains.join('\n') : tpl.desc;
    // The bright colour needs both an open place and an antique in it.
    words.color = isOpen && antique ? GIVES : IDLE;
  }

  override onTap(): void {
    this.dataSource?.tap();
  }
}
