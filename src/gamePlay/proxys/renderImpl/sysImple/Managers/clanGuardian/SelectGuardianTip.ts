import { ManagerBase, MyLogicData, neighboursOf, UIStage } from '#game';
import type { stGuardianSpiritData } from '#netData';
import { ResUrls } from '#src/game/resource/loader/ResUrls';
import { guild131UI } from '#views';
import type { ClanGuardianTpl } from './ClanGuardianTpl';

const NONE = -1;

/** A line-up that shares its guardians with others. */
interface LinkedTeam {
  /** -1 is none. */
  readonly guardianId: number;
  readonly teamId: number;
  /** The one that is edited. */
  readonly isSelfType: boolean;
  /** Guardians that the mode forbids. */
  readonly getJinGuardianIds: readonly number[];
}
interface Editor {
  guardianId: number;
  getMultiGuardian(type?: number): readonly LinkedTeam[];
}
interface Choice {
  readonly man: Editor;
  readonly fmtType: number;
}
export interface ShownGuardian
  extends Pick<stGuardianSpiritData, 'guardianspiritid' | 'guardianspiritlevel' | 'guardianspiritstar'> {
  readonly tplLv?: ClanGuardianTpl;
  readonly selGuardianArr: readonly LinkedTeam[];
  /** Its head, where nothing else of it shows. */
  readonly imgGuardian: string;
}

const guild = neighboursOf<{
  readonly clanGuardian: {
    readonly guardianSpiritData: readonly stGuardianSpiritData[];
    levelOf(id: number, level: number): ClanGuardianTpl | undefined;
    checkTip(): void;
  };
  readonly myClanData: { readonly ClanId: number };
}>();

/** Chooses the guardian that goes into battle with a line-up. */
export class SelectGuardianTip extends ManagerBase<guild131UI> {
  private _choice: Choice | null = null;

  constructor() {
    super(guild131UI);
  }

  /** Any of them is awake. */
  isActGuardian(): boolean {
    return guild.clanGuardian.guardianSpiritData.some((spirit) => this.isActGuardianByInfo(spirit));
  }

  isActGuardianByInfo({ bguardianspirit, time }: stGuardianSpiritData): boolean {
    return guild.myClanData.ClanId !== 0 && bguardianspirit && Number(time) > MyLogicData.data.srvSysSec;
  }

  open(choice: Choice): void {
    this._choice = choice;
    this.openMe();
  }

  getGuardianShowData(spirit: object): ShownGuardian {
    const { guardianspiritid, guardianspiritlevel, guardianspiritstar } = spirit as stGuardianSpiritData;
    const tplLv = guild.clanGuardian.levelOf(guardianspiritid, guardianspiritlevel);
    const { fmtType, man } = this._choice ?? {};
    return {
      guardianspiritid,
      guardianspiritlevel,
      guardianspiritstar,
      tplLv,

      selGuardianArr: man?.getMultiGuardian(fmtType) ?? [],
      imgGuardian: ResUrls.getMe().getFullResUrl('icon', `${tplLv?.headPic}.png`) ?? '',
    };
  }

  /** Those that have fallen asleep meanwhile can't be chosen any more. */
  expiredRefresh(): void {
    if (this.isOpen) this.renderPanel();
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.listGuardian.on('select', this, (index: number) => {
      const spirit = _ui.listGuardian.array[index];
      _ui.listGuardian.selectedIndex = -1;
      if (spirit) this._choose(spirit.guardianspiritid);
    });
    _ui.btnNone.on('click', this, () => this._choose(NONE));
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    const awake = guild.clanGuardian.guardianSpiritData.filter((spirit) => this.isActGuardianByInfo(spirit));
    this._ui.listGuardian.array = awake.map((spirit) => this.getGuardianShowData(spirit));
  }

  private _choose(id: number): void {
    if (this._choice) this._choice.man.guardianId = id;
    this.closeMe();
  }
}
