import type { TopEntry } from '#game';
import { CoinIcon, GamePlayTpl, RankTop3Cell, SendMsgTools, StrTools, SysRef, TplTable } from '#game';
import type { pbLeiTaiFightTargets } from '#netData';
import { CSArenaBotTpl } from './CSArenaBotTpl';
import { CSArenaObsTip } from './CSArenaObsTip';
import { DEFENCE, TICKET } from './ringRules';

type Target = pbLeiTaiFightTargets & TopEntry;

const CLOSED = 1811; // 赛季尚未开始

/** Somebody of the ring to challenge. */
export class CsModelBox extends RankTop3Cell<Target> {
  protected override onAwake(): void {
    super.onAwake();
    for (const node of [this.nodes.chlg, this.nodes.chlg2]) node.on('click', this, this._challenge);
    const icon = this.nodes.cost.nodes.icon.getComponent(CoinIcon);
    icon.showID(GamePlayTpl.queryValueByID(TICKET));
  }

  protected override render(entry: Target): void {
    const { botid, point, target } = entry;
    const isReal = !!Number(target?.onlyId);
    const bot = isReal ? null : TplTable.getTbl(CSArenaBotTpl).getTplInfo(botid);
    const name = isReal ? StrTools.nameWithZone(target!.myname, target!.onlyId) : (bot?.name ?? '');
    super.render({ ...entry, name, bodyId: isReal ? target!.bodyId : bot?.body });
    const { fightscore = [], hideinfo = [] } = target ?? {};
    const shown = DEFENCE.filter((type) => !hideinfo[type]).map((type) => Number(fightscore[type] ?? 0));
    const power = isReal ? shown.reduce((sum, each) => sum + each, 0) : (bot?.cp ?? 0);
    this.nodes.cp.text = StrTools.getCurrencyStr(power);
    this.nodes.pt.nodes.pt.text = `${point}`;
    const { isFreeChlg } = SysRef.csArenaManager;
    for (const node of [this.nodes.chlg, this.nodes.cost]) node.visible = !isFreeChlg;
    this.nodes.chlg2.visible = isFreeChlg;
  }

  private _challenge(): void {
    const { botid, point, rank, target } = this.dataSource!;
    const { csArenaManager } = SysRef;
    if (!csArenaManager.Open) SendMsgTools.messageLocalText(CLOSED);
    else if (Number(target?.onlyId)) csArenaManager.asyncReqObs(target!.onlyId, rank, point);
    else {
      const bot = TplTable.getTbl(CSArenaBotTpl).getTplInfo(botid);
      if (bot) CSArenaObsTip.getMe().open({ bot, rank, point });
    }
  }
}
