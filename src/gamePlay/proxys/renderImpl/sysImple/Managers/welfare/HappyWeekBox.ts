import { Box, Button, List, RichText } from '#engine';
import { StrTools } from '#game';
import type { HappyWeekTpl } from './HappyWeekTpl';

/** A day of a happy week, and who claims it. */
export interface HappyDay {
  readonly tpl: HappyWeekTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly man: { getPrize(day: HappyDay): void };
}

const CLAIM = 365; // 领取

export class HappyWeekBox extends Box<HappyDay> {
  protected override onAwake(): void {
    super.onAwake();
    this.getChildByName('btnGet')!.on('click', this, () => this.dataSource?.man.getPrize(this.dataSource));
  }

  override set dataSource(day: HappyDay) {
    super.dataSource = day;
    if (!day) return;
    const { canGet, hasGet, tpl } = day;
    const button = this.getChildByName('btnGet', Button)!;
    button.label = StrTools.getLocalText(CLAIM);
    button.disabled = !canGet;
    button.visible = !hasGet;
    this.getChildByName('imgGot')!.visible = hasGet;
    this.getChildByName('listItem', List)!.array = tpl.stageRwd;
    this.getChildByName('title', RichText)!.innerHTML = StrTools.formatHTML(tpl.desc);
  }
}
