import type { PointerInput } from '#engine';
import { Box } from '#engine';
import { codeSkin, FeatureTool, StrTools, SysRef } from '#game';
import type { pbCountryWarRankInfo } from '#netData';
import { CountryOperType } from './CountryOperType';
import { CountryTool } from './CountryTool';

const CAMP = 1;
const MEDALS = ['1st.png', '2nd.png', '3rd.png'];
/** Where the name stands beside a flag. */
const BESIDE_FLAG = 301;
/** Where it stands beside a face. */
const BESIDE_FACE = 260;

/** A camp or a player in the ranking of the war. */
export class CountryRankCell extends Box<pbCountryWarRankInfo> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tapped);
  }

  override set dataSource(row: pbCountryWarRankInfo) {
    super.dataSource = row;
    if (!row) return;
    const { headFrameId, headId, nCamp, nParm, rank, szName, type } = row;
    const isCamp = type === CAMP;
    const medal = MEDALS[rank - 1];
    this.nodes.imgRank.skin = medal ? codeSkin(medal) : '';
    this.nodes.labRank.text = medal ? '' : `${rank}`;
    this.nodes.imgHead.skin = isCamp ? '' : FeatureTool.getIcon(headId);
    this.nodes.imgCamp.skin = isCamp ? CountryTool.getRes(nCamp) : '';
    this.nodes.border.visible = this.nodes.imgHeadBg.visible = !isCamp;
    if (!isCamp) FeatureTool.setCosPortBorder(this.nodes.border, headFrameId);
    this.nodes.labName.text = isCamp ? CountryTool.getName(nCamp) : szName;
    this.nodes.labName.x = isCamp ? BESIDE_FLAG : BESIDE_FACE;
    this.nodes.labPoint.text = StrTools.getCurrencyStr(nParm);
  }

  private _tapped(event: PointerInput): void {
    const { onlyId: parm1, platId: parm2, type } = this.dataSource;
    if (type === CAMP) return;
    event.stopPropagation();
    SysRef.sendRpcNotice('31.158', { qType: CountryOperType.NW_VIEW, parm1, parm2 });
  }
}
