import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import type { ClanActUpTpl } from './ClanActUpTpl';
import { ClanTaskCmd } from './ClanTaskCmd';

const REACHES = 1742; // 宗门活跃达到&0&级

interface LevelReward {
  readonly tpl: ClanActUpTpl;
  /** The player's own. */
  readonly lev: number;
  readonly gotted: boolean;
}

/** The reward of a level of activity. */
export class ClanTaskRwdCell extends Box<LevelReward> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btn.on('click', this, () =>
      SysRef.sendRpcNotice(ClanTaskCmd.REQ_GET_RWD, { index: this.dataSource.tpl.lev }),
    );
  }

  override set dataSource(reward: LevelReward) {
    super.dataSource = reward;
    if (!reward) return;
    const { gotted, lev, tpl } = reward;
    const { formatHTML, getLocalText } = StrTools;
    const isMet = lev >= tpl.lev;
    const button = this.nodes.btn;
    this.nodes.finish.visible = gotted;
    button.visible = !gotted;
    button.disabled = !isMet;
    button.label = getLocalText(isMet ? Texts.CLAIM : Texts.NOT_REACHED);
    this.nodes.desc.innerHTML = formatHTML(getLocalText(REACHES, [tpl.lev]));
    this.nodes.listRwd.array = tpl.rwds.map((item) => ({ item }));
  }
}
