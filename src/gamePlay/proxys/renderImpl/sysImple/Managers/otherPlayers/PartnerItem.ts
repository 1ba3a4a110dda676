import type { Label, ProgressBar, Sprite } from '#engine';
import type { AnyCard } from '#game';
import { CardGrid, CardPanel } from '#game';
import { CardInfo } from './CardInfo';
import type { ViewedHero } from './ViewedHero';

/** A hero in a line-up that isn't the player's own. */
interface PartnerEntry extends Partial<ViewedHero> {
  readonly card?: AnyCard;
  /** Nobody stands here. */
  readonly isBlank?: boolean;
  /** A tap shows the hero, or with `tips` its page in the hero panel. */
  readonly click?: boolean;
  readonly tips?: boolean;
  readonly noClick?: boolean;
  readonly lev?: number;
  /** What is left of its life, 0 to 1, where that counts. */
  readonly hp?: number;
  readonly iscrystalslothero?: boolean;
}

interface Parts {
  readonly ctn: Sprite;
  readonly labLev?: Label;
  readonly progHP?: ProgressBar;
}

const LINKED = '#3BBF98';
const PLAIN = '#FCDD7E';

export class PartnerItem extends CardGrid<PartnerEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tap);
  }

  override set dataSource(entry: PartnerEntry) {
    super.dataSource = entry;
    this.visible = !!entry && !entry.isBlank;
    if (!entry || entry.isBlank) return;
    this.mouseEnabled = !entry.noClick;
    const { card, display, hp } = entry;
    const { labLev: level, progHP: life }: Parts = this.nodes;
    if (level) {
      level.text = `${display?.cardlev ?? entry.lev ?? card?.Level ?? ''}`;
      level.color = (display?.iscrystalslothero ?? entry.iscrystalslothero) ? LINKED : PLAIN;
    }
    if (!life) return;
    life.value = hp ?? 1;
    this.gray = hp === 0;
  }

  protected override cardOf(entry: PartnerEntry): AnyCard | null {
    return entry?.card ?? null;
  }

  private _tap(): void {
    const { card, click, display, onlyId, tips, tpl = card?.Tpl } = this.dataSource ?? {};
    if (!tpl) return;
    if (click) CardInfo.getMe().showCard({ onlyId, tpl, display });
    else if (tips) CardPanel.getMe().openID(tpl.id);
  }
}
