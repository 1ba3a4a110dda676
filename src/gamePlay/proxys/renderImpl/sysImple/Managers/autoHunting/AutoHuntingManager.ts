import { stage } from '#engine';
import type { Card, CombatStage } from '#game';
import {
  AutoHuntingTpl,
  BattleGround,
  CretType,
  GamePlayTpl,
  InsMonTpl,
  ManagerBase,
  ModelBox,
  OldView,
  oneOf,
  SpeakBubble,
  StrTools,
  SysRef,
  UIStage,
} from '#game';
import type { pbAdventureInfo } from '#netData';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { LateTables } from '#src/game/resource/loader/LateTables';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { SkTplRef } from '#src/gamePlay/proxys/avatarImpl/role/SkTplRef';
import { PfApi } from '#src/pf/PfApi';
import { zhandou1UI } from '#views';
import { DropIcons } from './DropIcons';
import { HuntRound } from './HuntRound';
import { HuntTroops } from './HuntTroops';
import { neighbours } from './neighbours';
import { SkillShow } from './SkillShow';
import type { FreeSummon } from './SummonButtons';
import { SummonButtons } from './SummonButtons';

/** The line-up that hunts. */
const TEAM = 0;
const AD_CLAIMS = 545; // 巡泽每日看广告双倍领取的次数
const SPEAK_RATE = 306; // 巡泽时英雄开口说话的概率（百分比）
const WORDS = 1031; // 雾又浓了，跟紧我|听，前面有钟声|今天的风里有潮气|别怕，有我在|打完这一场就歇…
const BOSS = 62822121; // 首领·&0&
const OVERHEAD = -165;
/** Words have room between the buttons and the boss's sign. */
const WORDS_WIDE = 170;
/** Ms before the heroes begin. */
const READY = 1000;
/** Front, middle, rear and the one behind them. */
const _showIndices = [2, 0, 1, 5] as const;

/** Where heroes hunt when no battle goes on. All that happens here is for the eye: the server knows what it brings. */
export class AutoHuntingManager extends ManagerBase<zhandou1UI> {
  protected override readonly isPart = true;
  private _huntInfo: pbAdventureInfo | null = null;
  private _usedAdCnt = 0;
  private _parts: ReturnType<AutoHuntingManager['_makeParts']> | null = null;
  private _curBB: SpeakBubble | null = null;
  private readonly _summons = new SummonButtons();
  /** The line-up that hunts at the moment: its power may change without anybody coming or going. */
  private _hunters = '';
  /** Files of the boss and its helpers, which stay loaded while their stage is hunted. */
  private _models: readonly string[] = [];

  constructor() {
    super(zhandou1UI);
  }

  protected override initManager(): void {
    this.follow({
      '7.16': this._changed,
      '28.29': () => (this._usedAdCnt = 0),
    });
    this.followOpen({ formatrefresh: () => this._team !== this._hunters && this.checkRefreshAutoHunting() });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const config = { uiStage: OrvRender.myMain, fixUI: true, noTween: true, strict4Close: true, noShield: true };
    UIStage.getMe().setStagePosConfig(_ui, config);
    // Heroes pass before the monsters that they strike.
    _ui.boxSelfStage.parent!.addChild(_ui.boxSelfStage);
    this._parts = this._makeParts(_ui);
    this._summons.bind(_ui);
    _ui.on('resize', this, this.adptUI);
    this.refreshFieldBg();
  }

  protected override afterOpen(): void {
    const { _ui } = this;
    // Below the bars of the main screen.
    _ui.parent?.addChildAt(_ui, 0);
    SysRef.huntHeadManager.showByCmder(this, true);
    SysRef.funEntranceManager.checkFunEntranceSelect();
    this.checkRefreshAutoHunting();
    OldView.getMe().crossWhenLoaded();
  }

  protected override afterClose(): void {
    SysRef.huntHeadManager.showByCmder(this, false);
    this.cleanField();
  }

  /** Wherever a way to it begins, the main screen leaves the city first. */
  override openMe(): boolean {
    const { funEntranceManager } = SysRef;
    return funEntranceManager.HomeMode ? funEntranceManager.changeUI2CombatMode() : super.openMe();
  }

  /** Screens higher than the landscape see more of its ground. */
  override adptUI(): void {
    super.adptUI();
    const { boxField0, boxField1, boxFieldEffect0, boxFieldEffect1 } = this._ui;
    const offsetH = Math.max(0, stage.height - boxField0.height);
    for (const layer of [boxField0, boxField1, boxFieldEffect0, boxFieldEffect1]) layer.centerY = -offsetH / 2;
    if (this._parts) this.refreshFieldBg();
  }

  /** The stage that is hunted; 0 before the server has told. */
  get stageID(): number {
    return this._huntInfo?.curroundindex ?? 0;
  }
  /** Claims doubled by an advertisement: of today, and how many are allowed in a day. */
  get usedCnt(): number {
    return this._usedAdCnt;
  }
  get totalCnt(): number {
    return GamePlayTpl.queryValueByID(AD_CLAIMS);
  }

  setFreeSummonVis(info: FreeSummon): void {
    this._summons.setFreeSummonVis(info);
  }
  /** The calls of the first seven days. */
  setSevenDays(daynum: number, rd: boolean): void {
    this._summons.setSevenDays(daynum, rd);
  }

