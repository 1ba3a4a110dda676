import { EffBox, ViewSwitcher } from '#classes';
import { Dialog, place, whole } from '#kit';

const Tally = ({ name, label, x }: { name: string; label: string; x: number }) => (
  <box {...place(x, 0, 150, 84)}>
    <label var={name} {...place(0, 0, 150, 44)} size="title" bold textAlign="center" />
    <label {...place(0, 50, 150, 30)} tone="soft" textAlign="center" text={label} />
  </box>
);

/** How far the player came: they look at it, and move nothing. */
const Way = ({ end, words }: { end: string; words: string }) => (
  <box name={end} {...whole}>
    <slider name="slider" skin="slider" {...place(20, 4, 430, 20)} min={0} step={0} showLabel={false} />
    <label {...place(0, 44, 470, 30)} tone="soft" textAlign="center" text={words} />
  </box>
);

/** The score of a level. */
export default (
  <Dialog title="过关">
    <picture skin="card-dark" width={470} height={130} ground="ink">
      <box var="effBox" {...whole}>
        <ViewSwitcher />
        {[
          ['1', '1012'],
          ['0', '1013'],
          ['2', '1013'],
        ].map(([end, effect]) => (
          <box name={end} {...whole}>
            <EffBox _effID={effect} />
          </box>
        ))}
      </box>
    </picture>
    <box width={470} height={84}>
      <Tally name="killValue" label="击败" x={0} />
      <Tally name="useTimeValue" label="用时" x={160} />
      <Tally name="scoreValue" label="得分" x={320} />
    </box>
    <box var="sliderBox" width={470} height={76} mouseEnabled={false}>
      <ViewSwitcher />
      <Way end="1" words="一个不剩" />
      <Way end="0" words="走到这儿，记下了" />
      <Way end="2" words="谁也没让谁" />
    </box>
  </Dialog>
);
