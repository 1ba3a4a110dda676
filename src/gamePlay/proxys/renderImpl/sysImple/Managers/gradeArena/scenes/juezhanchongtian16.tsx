/*
 * Draws a waiting scene in which a time label stands over three unlit lamps, each with a hidden
 * lit twin.
 */
import { MeetingPanel, place } from '#kit';

/**
 * The lamps start at x 214, 324 and 434; the lit picture covers the unlit one exactly.
 */
const lamp = (i: number) => [
  <picture skin="ui/arena/matchLampOff.webp" {...place(214 + i * 110, 400, 175, 240)} />,
  <picture
    var={`lamp${i}`}
    skin="ui/arena/matchLampOn.webp"
    {...place(214 + i * 110, 400, 175, 240)}
    visible={false}
  />,
];

const scene = [
  <label var="labTime" {...place(275, 236, 200, 180)} size="logo" brush color="#8A5A34" textAlign="center" />,
  [0, 1, 2].map(lamp),
];

/** Somebody comes over the bridge: a lantern is lit each second. */
export default (
  <MeetingPanel title="寻对手" scene={scene} foot={80}>
    <label x={0} y={16} width={678} height={40} size="name" textAlign="center" tone="soft" text="灯亮三盏，人就到了" />
  </MeetingPanel>
);