  /** Begins anew, with the heroes and the stage as they are now. */
  checkRefreshAutoHunting(): void {
    if (!this.isOpen || !this._parts) return;
    this.cleanField();
    this._hunters = this._team;
    const skinOf = ({ Tpl }: Card) => neighbours.cardFeatureTip?.getFashionTpl(Tpl) ?? null;
    this._parts.troops.respawnAutoHuntTroops(this._cards, skinOf);
    this.respawnAutoHuntMons();
  }

  private _changed(info: pbAdventureInfo): void {
    const { stageID } = this;
    const before = this._huntInfo;
    if (before) PfApi.tell((channel) => channel.onAdventureInfoChanged(before));
    this._huntInfo = info;
    this._usedAdCnt = info.ggtimeused;
    if (info.curroundindex === stageID) return;
    LateTables.getMe().when(this, this.changeModelRef);
    if (this._parts) this.refreshFieldBg();
    this.checkRefreshAutoHunting();
  }

  private get _stageTpl(): AutoHuntingTpl | null {
    return AutoHuntingTpl.queryByID(this.stageID);
  }
  private get _cards(): readonly Card[] {
    return SysRef.cardFormatManager.getCardsOfType(TEAM);
  }
  private get _team(): string {
    return this._cards.map(({ CardID, OnlyID }) => `${OnlyID}_${CardID}`).join();
  }

  private _makeParts(ui: zhandou1UI) {
    const slots = (side: 'boxSelfStage' | 'boxTarStage'): CombatStage[] =>
      _showIndices.map((index) => {
        const slot = ui[`${side}${index}`];
        slot.checkInit(side === 'boxTarStage');
        return Object.assign(slot, { index, visible: false });
      });
    const drops = new DropIcons(ui);
    const troops = new HuntTroops(slots('boxSelfStage'), slots('boxTarStage'));
    const beaten = (target: CombatStage): void => {
      if (!target.cret?.curHP) drops.drop(target);
    };
    const round = new HuntRound(troops, new SkillShow(ui), beaten, () => this.respawnAutoHuntMons());
    return { drops, ground: new BattleGround(ui), round, troops };
  }

  private refreshFieldBg(): void {
    this._showBoss();
    const offsetH = Math.max(0, stage.height - this._ui.boxField0.height);
    this._parts?.ground.render(this._stageTpl?.mapRes ?? 0, offsetH);
  }

  private _showBoss(): void {
    const { boxBoss, boxBossPlace, labBoss } = this._ui;
    const [[id = 0] = []] = InsMonTpl.queryByID(this._stageTpl?.insID ?? 0)?.monInfo ?? [];
    const boss = CretType.getTpl(id);
    boxBossPlace.visible = !!boss;
    if (!boss) return;
    boxBoss.getComponent(ModelBox).show(boss.sceneModel);
    labBoss.text = StrTools.getLocalText(BOSS, [boss.name]);
  }

  /** A round begins; now and then someone says something before it. */
  private respawnAutoHuntMons(): void {
    const { round, troops } = this._parts!;
    troops.respawnAutoHuntMons(this._stageTpl?.monIDs ?? [], this._cards.length);
    const speaks = troops.heroes.size > 0 && Math.random() <= GamePlayTpl.queryValueByID(SPEAK_RATE) / 100;
    round.later(READY, () => (speaks ? this.speakB4Attack() : round.attackHuntingTarget()));
  }

  private speakB4Attack(): void {
    const { round, troops } = this._parts!;
    const { boxHighEffLayer } = this._ui;
    // Above all others: there the words cover no face.
    const { root } = [...troops.heroes.keys()].reduce((top, hero) => (hero.y < top.y ? hero : top));
    const { x, y } = root.localToLocal(0, OVERHEAD, boxHighEffLayer);
    this._curBB = SpeakBubble.getBubble(WORDS_WIDE, true);
    this._curBB.showBubble(oneOf(StrTools.toStr(WORDS).split('|')), boxHighEffLayer, x, y, () => {
      this._curBB = null;
      round.attackHuntingTarget();
    });
  }

  private cleanField(): void {
    const { boxHighEffLayer, boxLowEffLayer, boxWordLayer } = this._ui;
    this._curBB?.end();
    this._curBB = null;
    this._parts?.round.stop();
    this._parts?.drops.clear();
    this._parts?.troops.clear();
    for (const layer of [boxHighEffLayer, boxLowEffLayer, boxWordLayer])
      for (const child of [...layer.children]) child.destroy();
  }

  /** The boss of the new stage, for that of the old one. */
  private changeModelRef(): void {
    for (const url of this._models) SkTplRef.releaseTpl(this, url);
    const monsters = InsMonTpl.queryByID(this._stageTpl?.insID ?? 0)?.monInfo ?? [];
    const models = new Set(monsters.flatMap(([id]) => CretType.getTpl(id)?.sceneModel ?? []));
    this._models = [...models].flatMap((id) => ResUrls.getMe().getFullResUrl('avatar', `${id}`, `${id}.sk`) ?? []);
    for (const url of this._models) SkTplRef.refTpl(this, url, () => {});
  }
}
