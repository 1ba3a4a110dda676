/*
 * Lays out the page where treasures are made: camp tabs on top, then a sideways row of recipes,
 * the costs, and the button that makes one.
 */
import { JCombCostBox, JewCombBox } from '#classes';
import { Actions, Button, ForgePage, ItemBox, Progress, RedDot, SubTabs } from '#kit';

const recipe = (
  <JewCombBox width={104} height={116} mouseEnabled>
    <ItemBox name="ctn" side={84} x={10} y={8} />
    <picture name="selectBox" skin="cell-selected" x={2} y={0} width={100} height={100} visible={false} />
    <Progress name="barNum" text="srcNum" left={4} right={4} y={94} />
    <RedDot quiet name="tip" />
  </JewCombBox>
);

/**
 * Four of these and three gaps of 20 take 540 of the list's 678.
 */
const cost = (
  <JCombCostBox width={120} height={116}>
    <ItemBox name="ctn" side={84} x={18} />
    <label name="cost" x={0} y={88} width={120} height={28} size="second" bold textAlign="center" />
  </JCombCostBox>
);

/**
 * Hints go by position, imgTip0 for 仙族 up to imgTip5 for 神族, so reordering the labels gives them
 * to other camps.
 */
export default (
  <ForgePage>
    <SubTabs
      var="tabCamp"
      gap={7}
      items={['仙族', '人族', '妖族', '雷部', '魔族', '神族'].map((label, i) => ({ label, hint: `imgTip${i}` }))}
    />
    <list
      var="listRecipe"
      cell={recipe}
      width={678}
      height={116}
      gapX={20}
      scroll="horizontal"
      rows={1}
      selectEnabled
    />
    <list var="listCost" cell={cost} width={678} height={116} columns={4} gapX={20} />
    <Actions>
      <Button var="btnComb" label="炼制" />
    </Actions>
  </ForgePage>
);
