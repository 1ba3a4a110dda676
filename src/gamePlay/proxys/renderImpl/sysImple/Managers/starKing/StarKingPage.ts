import type { Card, GridEntry, Seat, Wearable, Step as WornStep } from '#game';
import { AttrType, asThing, bestFirst, CardTool, GamePlayTpl, SysRef, WornPage } from '#game';
import { xingjunpeidaiUI } from '#views';
import { StarKingUnit } from './StarKingUnit';
import type { StarLord } from './StarLords';
import { attrsOf, Step } from './StarLords';

/** The star from which heroes have a lord. */
const FIRST_STAR = 912; // 英雄多少星起可以佩戴星君

interface LordChoice extends Wearable {
  readonly lord: StarLord;
}

/** The star lord of a hero. */
export class StarKingPage extends WornPage<LordChoice, xingjunpeidaiUI> {
  static override readonly FUN_ID = 139;

  constructor() {
    super(xingjunpeidaiUI, { tag: 'node25', label: '星君', place: 15, ground: 'ui/yingxiong/heroStars.webp' });
  }

  protected override closedBy(card: Card): string {
    const star = GamePlayTpl.queryValueByID(FIRST_STAR);
    return card.Star >= star ? '' : CardTool.starWords(star);
  }

  protected override idOf({ lord }: LordChoice): unknown {
    return lord.tpl.modelId;
  }
  protected seatsOf(card: Card): readonly Seat<LordChoice>[] {
    const lord = SysRef.starKingManager.wornBy(card.OnlyID);
    const dot = lord ? SysRef.starKingManager.hasNews(lord) : this.fits(card) && calledBy(card) !== undefined;
    return [{ worn: lord && this._choiceOf(lord), dot }];
  }
  protected override leadOf(): WornStep | null {
    const lord = this.card && calledBy(this.card);
    return lord ? { label: '去激活', go: () => SysRef.starKingManager.openLord(lord.tpl.modelId) } : null;
  }
  /** Those of its job that nobody wears. */
  protected choicesFor({ job }: Card): readonly LordChoice[] {
    const free = SysRef.starKingManager.lords.filter(
      ({ caid_id, isActive, tpl }) => isActive && !caid_id && tpl.occupation === job,
    );
    return bestFirst(free.map(this._choiceOf));
  }
  protected put({ OnlyID: cardonlyid }: Card, _seat: number, choice: LordChoice | null): void {
    this.sendRpcNotice('3.201', { type: Step.WEAR, starid: choice?.lord.tpl.xid ?? 0, cardonlyid });
  }
  protected override sourceOf(): number {
    const first = SysRef.starKingManager.lords.find(({ tpl }) => tpl.occupation === this.card?.job);
    return first?.tpl.promotionConsumption[0]?.dwBaseId ?? 0;
  }
  protected override stepOf(_card: Card, _seat: number, { lord }: LordChoice): WornStep {
    const { starKingManager } = SysRef;
    return { label: '养成', dot: starKingManager.hasNews(lord), go: () => starKingManager.openLord(lord.tpl.modelId) };
  }

  private readonly _choiceOf = (lord: StarLord): LordChoice => {
    const attrs = attrsOf(lord);
    const skill = StarKingUnit.skillOf(lord.tpl);
    return {
      lord,
      attrs,
      item: asItem(lord),
      note: skill?.effSum,
      power: AttrType.getCPByAttrs(attrs) + (skill?.bonusCP ?? 0),
      explain: () => SysRef.starKingManager.openLord(lord.tpl.modelId),
    };
  };
}

/** A lord of the hero's job who would come if he were called. */
const calledBy = ({ job }: Card): StarLord | undefined =>
  SysRef.starKingManager.lords.find(
    (lord) => !lord.isActive && lord.tpl.occupation === job && SysRef.starKingManager.hasNews(lord),
  );

/** A lord shows as its badge does, with a name and a face of its own. */
const asItem = ({ tpl: { icon, name, promotionConsumption } }: StarLord): GridEntry =>
  asThing(promotionConsumption[0].dwBaseId, { icon, name });
