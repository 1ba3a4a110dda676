import type { Card } from '#game';
import { CardPanel, SysRef } from '#game';

/** Features that the list of heroes leads to, as soon as there are such. */
interface Neighbours {
  readonly cardLibraManager?: { onBagRefresh?(): void };
  readonly conferGodManager?: { isUnSet(card: Card): boolean };
  readonly fashionShopManager?: { openMe(): boolean };
  readonly levelShareMaster?: { openMe(): boolean };
  readonly cardRecommTeamPanel?: { openMe(): boolean };
}

export const neighbours = SysRef as Neighbours;

/** What the panel of a hero can do. */
interface HeroPanel {
  readonly isOpen: boolean;
  readonly currID: number;
  openCard?(card: Card): void;
  checkTip?(card: Card): boolean;
  refresh?(force: boolean): void;
  refreshSkill?(): void;
  updateCardLock?(locked: boolean): void;
}

export const heroPanel = (): HeroPanel => CardPanel.getMe() as HeroPanel;
