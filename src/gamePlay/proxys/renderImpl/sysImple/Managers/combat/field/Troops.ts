import type { Sprite } from '#engine';
import { Ease, timer } from '#engine';
import type { pbActionSwitchFightObj } from '#netData';
import { YYTween } from '#src/game/orv/render/sysTools/utils/YYTween';
import { ResGetTools } from '#src/gamePlay/proxys/avatarImpl/ResGetTools';
import { Cret } from '#src/gamePlay/proxys/logicImpl/materias/Cret';
import { StateChange } from '#src/gamePlay/proxys/logicImpl/materias/CretState';
import { Role } from '#src/gamePlay/proxys/logicImpl/materias/Role';
import { ZhuJueRole } from '#src/gamePlay/proxys/logicImpl/materias/ZhuJueRole';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import { SysRef } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { CombatTween } from '#src/simAPI/CombatTween';
import type { zhandouUI } from '#views';
import { CombatConst } from '../CombatConst';
import type { Fighter } from '../FightRecord';
import { FashionTpl } from '../rows/FashionTpl';
import { bossOf, hasOneFoe } from './bossOf';
import type { CombatFieldBase } from './CombatFieldBase';
import type { CombatSlot, RelicSlot } from './CombatSlot';
import { relicModel } from './relicFigures';

const BEAUTIES = 110;
/** How far above its place a fighter appears. */
const DROP = 100;
/** Ms by which a boss comes after the others. */
const BOSS_WAIT = 120;
/** Ms until the word that opens the battle is gone: one thing is said at a time. */
const BOSS_NAME = 1300;
/** Ms of its one leap from beyond the screen. */
const BOSS_LEAP = 480;
const BOSS_FAR = 560;
const BOSS_HIGH = 230;
const BOSS_QUAKE = '90_16_400';
const BOSS_THUMP = 'hit_fist.mp3';
/** Ms until a reserve steps out of its cloud. */
const ALTER_ENTER = 1100;

/** Who stands in a place when the battle begins. */
export interface Stander {
  readonly model: number;
  /** Its feet are at the origin. */
  readonly place: Sprite;
}

/** Brings fighters into their slots, and takes them out. */
export class Troops {
  /** By side and place: "0_2" is the third on the left. */
  private _alterDic: Record<string, Cret> = {};
  private _winners: ReadonlySet<number> = new Set();

  constructor(
    private readonly _field: CombatFieldBase,
    private readonly _ui: zhandouUI,
  ) {}

  /** Fighters wear the skins that their looks name. */
  static wearSkins(fighters: readonly Fighter[]): void {
    for (const fighter of fighters) {
      const { feature, cardpos } = fighter;
      const skin = cardpos >= 0 && feature[3] ? FashionTpl.queryByID(feature[3]) : null;
      if (!skin) continue;
      fighter.fashionTpl = skin;
      fighter.fashion = feature[3];
      feature[0] = skin.modelScene;
      feature[3] = 0;
    }
  }

  /** Our side, as it will stand: it isn't there yet. */
  gather(): readonly Stander[] {
    const { chlgInfo: info, selfStages } = this._field;
    if (!info) return [];
    this._centreAll();
    return info.carobjs.flatMap(({ cardpos, debutround, feature, isplayerteam, tmpid }) => {
      const isThere = isplayerteam && !debutround && !CombatConst.isBeauty(info, tmpid);
      const slot = isThere ? selfStages[cardpos] : undefined;
      return slot ? { model: feature[0] ?? 0, place: slot.modelStage } : [];
    });
  }

  placeAll(): void {
    const { _field, _ui } = this;
    const info = _field.chlgInfo;
    if (!info) return;
    const hasBeauties =
      SysRef.funcopenManager.panelCanOpen(BEAUTIES, false) && info.beautys.some(({ itemid }) => itemid);
    _ui.boxLeftBeauty.visible = hasBeauties && !CombatConst.leftIsMon(info);
    _ui.boxRightBeauty.visible = hasBeauties && !CombatConst.rightIsMon(info);
    for (const isLeft of [true, false]) this._prepareRelic(isLeft);
    const crets = new Map<number, Cret>();
    for (const fighter of info.carobjs) {
      _field.cardDic[fighter.tmpid] = fighter;
      if (fighter.debutround || CombatConst.isBeauty(info, fighter.tmpid)) continue;
      if (CombatConst.isRelic(fighter.cardpos)) this._showRelic(fighter);
      else {
        const cret = this.create(fighter);
        crets.set(fighter.tmpid, cret);
        _field.respawnCret(cret);
      }
    }
    for (const [, position] of robotsOf(_field)) {
      const slot = _field.selfStages[position];
      if (slot?.cret) slot.visible = false;
    }
    for (const fighter of info.backobjs) {
      _field.cardDic[fighter.tmpid] = fighter;
      const cret = crets.get(fighter.tmpid) ?? this.create(fighter, true);
      this._alterDic[`${fighter.isplayerteam ? 0 : 1}_${fighter.cardpos}`] = cret;
    }
    this._centreAll();
    this.showAlters();
    CombatTween.to(_ui.imgFightStartMask, { alpha: 0 }, 700);
  }

