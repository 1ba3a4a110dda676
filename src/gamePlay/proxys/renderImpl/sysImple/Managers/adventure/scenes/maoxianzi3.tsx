import { AdventureRoundRewardCell } from '#classes';
import { Button, PlacedDialog, place, RedDot, whole } from '#kit';
import rewardCell from '#scenes/rewardCell';

const round = (
  <AdventureRoundRewardCell width={540} height={124}>
    <picture skin="row" {...whole} />
    <box name="txtBox" {...place(20, 24, 116, 80)}>
      <label name="desc" {...place(0, 0, 116, 36)} size="name" bold textAlign="center" />
      <label name="progress" {...place(0, 42, 116, 32)} bold tone="notice" textAlign="center" />
    </box>
    <list name="listRound" {...place(146, 18, 188, 88)} columns={2} gapX={12} cell={rewardCell} />
    <Button name="btnGet" kind="gold" small {...place(374, 26, 150, 72)} label="领取">
      <RedDot name="imgRed" />
    </Button>
  </AdventureRoundRewardCell>
);

/** What is given for so many rounds. */
export default (
  <PlacedDialog width={660} height={900} title="绕圈有礼">
    <list var="listRounds" {...place(60, 96, 540, 722)} gapY={10} scroll="vertical" cell={round} />
    <picture var="imgTipNext" skin="arrow-down" centerX={0} bottom={38} visible={false} />
  </PlacedDialog>
);
