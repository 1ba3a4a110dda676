/*
 * Draws one row of the talent choice. Setting `dataSource` fills the named nodes, and a tap on the
 * button calls the row's own `choose`, so the cell needs to know neither hero nor manager.
 */
import type { PointerInput } from '#engine';
import { Box } from '#engine';
import { CardTool, SkillTpl, StrTools } from '#game';
import { formatHTML } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import type { DaoYunTpl } from './DaoYunTpl';

/** A talent that a hero could wear. */
interface Talent {
  readonly row: DaoYunTpl;
  readonly level: number;
  readonly isWorn: boolean;
  readonly isUsable: boolean;
  choose(): void;
}

const USABLE_FROM = 1183; // &0&可用
const WORN = 1184; // 使用中
const TAKE = 1185; // 替换

export class DaoyunBagCell extends Box<Talent> {
  /**
   * Repeated because a subclass that defines the setter alone would make the property read as
   * undefined.
   */
  override get dataSource(): Talent | null {
    return super.dataSource;
  }
  override set dataSource(talent: Talent | null) {
    super.dataSource = talent;
    if (!talent) return;
    const { isUsable, isWorn, level, row } = talent;
    const skill = SkillTpl.queryByIDNLevel(row.skillId, level);
    this.nodes.icon.resID = `${skill?.resID}.png`;
    this.nodes.name.text = row.name;
    this.nodes.desc.innerHTML = formatHTML(skill?.effDesc ?? '', '#5A5A5A', 20);
    const button = this.nodes.btnTake;
    // Too few stars hide the button and show the stars needed instead; the worn talent keeps its
    // button, disabled and labelled as in use.
    button.visible = isUsable;
    button.disabled = isWorn;
    button.label = StrTools.getLocalText(isWorn ? WORN : TAKE);
    this.nodes.lock.text = isUsable ? '' : StrTools.getLocalText(USABLE_FROM, [CardTool.starWords(row.useCondition)]);
  }

  override onTap({ target }: PointerInput): void {
    if (target === this.nodes.btnTake) this.dataSource?.choose();
  }
}
