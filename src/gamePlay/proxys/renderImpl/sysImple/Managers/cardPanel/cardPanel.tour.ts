import type { Card } from '#game';
import { CardTool } from '#game';
import { CardPanel } from './CardPanel';
import { CardSkillTips } from './CardSkillTips';
import { MonsCardPanel } from './MonsCardPanel';
import { RawCardTip } from './RawCardTip';

const hero = () => CardTool.getCards()[0];

export default {
  CardPanel: () => CardPanel.getMe().openCard(hero()),
  CardSkillTips: () => CardSkillTips.getMe().open({ showSkillCard: hero(), star: hero().Star, sign: hero().Sign }),
  MonsCardPanel: () => MonsCardPanel.getMe().openCard(CardTool.getNewCard(1000001, true) as unknown as Card),
  RawCardTip: () => RawCardTip.getMe().open(hero()),
};
