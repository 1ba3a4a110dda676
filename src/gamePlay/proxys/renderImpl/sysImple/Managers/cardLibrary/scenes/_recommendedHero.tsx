import { CardRecommBoxGrid } from '#classes';
import { ItemBox } from '#kit';

/** A hero of a recommendation. */
export const recommendedHero = (
  <CardRecommBoxGrid width={100} height={134}>
    <ItemBox name="ctn" side={98} />
    <picture name="imgIdent" skin="mark-heart" right={2} top={26} width={32} height={32} visible={false} />
    <label name="labName" left={-4} right={-4} y={102} height={28} size="second" textAlign="center" />
  </CardRecommBoxGrid>
);
