/*
 * Lays speech over a darkened screen, with the figure at the left. The newest words lie on a card
 * 100 high; the box for earlier ones starts at 110, leaving a gap of 10.
 */
import { Overlay, whole } from '#kit';
import { Seal } from '#scenes/_speech';

/**
 * Figure and name hang from this too, at 530 and 542, so all move together.
 */
const TOP = 400;
/**
 * The text keeps 34 free on either side: 540 - 68 = 472.
 */
const WIDTH = 540;

/** An assistant talks: what was said before slides down below the newest words. */
export default (
  <Overlay decoration="维持">
    <label bgColor="#101425" alpha={0.7} {...whole} mouseEnabled />
    <box var="boxModel" x={100} y={TOP + 130} width={1} height={1} scaleX={1.6} scaleY={1.6} />
    <box var="boxInfo" left={180} width={WIDTH} top={TOP} height={620}>
      <box var="boxPastWords" x={0} y={110} width={WIDTH} height={1} />
      <list
        var="listPastWords"
        x={0}
        y={0}
        width={WIDTH}
        height={1}
        visible={false}
        cell={<box width={WIDTH} height={1} />}
      />
      <box var="boxCurWords" x={0} y={0} width={WIDTH} height={100}>
        <picture var="imgCurWords" skin="card-parchment" x={0} y={0} width={WIDTH} height={100} />
        <richText var="labCurWords" x={34} y={34} width={WIDTH - 68} height={50} size="name" color="#55322F" />
      </box>
    </box>
    <Seal name="labSpeaker" text="浮灯" x={81} y={TOP + 142} />
  </Overlay>
);
