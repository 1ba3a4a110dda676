/*
 * Lays out the chapter screen of the tomb: a scrolling backdrop with ten stage boxes along a road,
 * and a foot with the star chests. Each stage takes its spot from the stops table, and its size
 * follows from its height on the screen. The road pieces come before the stages and the player's
 * figure comes last, so each is drawn over what precedes it. Road pieces and the stages' lock and
 * select pictures start hidden, and code outside the scene finds them by their var and name.
 */
import { roadBox, stops } from '#art/backdrop/stageRoad';
import { RoleBox, TombStageBox, TombStarChest } from '#classes';
import { Button, Caption, ChestCell, ModeFoot, ModePlace, Progress, place, RoundButton } from '#kit';

/**
 * Four pictures serve ten stages through index % 4, so stages 1, 5 and 9 look alike.
 */
const graves = [0, 1, 2, 3].map((kind) => `ui/modes/swordGrave${kind}.webp` as const);
const roads = [0, 1, 2, 3, 4, 5, 6, 7, 8].map((part) => `ui/modes/stageRoad${part}.webp` as const);

/**
 * The full star lies exactly over the empty one, so hiding the node called star is enough to show
 * a missing star.
 */
const star = (
  <box width={26} height={30}>
    <picture skin="star-empty" {...place(0, 0, 26, 26)} />
    <picture name="star" skin="star" {...place(0, 0, 26, 26)} />
  </box>
);

/** What is further away is smaller. */
const Stage = ({ index }: { index: number }) => {
  const [x, y] = stops[index];
  // A stop at y 470 gives 0.62, and one at y 990 gives 0.62 + 520 / 2600 = 0.82. The picture is
  // centred on x 60 of its box and lifted by 173 * size, so the same point of it stays on the stop
  // at any size.
  const size = 0.62 + (y - 470) / 2600;
  const wide = 140 * size;
  const high = 210 * size;
  return (
    <TombStageBox var={`box${index}`} x={x - 60} y={y - 150} width={120} height={150} mouseEnabled>
      <picture name="bg" skin={graves[index % 4]} x={60 - wide / 2} y={150 - 173 * size} width={wide} height={high} />
      <picture name="select" skin="ui/modes/swordPad.webp" {...place(-50, 92, 220, 110)} visible={false} />
      <picture name="lock" skin="lock" {...place(42, 126, 36, 36)} visible={false} />
      <list name="star" cell={star} columns={3} rows={1} gapX={0} {...place(21, 162, 78, 34)} />
      <Caption name="name" {...place(0, 194, 120, 26)} size="note" />
    </TombStageBox>
  );
};

/** The road shines as far as the player has come. */
const road = (
  <box {...place(0, 0, 750, 1334)} mouseThrough>
    {roads.map((skin, i) => (
      <picture var={`line${i}`} skin={skin} {...roadBox(i)} visible={false} />
    ))}
    {[9, 8, 7, 6, 5, 0, 1, 2, 3, 4].map((index) => (
      <Stage index={index} />
    ))}
    <box var="boxMe" x={350} y={812} width={1} height={1} mouseThrough>
      <box var="boxRole" x={0} y={0} width={1} height={1} scaleX={0.85} scaleY={0.85}>
        <RoleBox />
      </box>
    </box>
  </box>
);

/** A chapter of the tomb. */
export default (
  <ModePlace
    title="剑冢"
    picture="ui/modes/swordHill.webp"
    sky="ui/modes/swordSky.webp"
    fixed
    lower={0.8}
    living={road}
  >
    <Caption var="labStage" {...place(235, 98, 280, 30)} size="second" />
    <RoundButton var="btnDailyRwd" picture="entry-welfare" label="每日星礼" dot="imgTipDaily" x={22} y={130} />
    <Button var="btnPrev" skin="btn-arrow" x={28} y={300} width={72} height={72} scaleX={-1} />
    <Button var="btnNext" skin="btn-arrow" x={650} y={300} width={72} height={72} />
    <picture var="imgNextLock" skin="lock" {...place(700, 290, 36, 36)} mouseEnabled={false} />
    <ModeFoot>
      <picture skin="star" {...place(28, 28, 68, 68)} />
      <label var="labStar" {...place(8, 102, 110, 34)} size="name" bold textAlign="center" />
      <Progress var="proStar" skin="progress-gold" {...place(130, 78, 560, 24)} />
      <list
        var="listStar"
        cell={<ChestCell as={TombStarChest} />}
        columns={3}
        rows={1}
        gapX={0}
        {...place(176, -4, 540, 128)}
        mouseEnabled
      />
    </ModeFoot>
  </ModePlace>
);
