import { Box, Button, Label } from '#engine';
import { CardTool, EditorImg, QueryTools, SkillTips, SysRef } from '#game';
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
    this.getChildByName('btnOnClick')!.on('click', this, () => {
      const { level, man, pos, skill, slot } = this.dataSource!;
      SysRef.overlordSelectSkill.open(skill || -1, level, pos, slot, man);
    });
    this.getChildByName('imgSkill')!.on('click', this, () => {
      const { level: dwLevel, skill: dwBaseId } = this.dataSource!;
      if (dwBaseId) SkillTips.getMe().open(QueryTools.readSkillTemplate({ dwBaseId, dwLevel }));
    });
  }

  override set dataSource(entry: SkillSlot | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { level, skill, slot } = entry;
    const { baseInfo } = QueryTools.readSkillTemplate({ dwBaseId: skill, dwLevel: level || 1 });
    const icon = this.getChildByName('imgSkill', EditorImg)!;
    icon.visible = level > 0 && !!baseInfo;
    if (baseInfo) icon.resID = `${baseInfo.resID}.png`;
    this.getChildByName('labSkillName', Label)!.text = level ? (baseInfo?.name ?? '') : `技能${slot + 1}`;
    this.getChildByName('labLev', Label)!.text = level ? `${level}级` : '';
    this.getChildByName('btnOnClick', Button)!.visible = level > 0;
    this.getChildByName('imgLock')!.visible = !level;
    const opens = SysRef.overlordPagodaBag.tpls.find((row) => row.levelOf(slot) > 0);
    this.getChildByName('labLock', Label)!.text = level || !opens ? '' : `${CardTool.starWords(opens.heroStar)}开启`;
  }

  override get dataSource(): SkillSlot | null {
    return super.dataSource;
  }
}
