/*
 * Lays out the page on which the chieftain is received. From top to bottom come the courtyard with
 * the figure and its words, the usual pieces of the auction, the progress towards the thanks, and
 * the button to fight with the battles left. Nodes with a var are there for the code to fill; the
 * others keep the text they have here.
 */
import { ModelBox } from '#classes';
import { Button, Card, Help, lootCell, Page, Progress, RedDot, RoundButton, Row } from '#kit';

/**
 * The figure hangs on a box of 1 by 1 at x 339, the middle of the 678 wide courtyard, so its size
 * can change without moving its foot. The shade stands before the labels in order to lie beneath
 * them, and takes no clicks. The labels are stacked by hand: labName ends at 58 + 48 = 106 and
 * labDesc begins at 110, so a change of height has to be carried on downwards.
 */
export default (
  <Page gap={12} spread>
    <box width={678} height={520} ground="ink">
      <picture skin="ui/clan/guildCourt.webp" x={0} y={0} width={678} height={520} />
      <box var="boxModel" x={339} y={480} width={1} height={1}>
        <ModelBox flip wide={480} high={390} />
      </box>
      <picture skin="shade-words" x={0} y={32} width={300} height={170} mouseEnabled={false} />
      <label var="labName" x={28} y={58} width={420} height={48} size="title" brush tone="title" outline="dark" />
      <label var="labDesc" x={28} y={110} width={420} height={30} size="second" ground="ink" outline="dark" />
      <label var="labTimeName" x={28} y={144} width={110} height={30} size="second" ground="ink" outline="dark" />
      <label var="labTime" x={142} y={142} width={200} height={34} size="name" bold tone="notice" outline="dark" />
      <Help var="btnIntro" x={590} y={16} />
      <RoundButton var="btnRank" picture="mark-rank" label="榜单" x={580} y={110} />
    </box>
    <Card>
      <Row gap={12} height={96}>
        <label width={100} size="second" tone="soft" text="常见拍品" />
        <list var="showList" cell={lootCell} columns={6} rows={1} gapX={10} width={520} />
      </Row>
    </Card>
    <Card>
      <Row gap={16} height={96}>
        <box width={376} height={80}>
          <label var="labFightDesc" x={0} y={0} width={376} height={30} size="second" tone="soft" />
          <Progress var="progFightVal" text="labFightCnt" x={0} y={40} width={366} />
        </box>
        <list var="listThanks" cell={lootCell} columns={1} rows={1} width={76} height={76} />
        <Button var="btnGet" kind="gold" small label="领取">
          <RedDot var="imgFightTips" />
        </Button>
      </Row>
    </Card>
    <box height={80}>
      <Button var="btnFight" centerX={0} y={10} label="挑战">
        <RedDot quiet var="btnRed" />
      </Button>
      <hBox x={500} y={34} height={32} space={8}>
        <label height={30} size="second" tone="soft" text="还可挑战" />
        <label var="labCnt" height={32} size="name" bold />
      </hBox>
    </box>
  </Page>
);
