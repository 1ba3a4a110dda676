/*
 * Draws the hero's pet place as hidden, locked, empty or filled with the pet's icon and stars. The
 * card is kept by show for _tap, which applies the same _isOpen rule again: an open place leads to
 * the panel for choosing, a locked one to a message with the star and level it needs.
 */
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import type { yingxiongxinxiUI } from '#views';
import { SysRef } from '../../SysRef';
import type { Card } from '../card/cardBase/Card';
import { CardTool } from '../card/cardBase/CardTool';
import { OpenGridTpl } from '../fate/tpl/OpenGridTpl';
import { neighbours } from './neighbours';
import { asThing } from './worn/asThing';

const PETS = 123;
const CHOOSE = 1923; // 选择灵宠
const OPENS = 1924; // &0&解锁灵宠位
const LEVEL = 212; // 级
/** Of the panel that pairs both: the hero chooses. */
const CHOOSES_PET = 1;
const STAR = { width: 18, height: 18, space: -4 };

/** The hero's pet, or the place for one. */
export class HeroPet {
  private _card: Card | null = null;

  constructor(private readonly _ui: yingxiongxinxiUI) {
    _ui.boxPet.on('click', this, this._tap);
  }

  show(card: Card): void {
    this._card = card;
    const { _ui } = this;
    const { pet: pets } = neighbours;
    _ui.boxPet.visible = !!pets && card.OnlyID !== 0 && SysRef.funcopenManager.sysAvailable(PETS);
    if (!pets || !_ui.boxPet.visible) return;
    const isOpen = this._isOpen(card);
    // A locked place doesn't ask for a pet, so the icon and stars are hidden below.
    const pet = isOpen ? pets.getPetByCard(card.OnlyID) : null;
    _ui.imgPetLock.visible = !isOpen;
    _ui.imgTipPet.visible = isOpen && !pet && pets.getCanEquipPet();
    _ui.icnPet.visible = _ui.listPetStar.visible = !!pet;
    if (!pet) return;
    const { actItem, equipIcon: icon, name, quality, star } = pet;
    _ui.icnPet.canOperate = false;
    _ui.icnPet.dataSource = asThing(actItem[0].dwBaseId, { name, icon, quality });
    _ui.listPetStar.render(star, STAR);
  }

  private get _place(): OpenGridTpl | null {
    return OpenGridTpl.queryByTypeNGridIndex(OpenGridTpl.TYPE.pet, 0);
  }

  private _isOpen({ Level, Star }: Card): boolean {
    const { _place: place } = this;
    // Both must be reached: with lev 100 and star 5, a hero of level 120 and star 4 stays locked.
    // Without a template the place counts as locked.
    return !!place && Level >= place.lev && Star >= place.star;
  }

  private _tap(): void {
    const { _card: card, _place: place } = this;
    if (!card || !place) return;
    if (this._isOpen(card)) neighbours.petChangeTips?.open({ type: CHOOSES_PET, title: StrTools.getLocalText(CHOOSE) });
    else {
      // A lev of 0 leaves the level out of the message; with 60, the number and its unit follow
      // the star words.
      const level = place.lev ? `${place.lev}${StrTools.getLocalText(LEVEL)}` : '';
      SendMsgTools.messageLocalText(OPENS, [CardTool.starWords(place.star) + level]);
    }
  }
}
