import { FestTombCell, FestTombRewardCell } from '#classes';
import { Button, Claimed, place, RedDot, whole } from '#kit';
import itemCell from '#scenes/itemCell';
import { ChestPage } from './_chests';

const chest = (
  <FestTombRewardCell width={98} height={124}>
    <picture name="btnRwd" skin="chest" {...place(12, 4, 74, 74)} mouseEnabled />
    <picture name="imgGet" skin="check-on" {...place(58, 46, 36, 36)} visible={false} />
    <label name="labCnt" {...place(0, 84, 98, 32)} size="name" bold ground="ink" outline="dark" textAlign="center" />
    <RedDot name="imgTipRwd" right={8} top={0} />
  </FestTombRewardCell>
);

const request = (
  <FestTombCell width={678} height={148} mouseEnabled>
    <picture skin="row" {...whole} />
    <richText name="labDesc" {...place(22, 14, 400, 34)} />
    <label name="labPro" {...place(400, 15, 110, 30)} bold tone="notice" />
    <list
      name="listItem"
      {...place(20, 50, 460, 86)}
      columns={5}
      gapX={8}
      scaleX={0.86}
      scaleY={0.86}
      cell={itemCell}
    />
    <Button name="btnGoto" kind="mist" small x={506} y={38} label="前往" />
    <Button name="btnGet" kind="gold" small x={506} y={38} label="领取" />
    <Claimed name="imgHasGet" {...place(506, 38, 150, 72)} />
  </FestTombCell>
);

/** What the keeper of the tombs asks for. */
export default <ChestPage art="ui/road/roadSnow.webp" chest={chest} task={request} />;
