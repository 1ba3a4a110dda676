import { ModelBox } from '#classes';
import { Caption, Glory, place } from '#kit';
import { Result } from '#scenes/_result';

const Tally = ({ name, label, x }: { name: string; label: string; x: number }) => (
  <box {...place(x, 316, 180, 84)}>
    <Caption var={name} {...place(0, 0, 180, 46)} size="title" tone="gilt" />
    <label {...place(0, 50, 180, 30)} tone="soft" outline="dark" textAlign="center" text={label} />
  </box>
);

/** How a level ended: who played it, what they did and how far they came. */
export default (
  <box width={750} height={1334} ground="ink" mouseEnabled>
    <Result title="过关" height={520} behind={<Glory of="dawn" y={2} />}>
      <picture skin="shadow" {...place(285, 272, 180, 36)} />
      <box var="player" {...place(375, 292, 1, 1)} scaleX={1.15} scaleY={1.15}>
        <ModelBox />
      </box>
      <Tally name="killValue" label="击败" x={85} />
      <Tally name="useTimeValue" label="用时" x={285} />
      <Tally name="scoreValue" label="得分" x={485} />
      <progressBar var="barWay" skin="progress" {...place(165, 426, 420, 24)} value={0} />
      <label var="labWay" {...place(125, 460, 500, 32)} tone="soft" outline="dark" textAlign="center" />
    </Result>
  </box>
);
