/*
 * Draws one place of the podium, held by a player, a robot or nobody, and sends the thumbs-up for
 * it. A negative `botid` marks a robot, whose name and body come from a table; a player brings
 * both in `sinfo`, and an empty place falls back to defaults.
 */
import type { TopEntry } from '#game';
import { MyLogicData, RankTop3Cell, StrTools, SysRef, TplTable } from '#game';
import type { pbLeiTaiRankSingleInfo } from '#netData';
import { CSArenaBotTpl } from './CSArenaBotTpl';
import { CSArenaCmd } from './CSArenaCmd';
import { TiantiTitleTpl } from './TiantiTitleTpl';

/** One of the first three, from 0; maybe nobody. */
type Honoured = Partial<pbLeiTaiRankSingleInfo> & { readonly index: number };

/** Titles of the ring stand behind those of the ladder. */
const TITLES = 100;

/** One of the first three of the ring, whom others give a thumbs-up. */
export class ThumbBox extends RankTop3Cell<Honoured & TopEntry> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.chlg.on('click', this, () => {
      // Robots and empty places have no `sinfo`, so a tap on them sends nothing.
      const player = this.dataSource?.sinfo;
      if (player) SysRef.sendRpcNotice('31.3', { querytype: CSArenaCmd.TYPE_THUMB, targetonlyid: player.onlyId });
    });
  }

  protected override render(entry: Honoured & TopEntry): void {
    const { botid = 0, index, point = 0, thumnum = 0 } = entry;
    const player = entry.sinfo;
    const bot = botid < 0 ? TplTable.getTbl(CSArenaBotTpl).getTplInfo(botid) : null;
    const name = player ? StrTools.nameWithZone(player.myname, player.onlyId) : (bot?.name ?? '');
    super.render({ index, name, bodyId: player?.bodyId ?? bot?.body, playVal: point } as Honoured & TopEntry);
    // `index` counts from 0, so the three places read the rows 100, 101 and 102.
    const row = TplTable.getTbl(TiantiTitleTpl).getTplInfo(index + TITLES);
    this.nodes.title.skin = this.titleUrl(row?.title ?? 0);
    const button = this.nodes.chlg;
    button.visible = !!player;
    // Ids are compared as text, since two equal 64-bit ids need not be equal under `===`.
    const isOwn = `${player?.onlyId}` === `${MyLogicData.roleOnlyId}`;
    button.disabled = isOwn || !SysRef.csArenaManager.hasThumbTime;
    button.nodes.num.text = `${thumnum}`;
  }
}
