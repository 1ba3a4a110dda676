import {
  FeatureTool,
  ItemTool,
  ManagerBase,
  MyLogicData,
  ownDuelist,
  rewardTiers,
  SexType,
  StrTools,
  SysRef,
  Texts,
  TplTable,
  UIStage,
} from '#game';
import type { pbLeiTaiQueryRankListRet, pbLeiTaiRankSingleInfo } from '#netData';
import { kuafuleitai2UI } from '#views';
import { CSArenaBotTpl } from './CSArenaBotTpl';
import { CSArenaCmd } from './CSArenaCmd';
import { CSArenaRankTpl } from './CSArenaRankTpl';
import type { RingRank } from './RingRankCell';

const NONE = 783; // 未上榜
const PODIUM = 3;
/** Tabs of the rewards, by what their places get. */
const rewards = { 1: 'srwds', 2: 'drwds' } as const;

/** The ranking of the ring, and what its places get at the end of the season and each day. */
export class CSArenaRankTip extends ManagerBase<kuafuleitai2UI> {
  private _list: pbLeiTaiQueryRankListRet = { infos: [], histroyrank: -1 };

  constructor() {
    super(kuafuleitai2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({
      '31.17': (list) => {
        this._list = list;
        this._render();
      },
      '28.29': this._ask,
    });
  }

  get View(): kuafuleitai2UI {
    return this._ui;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabCsArenaRank.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this.keepAsking(this._ask);
    this._render();
  }

  private _ask(): void {
    SysRef.csArenaManager.reqMsg(CSArenaCmd.TYPE_RANK);
  }

  private _render(): void {
    const { _list, _ui } = this;
    const column = rewards[_ui.tabCsArenaRank.selectedIndex as keyof typeof rewards];
    _ui.boxRank.visible = !column;
    _ui.boxRwds.visible = !!column;
    const { mypoint = 0, myrank = -1 } = SysRef.csArenaManager.MyInfo ?? {};
    const rows = _list.infos.map(entryOf);
    for (const [i, box] of [_ui.box0, _ui.box1, _ui.box2].entries()) {
      const row = rows[i];
      box.dataSource = row
        ? { name: row.name, bodyId: row.look, onlyId: row.onlyId, playVal: row.rank }
        : (null as never);
    }
    _ui.listRank.array = rows.slice(PODIUM);
    // All stand there with the power of their main line-up.
    const { name, power } = ownDuelist(0);
    _ui.boxMy.dataSource = {
      index: myrank,
      rank: mypoint,
      name: StrTools.nameWithZone(name, MyLogicData.roleOnlyId),
      cp: power,
      clan: '',
      lev: MyLogicData.getLevel(),
      look: SexType.myLook,
      bID: FeatureTool.getMyCosBorderID(),
      onlyId: MyLogicData.roleOnlyId,
    };
    const best = [_list.histroyrank, myrank].filter((rank) => rank > 0);
    _ui.labHis.text = best.length ? `${Math.min(...best)}` : StrTools.getLocalText(NONE);
    if (column) this._renderRewards(column, myrank);
  }

  private _renderRewards(column: 'drwds' | 'srwds', myrank: number): void {
    const { _ui } = this;
    const rows = TplTable.getTbl(CSArenaRankTpl).getAll();
    const pairs = (items: string) =>
      ItemTool.splitAsItems(items).map(({ dwBaseId: type, dwCount: value }) => ({ type, value }));
    _ui.listRwds.array = rewardTiers(
      rows.map((row) => ({ id: row.id, rwd: pairs(row[column]) })),
      myrank,
    );
    const own = myrank > 0 ? rows.find(({ id }) => id >= myrank) : null;
    _ui.labMyRwd.text = own ? `你在第${myrank}名` : StrTools.getLocalText(Texts.UNRANKED);
    _ui.listMyRwd.array = own ? pairs(own[column]) : [];
  }
}

function entryOf({ botid, point, sinfo }: pbLeiTaiRankSingleInfo, i: number): RingRank {
  const bot = botid < 0 ? TplTable.getTbl(CSArenaBotTpl).getTplInfo(botid) : null;
  const common = { index: i + 1, rank: point };
  if (!sinfo)
    return {
      ...common,
      name: bot?.name ?? '',
      clan: '',
      cp: bot?.cp ?? 0,
      lev: bot?.level ?? 0,
      look: bot?.head ?? 1,
      bID: 0,
      onlyId: 0,
    };
  return {
    ...common,
    name: StrTools.nameWithZone(sinfo.myname, sinfo.onlyId),
    cp: Number(sinfo.fightscore[0] ?? 0),
    clan: sinfo.clanname,
    lev: sinfo.lev,
    look: sinfo.headId,
    bID: sinfo.headframeid,
    onlyId: sinfo.onlyId,
  };
}
