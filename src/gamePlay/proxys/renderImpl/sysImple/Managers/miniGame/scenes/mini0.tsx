import { RiddleCell } from '#classes';
import { Button, ModePlace, place, RoundButton } from '#kit';

const lantern = (
  <RiddleCell width={110} height={150} mouseEnabled>
    <picture name="now" skin="burst" {...place(-25, -20, 160, 160)} />
    <picture skin="ui/modes/doorLampOff.webp" {...place(15, 0, 80, 120)} />
    <picture name="lit" skin="ui/modes/doorLampLit.webp" {...place(15, 0, 80, 120)} />
    <label name="labNo" {...place(0, 116, 110, 30)} bold ground="ink" outline="dark" textAlign="center" />
  </RiddleCell>
);

/** Lanterns, each with a riddle. */
export default (
  <ModePlace title="灯下猜" picture="ui/common/battleNight.png" help="">
    <label bgColor="#0E1A3A" alpha={0.15} left={0} right={0} top={0} bottom={0} />
    <RoundButton var="btnRwd" picture="chest" label="谜礼" dot="imgTipRwd" x={644} y={130} />
    <list var="listStage" cell={lantern} columns={6} gapX={6} gapY={20} x={30} y={270} width={690} height={680} />
    <picture skin="card-parchment" {...place(55, 1000, 640, 90)} ground="paper">
      <label var="labNext" {...place(20, 24, 600, 40)} size="name" textAlign="center" />
    </picture>
    <Button var="btnPlay" {...place(265, 1120, 220, 80)} label="猜这一题" />
  </ModePlace>
);
