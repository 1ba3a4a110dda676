/*
 * Tells the panel it extends what one raise of a skin costs and brings. Pressing only sends the
 * request; the new level is shown when rise is called with the fresh entry.
 */
import type { Raise } from '#game';
import { RaisePanel, StrTools, Texts } from '#game';
import { fashionUI } from '#views';
import { FeatureUpTpl } from './FeatureUpTpl';
import type { SkinEntry } from './Skins';
import { attrsAt } from './skinAttrs';

const levelText = (level: number): string => StrTools.getLocalText(Texts.LEVEL, [level]);

/** Raises a skin by a level. */
export class FeatureUpTip extends RaisePanel<SkinEntry, fashionUI> {
  constructor() {
    super(fashionUI);
  }

  protected get raise(): Raise | null {
    const { lev, tpl } = this._info;
    // A hero's own look has no tpl and cannot be raised.
    if (!tpl) return null;
    const next = FeatureUpTpl.of(tpl.id, lev + 1);
    return {
      thing: { dwBaseId: tpl.itemID, dwCount: 1 },
      level: levelText(lev),
      attrs: attrsAt(tpl, lev),
      ...(next && { next: levelText(lev + 1), nextAttrs: attrsAt(tpl, next.lev), costs: next.cost }),
    };
  }

  protected ask(): void {
    this.sendRpcNotice('2.122', { fashionid: this._info.tpl!.id });
  }

  /** The server has raised it. */
  rise(entry: SkinEntry): void {
    this.open(entry);
    this.shine();
  }
}
