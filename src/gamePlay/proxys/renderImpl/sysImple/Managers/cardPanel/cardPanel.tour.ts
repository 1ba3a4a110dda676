import { CardTool } from '#game';
import { CardPanel } from './CardPanel';
import { CardSkillTips } from './CardSkillTips';
import { RawCardTip } from './RawCardTip';

const hero = () => CardTool.getCards()[0];

export default {
  CardPanel: () => CardPanel.getMe().openCard(hero()),
  CardSkillTips: () => CardSkillTips.getMe().open({ showSkillCard: hero(), star: hero().Star, sign: hero().Sign }),
  RawCardTip: () => RawCardTip.getMe().open(hero()),
};
