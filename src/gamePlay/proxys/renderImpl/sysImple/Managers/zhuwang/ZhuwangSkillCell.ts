import { Box } from '#engine';
import type { SkillTpl } from '#game';
import { ZhuwangTeamPanel } from './ZhuwangTeamPanel';

export interface ArtSlot {
  readonly team: number;
  /** Which of the prepared arts, from 1; 0 is none. */
  readonly selectIndex: number;
  readonly skillPos: number;
  /** The highest that it takes; 0 while it is closed. */
  readonly quality: number;
  readonly qualityName: string;
  /** The tier that opens it. */
  readonly openRankName: string;
  readonly art: SkillTpl | null;
}

/** A place of a team for an art that helps all its heroes. */
export class ZhuwangSkillCell extends Box<ArtSlot> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.ctn.on('click', this, () => {
      if (this.dataSource?.quality) ZhuwangTeamPanel.getMe().chooseArt(this.dataSource);
    });
  }

  override set dataSource(slot: ArtSlot) {
    super.dataSource = slot;
    if (!slot) return;
    const { art, openRankName, quality, qualityName } = slot;
    this.nodes.imgOpen.visible = !quality;
    this.nodes.labLev.text = quality ? `等级限制：${qualityName}` : `开启条件：${openRankName}`;
    const content = this.nodes.ctn;
    content.nodes.imgAdd.visible = !!quality && !art;
    content.nodes.imgSkill.resID = art ? `${art.resID}.png` : '';
    const button = content.nodes.btnOnClick;
    button.visible = !!quality;
    button.label = art?.name ?? '放入';
  }
}
