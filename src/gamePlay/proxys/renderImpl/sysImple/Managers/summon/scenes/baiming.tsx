import { HundredBtn, ViewSwitcher } from '#classes';
import { Button, ItemBox, Overlay, place, RedDot, whole } from '#kit';

/** A day: its bell, or the best hero that has answered. */
const day = (
  <HundredBtn width={320} height={250} ground="ink">
    <button name="btn" skin="card-dark" {...whole}>
      <ViewSwitcher />
      <box name="1" {...whole}>
        <picture skin="ui/zhaohuan/bellFar.png" {...place(100, 66, 120, 120)} />
        <label {...place(20, 196, 280, 36)} size="name" bold tone="notice" textAlign="center" text="鸣二十声" />
      </box>
      <box name="2" {...whole}>
        <label {...place(20, 196, 280, 36)} size="name" bold tone="gain" textAlign="center" text="留下这一天" />
      </box>
      <box name="3" {...whole}>
        <picture skin="ui/zhaohuan/bellFar.png" {...place(100, 66, 120, 120)} alpha={0.4} />
        <label {...place(20, 196, 280, 36)} size="name" tone="off" textAlign="center" text="钟还没响" />
      </box>
    </button>
    <label name="num" {...place(24, 18, 272, 44)} size="head" brush textAlign="center" mouseEnabled={false} />
    <ItemBox name="card" side={120} x={100} y={66} />
    <RedDot name="red" />
  </HundredBtn>
);

export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <picture skin="ui/zhaohuan/summonFen.webp" centerX={0} centerY={0} width={750} height={1626} />
    <picture skin="shield" {...whole} alpha={0.5} mouseEnabled={false} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <picture skin="title-label" {...place(235, 26, 280, 66)}>
      <label {...whole} size="title" brush ground="paper" textAlign="center" text="百鸣礼" />
    </picture>
    <box {...place(0, 0, 750, 1334)} centerY={0} mouseThrough>
      <picture skin="sign" {...place(125, 140, 500, 60)}>
        <label {...whole} textAlign="center" text="五天，一百声，留下一天" />
      </picture>
      <list var="listDays" {...place(40, 230, 670, 790)} columns={2} gapX={30} gapY={20} cell={day} />
      <label
        {...place(75, 1040, 600, 64)}
        wrap
        outline="dark"
        textAlign="center"
        text="每天先听二十声。选定一天留下，其余的便散入雾中。"
      />
    </box>
  </Overlay>
);
