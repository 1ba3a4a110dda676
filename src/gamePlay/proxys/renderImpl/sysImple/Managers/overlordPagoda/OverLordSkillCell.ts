/*
 * Draws one skill slot as locked, empty or filled, depending on its level and skill. Its button
 * opens the skill choice for that slot, and its icon opens the details of the skill in it.
 */
import { Box } from '#engine';
import { CardTool, QueryTools, SkillTips, SysRef } from '#game';
import type { SkillCaller } from './OverLordSkill';

/** A skill slot of a hero. */
interface SkillSlot {
  readonly pos: number;
  readonly slot: number;
  /** 0 while it is locked. */
  readonly level: number;
  readonly skill: number;
  readonly man: SkillCaller;
}

export class OverLordSkillCell extends Box<SkillSlot> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnOnClick.on('click', this, () => {
      const { level, man, pos, skill, slot } = this.dataSource!;
      // An empty slot holds 0, while the choice window expects -1 for no skill. The slot's level
      // also decides which skills are offered there.
      SysRef.overlordSelectSkill.open(skill || -1, level, pos, slot, man);
    });
    this.nodes.imgSkill.on('click', this, () => {
      const { level: dwLevel, skill: dwBaseId } = this.dataSource!;
      if (dwBaseId) SkillTips.getMe().open(QueryTools.readSkillTemplate({ dwBaseId, dwLevel }));
    });
  }

  override set dataSource(entry: SkillSlot | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { level, skill, slot } = entry;
    // A locked slot has level 0, so the template is read at level 1 instead.
    const { baseInfo } = QueryTools.readSkillTemplate({ dwBaseId: skill, dwLevel: level || 1 });
    const icon = this.nodes.imgSkill;
    icon.visible = level > 0 && !!baseInfo;
    if (baseInfo) icon.resID = `${baseInfo.resID}.png`;
    this.nodes.labSkillName.text = level ? (baseInfo?.name ?? '') : `技能${slot + 1}`;
    this.nodes.labLev.text = level ? `${level}级` : '';
    this.nodes.btnOnClick.visible = level > 0;
    this.nodes.imgLock.visible = !level;
    // Takes the first row, in table order, that gives the slot a level; its star is named as the
    // condition for opening.
    const opens = SysRef.overlordPagodaBag.tpls.find((row) => row.levelOf(slot) > 0);
    this.nodes.labLock.text = level || !opens ? '' : `${CardTool.starWords(opens.heroStar)}开启`;
  }

  /**
   * Needed beside the setter, or the click handlers would read undefined.
   */
  override get dataSource(): SkillSlot | null {
    return super.dataSource;
  }
}
