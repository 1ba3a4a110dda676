import type { Sprite } from '#engine';
import { ServerDate } from '#src/game/orv/render/sysTools/utils/ServerDate';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { LogicProxy } from '#src/gamePlay/proxys/logicImpl/LogicProxy';
import { MyLogicData } from '#src/gamePlay/proxys/logicImpl/MyLogicData';
import { QueryTools } from '#src/gamePlay/proxys/logicImpl/QueryTools';
import { CoinTpl } from '#src/gamePlay/proxys/logicImpl/types/tpl/CoinTpl';
import { daojutipsUI } from '#views';
import { DefaultStyle } from '../../DefaultStyle';
import { GameAction } from '../../GameAction';
import { CardTool } from '../card/cardBase/CardTool';
import { CardTpl } from '../card/tpl/CardTpl';
import { Holdings } from '../item/Holdings';
import { ItemTool } from '../item/ItemTool';
import { GetWayTip } from './GetWayTip';
import { tips } from './neighbours';
import { showHero } from './showHero';
import { TipsBase } from './TipsBase';
import { onInk, showHead } from './tipHead';

/** Explains an item, and offers to use it or to get more. */
export class ItemTips extends TipsBase<daojutipsUI, ItemRecord> {
  constructor() {
    super(daojutipsUI);
  }

  openTips(item: ItemRecord, attachObj: Sprite | null = null, canOper = false): void {
    this.open(item, attachObj, canOper);
  }

  openId(dwBaseId: number): void {
    const item = QueryTools.readItemTemplate({ dwBaseId, dwCount: 1 });
    if (item.baseInfo) this.openTips(item);
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnGet.on('click', this, () => GetWayTip.getMe().open(this._info));
    this._ui.btnUse.on('click', this, this._use);
    this._ui.btnSkill.on('click', this, () => showHero(this, this._info.baseInfo.cardID));
  }

  protected override renderInfo(): void {
    const { _canOper, _info: item, _ui } = this;
    const { desc, reqLev, useStr } = item.baseInfo;
    showHead(_ui, item);
    _ui.labHave.text = StrTools.getCurrencyStr(Holdings.countOf(item.dwBaseId));
    _ui.labDesc.innerHTML = onInk(desc);
    this.fit(_ui.labDesc);
    _ui.boxLevel.visible = reqLev > 1;
    _ui.labLevel.text = StrTools.getLocalText(Texts.LEVEL, [reqLev]);
    const { FONT_COLOR_NEGATIVE, FONT_COLOR_POSITIVE } = DefaultStyle;
    _ui.labLevel.color = MyLogicData.getLevel() >= reqLev ? FONT_COLOR_POSITIVE : FONT_COLOR_NEGATIVE;
    _ui.boxTime.visible = ItemTool.canExpire(item);
    if (_ui.boxTime.visible) _ui.labTime.text = dateOf(item.endtime!);
    const ways = ItemTool.getAccessList(item);
    _ui.boxGetWay.visible = _ui.btnGet.visible = ways.length > 0;
    _ui.labWay.text = ways.map(({ desc }) => desc.split('：', 1)[0]).join('、');
    if (ways.length) this.fit(_ui.labWay);
    _ui.btnUse.visible = _canOper && useStr !== '' && !!item.i64Id;
    _ui.btnUse.label = useStr;
    _ui.boxUse.visible = _ui.btnUse.visible || _ui.btnGet.visible;
    _ui.boxLine.visible = _ui.boxLevel.visible || _ui.boxTime.visible || ways.length > 0;
    const hero = CardTpl.queryByID(item.baseInfo.cardID);
    _ui.boxSkill.visible = hero !== null;
    _ui.listSkill.array = hero ? CardTool.getNewCard(hero.id).showSkills.map((skill) => ({ ...skill, act: true })) : [];
    // These are for tips that build on this one.
    for (const box of [_ui.boxChip, _ui.boxShop]) box.visible = false;
  }

  protected override refreshWatchers(): void {
    const { dwBaseId } = this._info;
    this.notice_items.add(dwBaseId);
    this.notice_wealth.add(CoinTpl.queryByItem(dwBaseId)?.id ?? -1);
  }

  private _use(): void {
    const { baseInfo, dwBaseId, i64Id } = this._info;
    if (tips.roseManager?.itemID === dwBaseId) tips.roseManager.use();
    // Tickets and the like are used where they are asked for.
    else if (baseInfo.gameActionId > 0) {
      if (!GameAction.doAction(baseInfo.gameActionId)) return;
    } else LogicProxy.getMe().handleUICommand('logicItemUseReq', { i64Id });
    this.closeMe();
  }
}

/** Of server seconds, to the minute. */
function dateOf(seconds: number): string {
  const { date, hour, minute, month, year } = new ServerDate(seconds * 1000);
  const [day, time] = [
    [year, month + 1, date],
    [hour, minute],
  ].map((parts) => parts.map((part) => `${part}`.padStart(2, '0')));
  return `${day.join('-')} ${time.join(':')}`;
}
