/*
 * Draws one slot of a preset page, and opens either the tip of its skill or the choice of another.
 * The level isn't part of the entry: it is worked out from the slot's position and the highest
 * floor ever reached, each time it is needed.
 */
import { Box } from '#engine';
import { QueryTools, SkillTips, SysRef } from '#game';
import type { SkillCaller } from './OverLordSkill';

/** A slot of a preset page. */
interface PresetSlot {
  /** The skill. */
  readonly info: number;
  readonly pos: number;
  readonly page: number;
  readonly man: SkillCaller;
}

export class OverLordDefaultCell extends Box<PresetSlot> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.imgSkill.on('click', this, () => SkillTips.getMe().open(this._skill));
    this.nodes.btnOnClick.on('click', this, () => {
      const { info, page, pos } = this.dataSource!;
      SysRef.overlordSelectSkill.open(info, this._level || 1, page, pos, 'default');
    });
  }

  override set dataSource(entry: PresetSlot | null) {
    // Must come first, because _skill and _level read the entry back through dataSource.
    super.dataSource = entry;
    if (!entry) return;
    const { baseInfo } = this._skill;
    const icon = this.nodes.imgSkill;
    icon.resID = baseInfo ? `${baseInfo.resID}.png` : '';
    icon.gray = !this._level;
    // The labels don't hold what they are called after: this one gets the slot number, from 1, and
    // labLev the skill's name.
    this.nodes.labSkillName.text = `${entry.pos + 1}`;
    this.nodes.labLev.text = baseInfo?.name ?? '';
    this.nodes.btnOnClick.visible = entry.man !== 'champion';
  }

  override get dataSource(): PresetSlot | null {
    return super.dataSource;
  }

  /** Of the slot, as far as the player has ever come; 0 is locked. */
  private get _level(): number {
    const { overlordPagoda, overlordPagodaBag } = SysRef;
    const { rate } = overlordPagoda.getTplByFloor(overlordPagoda.maxFloor);
    return overlordPagodaBag.getTplByIndex(rate)?.levelOf(this.dataSource?.pos ?? 0) ?? 0;
  }

  private get _skill() {
    // A locked slot has level 0 but is looked up at level 1, so that its icon and name can still
    // be shown in gray.
    return QueryTools.readSkillTemplate({ dwBaseId: this.dataSource?.info ?? 0, dwLevel: this._level || 1 });
  }
}
