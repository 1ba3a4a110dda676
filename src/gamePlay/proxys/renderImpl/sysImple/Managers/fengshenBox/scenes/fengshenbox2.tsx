/*
 * Dialog for the gifts just drawn: three in a row, the jade that another draw costs, and buttons
 * to draw again or accept.
 */
import { Amount, Button, Dialog, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';

export default (
  <Dialog title="匣中之物">
    <list var="listRwd" width={312} height={88} columns={3} gapX={24} cell={rewardCell} />
    <label tone="soft" text="收下，或者换一批再看看" />
    <Row var="boxCost" width={470} height={36} justify="center">
      <Amount var="labCost" icon="coin-jade" text="0" />
    </Row>
    <Row gap={30} justify="center">
      <Button var="btnUp" kind="neutral" label="换一批" />
      <Button var="btnOne" label="收下" />
    </Row>
  </Dialog>
);
