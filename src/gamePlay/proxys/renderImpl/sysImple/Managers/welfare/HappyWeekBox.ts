import { Box } from '#engine';
import { StrTools, Texts } from '#game';
import type { HappyWeekTpl } from './HappyWeekTpl';

/** A day of a happy week, and who claims it. */
export interface HappyDay {
  readonly tpl: HappyWeekTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly man: { getPrize(day: HappyDay): void };
}

export class HappyWeekBox extends Box<HappyDay> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => this.dataSource?.man.getPrize(this.dataSource));
  }

  override set dataSource(day: HappyDay) {
    super.dataSource = day;
    if (!day) return;
    const { canGet, hasGet, tpl } = day;
    const button = this.nodes.btnGet;
    button.label = StrTools.getLocalText(Texts.CLAIM);
    button.disabled = !canGet;
    button.visible = !hasGet;
    this.nodes.imgGot.visible = hasGet;
    this.nodes.listItem.array = tpl.stageRwd;
    this.nodes.title.innerHTML = StrTools.formatHTML(tpl.desc);
  }
}
