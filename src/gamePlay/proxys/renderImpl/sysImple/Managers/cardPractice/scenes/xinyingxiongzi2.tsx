import { CardGrid } from '#classes';
import { Actions, Button, Dialog, ItemBox } from '#kit';
import rewardCell from '#scenes/rewardCell';

const hero = (
  <CardGrid width={84} height={84}>
    <ItemBox name="ctn" side={84} />
  </CardGrid>
);

/** A stage of the practice. */
export default (
  <Dialog title="历练">
    <label var="labChapterName" height={28} tone="soft" textAlign="center" />
    <label var="labStageName" height={40} size="head" bold textAlign="center" />
    <label var="labGot" height={28} size="second" textAlign="center" />
    <list var="listRwd" width={200} height={88} columns={2} gapX={24} cell={rewardCell} />
    <label height={28} size="second" textAlign="center" text="可借的英雄" />
    <list var="listHero" width={460} height={178} columns={5} gapX={10} gapY={10} cell={hero} />
    <Actions>
      <Button var="btnCha" label="布阵" />
    </Actions>
  </Dialog>
);
