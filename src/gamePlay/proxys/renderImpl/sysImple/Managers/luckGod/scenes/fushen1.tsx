import { MythLuckBox } from '#classes';
import { Button, PlacedDialog, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';

const tier = (
  <MythLuckBox width={528} height={148}>
    <picture skin="row" {...whole} />
    <richText name="labLeft" {...place(8, 22, 180, 66)} color="#242424" size="second" textAlign="center" wrap />
    <box name="group" {...place(14, 92, 168, 32)}>
      <label name="labCurrent" {...place(0, 0, 82, 32)} bold textAlign="right" />
      <label name="labGoal" {...place(84, 0, 84, 32)} bold />
    </box>
    <list name="listRwd" {...place(188, 24, 208, 100)} columns={2} gapX={8} cell={itemCell} />
    <Button name="btnBuy" kind="gold" small x={402} y={38} width={116} label="领取">
      <RedDot name="imgTip" />
    </Button>
    <label
      name="btnBuyImg"
      {...place(402, 38, 116, 72)}
      size="name"
      tone="off"
      textAlign="center"
      text="已领取"
      visible={false}
    />
  </MythLuckBox>
);

/** Rewards for those who have bought enough jade besides. */
export default (
  <PlacedDialog title="神话赏" width={640} height={880}>
    <richText var="htmlDesc" {...place(56, 88, 528, 34)} textAlign="center" />
    <label {...place(56, 126, 100, 32)} bold text="已充值" />
    <label var="labCharge" {...place(140, 126, 130, 32)} bold tone="notice" />
    <label var="labNeed" {...place(270, 126, 314, 32)} size="second" tone="soft" textAlign="right" />
    <list var="listItem" {...place(56, 170, 528, 636)} gapY={10} scroll="vertical" cell={tier} />
    <picture var="imgTipNext" skin="arrow-down" {...place(302, 812, 36, 36)} visible={false} />
  </PlacedDialog>
);
