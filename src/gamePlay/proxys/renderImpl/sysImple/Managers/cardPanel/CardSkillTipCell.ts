/*
 * Fills one level of a hero's talent: title, description, the statuses it grants, and whether that
 * level is still locked. Setting dataSource runs _draw, which lays everything out from top to
 * bottom, because the description and the statuses vary in height. _drawStatuses reports the
 * height it used, and _draw puts the lock line below that and sets the cell's own height. Whoever
 * stacks these cells must therefore set dataSource before reading height.
 */
import { Label } from '#engine';
import { formatHTML, replaceAllColors } from '#src/game/orv/render/sysTools/utils/braceMarkup';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import { AttrType } from '#src/gamePlay/proxys/logicImpl/types/AttrType';
import { StatusTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/StatusTpl';
import { jinengTipUI } from '#views';
import { CardTool } from '../card/cardBase/CardTool';
import { makeBuffRow } from './makeBuffRow';

export const TalentState = { LOCKED: 1, NOW: 2, REACHED: 3 } as const;

/** A level of a talent, and what the hero needs for it. */
export interface TalentEntry {
  /** Its description. */
  readonly skill: string;
  readonly name: string;
  readonly lev: number;
  readonly star: number;
  readonly rank: number;
  readonly cardNowStar: number;
  readonly cardName: string;
  readonly showBuff: string;
  readonly state: (typeof TalentState)[keyof typeof TalentState];
}

const BY_STAR = 952; // &0&达到&1&解锁
const BY_STAR_AND_RANK = 955; // &0&达到&1&、&2&阶解锁
const colours = { [TalentState.LOCKED]: '#6B6B6B', [TalentState.NOW]: '#147558', [TalentState.REACHED]: '#242424' };
const GAP = 20;
const FOOT = 5;

export class CardSkillTipCell extends jinengTipUI {
  /**
   * The getter is here because an override with only a setter would hide the inherited getter and
   * make reads give undefined.
   */
  override get dataSource(): TalentEntry | null {
    return super.dataSource as TalentEntry | null;
  }
  override set dataSource(entry: TalentEntry | null) {
    super.dataSource = entry;
    if (entry) this._draw(entry);
  }

  private _draw({ cardName, lev, name, rank, showBuff, skill, star, state }: TalentEntry): void {
    const color = colours[state];
    // Levels that no star brings say nothing of how to get them.
    const isGiven = star > 0 || rank > 0;
    // At most one of the two boxes shows: the lock for LOCKED, the other for NOW and REACHED, and
    // neither when star and rank are both 0.
    this.lockBox.visible = isGiven && state === TalentState.LOCKED;
    this.unlockBox.visible = isGiven && !this.lockBox.visible;
    this.now.visible = state === TalentState.NOW;
    this.labSkillName.text = name;
    this.labSkillLev.text = lev === -1 ? '' : StrTools.getLocalText(Texts.LEVEL, [lev]);
    this.skill.innerHTML = formatHTML(replaceAllColors(skill, color), color, 20);
    // With rank 0 the star-only text is chosen; it has no third slot, so the rank passed along
    // goes unused.
    this.labLock.text = StrTools.getLocalText(rank ? BY_STAR_AND_RANK : BY_STAR, [
      cardName,
      CardTool.starWords(star),
      rank,
    ]);
    for (const child of this.lockBox.children) if (child instanceof Label) child.color = color;
    // Measured only after the text is set, since what follows is placed from this height.
    this.skill.height = Math.ceil(this.skill.textHeight);
    const end = this.skill.y + this.skill.height;
    const below = end + this._drawStatuses(showBuff, end + GAP) + GAP;
    this.lockBox.y = this.unlockBox.y = below;
    // With the text ending at 100 and no statuses, below is 120; a lock box 30 high then gives 120
    // + 30 + 10 + 5 = 165, while a level without a condition stays at 120.
    this.height = isGiven ? below + this.lockBox.height + GAP / 2 + FOOT : below;
  }

  /** What fighters get from it. Gives the height that this takes. */
  private _drawStatuses(showBuff: string, y: number): number {
    const { bBuff, boxBuff, pBuff } = this;
    // Iterates over a copy, as destroying a row changes the list of children.
    for (const old of [...bBuff.children]) old.destroy();
    const rows = AttrType.splitAsPair(showBuff).flatMap(
      ({ type, value }) => StatusTpl.queryByIDNLevel(type, value) ?? [],
    );
    boxBuff.visible = rows.length > 0;
    // The 0 leaves only the caller's single GAP between the description and what comes next.
    if (!rows.length) return 0;
    let height = 0;
    for (const status of rows) {
      const row = bBuff.addChild(makeBuffRow(status, bBuff.width));
      row.y = height;
      height += row.height;
    }
    // The inset of bBuff is counted twice, so the rows have the same margin above and below.
    pBuff.height = boxBuff.height = height + 2 * bBuff.y;
    boxBuff.y = y;
    return GAP + boxBuff.height;
  }
}