  /** Those that come in this round. */
  enterLate(round: number): boolean {
    const late = this._field.chlgInfo?.carobjs.filter(({ debutround }) => debutround && debutround === round) ?? [];
    for (const fighter of late) this._field.respawnCret(this.create(fighter));
    return late.length > 0;
  }

  create(fighter: Fighter, alter = false): Cret {
    const { cardid, feature, isplayerteam } = fighter;
    const cret = isplayerteam ? new Role(0, alter) : new Cret(0, alter);
    const row = CretType.getTpl(cardid);
    const values = {
      tmpId: fighter.tmpid,
      name: row?.name ?? '',
      index: fighter.cardpos,
      lifeState: 0,
      curHP: Number(fighter.nowhp),
      maxHP: Number(fighter.maxhp),
      curShield: 0,
      curEShield: 0,
      curRage: fighter.xsenergy,
      insData: fighter,
      // Stories say themselves how strong their monsters are.
      level:
        CretType.isMonster(cardid) && !this._field.tellsStory
          ? ((row as { level?: number } | null)?.level ?? fighter.cardlev)
          : fighter.cardlev,
      feature: { dwCretTypeId: cardid, Feature: { arModels: feature } },
    };
    for (const [key, value] of Object.entries(values)) cret.sv(key as 'insData', value as never);
    cret.origModels = [...feature];
    return cret;
  }

  respawn(cret: Cret, alter: boolean): void {
    const { stageDic, selfStages, tarStages } = this._field;
    const slot = (cret instanceof Role ? selfStages : tarStages)[cret.index];
    if (!slot) return;
    cret.onCombat = true;
    this._forget(slot);
    slot.attachCret(cret);
    slot.visible = true;
    stageDic[cret.tmpID] = slot;
    // Reserves count from now on.
    this._field.updateGlobalHPBar(cret);
    const boss = bossOf(this._field.chlgInfo, this._field.insTpl);
    if (alter) this._stepIn(slot);
    else if (boss?.tmpid === cret.tmpID && !(cret instanceof Role)) this._bossIn(slot);
    else this._dropIn(slot);
  }

  remove(index: number, isFoe: boolean): void {
    const slot = (isFoe ? this._field.tarStages : this._field.selfStages)[index];
    if (!slot) return;
    this._forget(slot);
    slot.removeCret();
    slot.visible = false;
  }

  /** Reserves take the places of fighters. False when none came. */
  switchIn(switchs: readonly pbActionSwitchFightObj[]): boolean {
    let came = false;
    for (const { listtype, pos, statusgot, statusgotlev } of switchs) {
      const key = `${listtype}_${pos}`;
      const cret = this._alterDic[key];
      if (!cret) continue;
      delete this._alterDic[key];
      came = true;
      this._field.respawnCret(cret, true);
      const slot = this._field.stageDic[cret.tmpID];
      statusgot.forEach((statusid, i) => {
        const change = { changetype: StateChange.SCT_ADD, statusid, statuslv: statusgotlev[i] ?? 1, statusplies: 1 };
        slot?.attachStatus({ ...change, changehp: 0, finalhp: 0, shield: 0, xsshield: 0, xsenergy: 0, givertmpid: 0 });
      });
    }
    return came;
  }

  /** The reserves that are left. */
  showAlters(): void {
    const { imgMyAlters, listMyAlters, imgFoeAlters, listFoeAlters } = this._ui;
    for (const [side, image, list] of [
      ['0', imgMyAlters, listMyAlters],
      ['1', imgFoeAlters, listFoeAlters],
    ] as const) {
      const crets = Object.entries(this._alterDic).flatMap(([key, cret]) => (key.startsWith(side) ? [cret] : []));
      image.visible = crets.length > 0;
      list.array = crets.map((cret) => ({ icon: `${cret.getTplInfo()?.icon}.png` }));
    }
  }

  /** The next cleaning leaves these where they stand. */
  keep(winners: ReadonlySet<number>): void {
    this._winners = winners;
  }

