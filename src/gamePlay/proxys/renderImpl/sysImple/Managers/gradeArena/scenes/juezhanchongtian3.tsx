import { EffBox } from '#classes';
import { Button, MeetingPanel } from '#kit';

/** Their eyes meet. */
const spark = (
  <box x={375} y={560} width={1} height={1} mouseThrough>
    <EffBox _effID="1391" _effMotion="open" _loop={false} />
  </box>
);

/** Both sides with their three line-ups, before the fights. */
export default (
  <MeetingPanel title="对阵" scene={spark}>
    <label x={0} y={8} width={420} height={30} size="second" tone="soft" text="三局两胜 · 先回去，他也会等你" />
    <label var="time" x={430} y={6} width={248} height={34} bold tone="notice" textAlign="right" />
    <Button var="btnShare" kind="neutral" x={60} y={70} label="换阵" />
    <Button var="btnok" x={398} y={70} label="开始挑战" />
  </MeetingPanel>
);
