import { Box, Label } from '#engine';
import { EditorImg, QueryTools, SkillTips, SysRef } from '#game';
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
    this.getChildByName('imgSkill')!.on('click', this, () => SkillTips.getMe().open(this._skill));
    this.getChildByName('btnOnClick')!.on('click', this, () => {
      const { info, page, pos } = this.dataSource!;
      SysRef.overlordSelectSkill.open(info, this._level || 1, page, pos, 'default');
    });
  }

  override set dataSource(entry: PresetSlot | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { baseInfo } = this._skill;
    const icon = this.getChildByName('imgSkill', EditorImg)!;
    icon.resID = baseInfo ? `${baseInfo.resID}.png` : '';
    icon.gray = !this._level;
    this.getChildByName('labSkillName', Label)!.text = `${entry.pos + 1}`;
    this.getChildByName('labLev', Label)!.text = baseInfo?.name ?? '';
    this.getChildByName('btnOnClick')!.visible = entry.man !== 'champion';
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
    return QueryTools.readSkillTemplate({ dwBaseId: this.dataSource?.info ?? 0, dwLevel: this._level || 1 });
  }
}
