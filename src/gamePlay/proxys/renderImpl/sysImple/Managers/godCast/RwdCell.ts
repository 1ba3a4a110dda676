import type { Label, RichText } from '#engine';
import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { StrTools, SysRef, Texts } from '#game';
import { GodCastRwdPanel } from './GodCastRwdPanel';

/** What so many stars give, and how far the player is. */
export interface StarTask {
  readonly star: number;
  readonly rwd: readonly ItemEntry[];
  readonly hasGet: boolean;
  readonly canGet: boolean;
  readonly desc: string;
  readonly cnt: string;
  readonly cost?: number;
  readonly have?: number;
}

const PLAIN = '5a5a5a';
const OVER = 'D52A29';

export class RwdCell extends Box<StarTask> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGo.on('click', this, this._act);
  }

  override set dataSource(task: StarTask | null) {
    super.dataSource = task;
    if (!task) return;
    const { canGet, cnt, cost = 0, desc, hasGet, have = 0, rwd } = task;
    const button = this.nodes.btnGo;
    button.disabled = hasGet;
    button.label = StrTools.getLocalText(hasGet ? Texts.CLAIMED : canGet ? Texts.CLAIM : Texts.GO);
    this.nodes.imgTip.visible = !hasGet && canGet;
    this.nodes.rwds.array = rwd.map((ctn) => ({ ctn }));
    this.nodes.labDesc.text = desc;
    const count = this.nodes.labCnt;
    count.text = cnt;
    const { cost: price }: { readonly labCnt: Label; readonly cost?: RichText } = this.nodes;
    if (!price) return;
    count.visible = false;
    price.innerHTML = StrTools.formatHTML(costText(cost, have));
  }
  override get dataSource(): StarTask | null {
    return super.dataSource;
  }

  private _act(): void {
    const { canGet = false, hasGet = true, star = 0 } = this.dataSource ?? {};
    if (hasGet) return;
    if (canGet) SysRef.sendRpcNotice('28.169', { stars: star });
    else GodCastRwdPanel.getMe().closeMe();
  }
}

/** "(10/12)", with what is needed in red once there is more. */
export const costText = (cost: number, have: number): string =>
  `{c:${PLAIN} (}{c:${have > cost ? OVER : PLAIN} ${cost}}{c:${PLAIN} /${have})}`;
