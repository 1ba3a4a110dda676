import { Actions, Button, GrowingDialog, Row } from '#kit';
import rewardCell from '#scenes/rewardCell';

/** How a stage has ended. */
export default (
  <GrowingDialog>
    <label var="labStage" width={640} height={36} size="name" textAlign="center" />
    <box width={640} height={96}>
      <Row centerX={0} y={0} gap={20}>
        {[1, 2, 3].map((i) => (
          <picture var={`imgStar${i}`} skin="star" width={96} height={96} />
        ))}
      </Row>
    </box>
    <label var="labPt" width={640} height={56} size="big" bold tone="notice" textAlign="center" />
    <label var="labHint" width={640} height={30} size="second" tone="soft" textAlign="center" />
    <label var="labGift" width={640} height={30} bold textAlign="center" text="首次照亮的谢礼" />
    <list var="listRwd" x={224} cell={rewardCell} columns={2} rows={1} gapX={16} width={192} height={88} />
    <Actions x={0} width={640}>
      <Button var="btnLeave" kind="neutral" label="回到湖边" />
      <Button var="btnAgain" label="再照一次" />
    </Actions>
  </GrowingDialog>
);