  clean(): void {
    const { stageDic, cardDic, selfStages, tarStages, myZhuJue, foeZhuJue } = this._field;
    this._alterDic = {};
    for (const slot of [...selfStages, ...tarStages, myZhuJue, foeZhuJue]) {
      timer.clearAll(slot);
      CombatTween.clearAll(slot.root);
      slot.recoverStagePos();
      const wins = !!slot.cret && this._winners.has(slot.cret.tmpID);
      // The result comes a moment later.
      const lies = !!slot.cret && slot.cret.curHP <= 0 && this._winners.size > 0;
      if (wins || lies) {
        slot.restCret(!wins);
        continue;
      }
      slot.removeCret();
      slot.visible = false;
    }
    this._winners = new Set();
    for (const dic of [stageDic, cardDic]) for (const id of Object.keys(dic)) delete dic[Number(id)];
    const { boxLeftBeauty, boxRightBeauty, imgMyAlters, imgFoeAlters, imgFightStartMask } = this._ui;
    for (const node of [boxLeftBeauty, boxRightBeauty, imgMyAlters, imgFoeAlters]) node.visible = false;
    CombatTween.clearAll(imgFightStartMask);
    imgFightStartMask.alpha = 1;
  }

  private _forget(slot: CombatSlot): void {
    const { stageDic } = this._field;
    for (const [id, other] of Object.entries(stageDic)) if (other === slot) delete stageDic[Number(id)];
  }

  private _centreAll(): void {
    const { _field, _ui } = this;
    if (_field.tellsStory) return;
    this._centre(_ui.boxSelfStage, _field.selfStages, true);
    this._centre(_ui.boxTargetStage, _field.tarStages, false);
  }

  /** Few fighters stand in the middle of the ground, not in its upper half. Whoever comes later counts, too. */
  private _centre(side: Sprite, slots: readonly CombatSlot[], isLeft: boolean): void {
    const { carobjs = [], backobjs = [] } = this._field.chlgInfo ?? {};
    const places = [...carobjs, ...backobjs].flatMap(({ cardpos, isplayerteam }) =>
      isplayerteam === isLeft ? (slots[cardpos] ?? []) : [],
    );
    side.centerY = places.length ? middleOf(slots) - middleOf(places) : 0;
  }

  private _relicOf(isLeft: boolean): RelicSlot {
    return isLeft ? this._field.myZhuJue : this._field.foeZhuJue;
  }

  private _prepareRelic(isLeft: boolean): void {
    const slot = this._relicOf(isLeft);
    slot.visible = false;
    const model = this._field.chlgInfo && relicModel(this._field.chlgInfo, isLeft);
    if (model) slot.attachCret(new ZhuJueRole(model), true);
  }

  private _showRelic({ isplayerteam, tmpid }: Fighter): void {
    const slot = this._relicOf(isplayerteam);
    if (!slot.cret) return;
    this._field.stageDic[tmpid] = slot;
    if (slot.visible) return;
    slot.visible = true;
    slot.enterScene();
  }

  private _dropIn(slot: CombatSlot): void {
    const { root } = slot;
    const land = (): void => {
      ResGetTools.playComBatSkEffect(slot.modelStage, 'jianglinyanwu');
      YYTween.shake(root, 0, 6, 200, true);
    };
    CombatTween.clearAll(root);
    slot.recoverStagePos();
    CombatTween.from(root, { y: root.y - DROP }, this._field.ACT_ENTER, { ease: Ease.circIn, complete: land });
  }

  private _bossIn(slot: CombatSlot): void {
    const { root } = slot;
    const land = (): void => {
      for (const scale of [1, 1.8]) {
        const dust = ResGetTools.playComBatSkEffect(slot.modelStage, 'jianglinyanwu');
        if (dust) Object.assign(dust, { scaleX: scale, scaleY: scale });
      }
      this._field.checkShakeScreen(BOSS_QUAKE);
      this._field.checkPlaySound(BOSS_THUMP);
    };
    slot.showBoss(hasOneFoe(this._field.chlgInfo), BOSS_NAME);
    CombatTween.clearAll(root);
    slot.recoverStagePos();
    const { x, y } = root;
    const update = (): void => {
      const left = (root.x - x) / BOSS_FAR;
      root.y = y - BOSS_HIGH * 4 * left * (1 - left);
    };
    root.x = x + BOSS_FAR;
    CombatTween.to(root, { x }, BOSS_LEAP, { delay: BOSS_WAIT, update, complete: land });
  }

  private _stepIn(slot: CombatSlot): void {
    slot.visible = false;
    const cloud = slot.parent;
    const effects = ['200002', '200001'].map(
      (id) => cloud && ResGetTools.playComBatSkEffect(cloud, id, 'texiao', false, 0, false),
    );
    for (const effect of effects)
      if (effect) Object.assign(effect, { x: slot.x + slot.width / 2, y: slot.y + slot.height });
    timer.once(ALTER_ENTER, slot, () => {
      slot.visible = true;
    });
  }
}

function middleOf(places: readonly { readonly y: number }[]): number {
  const heights = places.map(({ y }) => y);
  return (Math.min(...heights) + Math.max(...heights)) / 2;
}

/** Helpers of a scripted battle: kind and place. */
export const robotsOf = ({ insTpl }: CombatFieldBase): number[][] =>
  `${insTpl?.robotInfo || ''}`.split('|').flatMap((pair) => (pair ? [pair.split('_').map(Number)] : []));
