import type { ChipRow } from '#game';
import { ItemTips, onInk } from '#game';
import { linesFor, plainAntique } from './Antique';
import { ChipAttrTpl } from './ChipAttrTpl';
import type { ChipLevTpl } from './ChipLevTpl';
import { suitWords } from './suitWords';

const SIZE = 20;

/** Explains an antique that the player is only told of: what it gives, and what its suit adds. */
export class ChipItemTips extends ItemTips {
  /** The description first, then what the tables know of the antique. */
  formatHTML(desc: string, id: number): ChipRow[] {
    const row = (text: string, titleName = ''): ChipRow => ({
      isTitle: false,
      titleName,
      desc: onInk(text, SIZE),
      height: 0,
    });
    const chip = ChipAttrTpl.queryByID(id);
    if (!chip) return [{ ...row(desc), buYaoLine: true }];
    const level: ChipLevTpl | undefined = plainAntique(id).chipTpl2;
    const attrs = level ? linesFor(level).map(({ name, words }) => `${name} ${words}`) : [];
    const suit = chip.suitID > 0 ? [row(suitWords(chip.suitID, 0), chip.suitName)] : [];
    const rows = [row(desc), ...(attrs.length ? [row(attrs.join('{br}'))] : []), ...suit];
    return rows.map((each, i) => Object.assign(each, { buYaoLine: i === rows.length - 1 }));
  }

  protected override renderInfo(): void {
    super.renderInfo();
    const { _info: item, _ui } = this;
    _ui.boxDesc.visible = false;
    _ui.boxChip.visible = true;
    _ui.listChip.ownRowHeights = true;
    _ui.listChip.array = this.formatHTML(item.baseInfo.desc, item.dwBaseId);
    this.fit(_ui.listChip);
  }
}
