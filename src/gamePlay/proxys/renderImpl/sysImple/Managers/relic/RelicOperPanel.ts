import { layOutChoices, SysRef, TipsBase } from '#game';
import { shenqigenghuanUI } from '#views';
import type { RelicRecord } from './Relics';
import { RELICS } from './relicRules';
import { RelicTpl } from './tpl/RelicTpl';

/** A relic of a picker. */
export interface RelicChoice {
  readonly tpl: RelicTpl;
  readonly data?: RelicRecord;
  readonly fmtType: number;
  /** It is active. */
  readonly acted: boolean;
  /** The present choice. */
  readonly isEquiped: boolean;
  /** The team of the group that carries it, from 1 on; 0 is none. */
  readonly teamEquip: number;
  /** The same for the two that share a battle. */
  readonly leftEquip: number;
  /** Whose inside is to be filled. */
  readonly master?: RelicRecord;
  readonly take?: (fmtType: number, relic: number, team: number) => void;
}

interface Asked {
  /** The editor of the line-up: it keeps the choice. */
  readonly man: { takeRelic(type: number, relic: number, team?: number): void };
  readonly fmtType: number;
  /** What the line-up carries; 0 is none. */
  readonly index: number;
  /** What each line-up of a group carries. */
  readonly saveRelic?: Readonly<Record<number, number>>;
  readonly types?: readonly number[];
  readonly isSpe?: boolean;
}

/** Chooses the relic that a line-up takes along. */
export class RelicOperPanel extends TipsBase<shenqigenghuanUI, Asked> {
  constructor() {
    super(shenqigenghuanUI);
  }

  get Info(): Asked {
    return this._info;
  }

  protected override renderInfo(): void {
    const { fmtType, index, isSpe = false, man, saveRelic = {}, types = [] } = this._info;
    const choices = RELICS.map((id): RelicChoice => {
      // Of two teams with the same one, the later counts.
      const team = types.findLastIndex((type) => saveRelic[type] === id) + 1;
      return {
        tpl: RelicTpl.of(id),
        data: SysRef.relicManager.getData(id),
        fmtType,
        acted: SysRef.relicManager.isActive(id),
        isEquiped: id === index,
        teamEquip: isSpe ? 0 : team,
        leftEquip: isSpe ? team : 0,
        take: (type, relic, from) => {
          man.takeRelic(type, relic, from);
          this.closeMe();
        },
      };
    });
    const { boxEquip, listRelic } = this._ui;
    const chosen = choices.find(({ isEquiped }) => isEquiped);
    layOutChoices(boxEquip, listRelic, choices, chosen);
  }
}
