import { RecruitDeliveryTaskCell } from '#classes';
import { Button, GiftItem, GoalCount, PlacedDialog, RedDot, whole } from '#kit';

const task = (
  <RecruitDeliveryTaskCell width={610} height={144}>
    <picture skin="row" {...whole} />
    <richText name="labDesc" x={22} y={16} width={300} height={34} />
    <GoalCount x={200} y={16} />
    <list name="listRwd" x={20} y={52} width={260} height={78} columns={3} gapX={10} cell={<GiftItem />} />
    <Button name="btnGo" kind="mist" small x={292} y={52} label="前往" />
    <Button name="btnGet" kind="gold" small x={448} y={52} label="领取">
      <RedDot name="imgTip" />
    </Button>
    <label
      name="imgGet"
      x={448}
      y={52}
      width={150}
      height={72}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
    />
  </RecruitDeliveryTaskCell>
);

/** What so many draws bring. */
export default (
  <PlacedDialog width={730} height={860} title="鸣钟送礼">
    <list var="listRwd" x={60} top={100} bottom={80} width={610} scroll="vertical" gapY={12} cell={task} />
  </PlacedDialog>
);
