/*
 * Lays out the screen on which five days hang side by side, each rung by itself and one to be
 * kept. `listDays` repeats the `day` cell, whose switcher has the views "1" to ring, "2" to keep
 * and "3" for a day that has not rung. Number, card and red dot come after the button and so lie
 * above it; the number takes no mouse input, so that a tap on it still reaches the button. Five
 * cells of 130 with gaps of 8 take 682 of the list's 690.
 */
import { HundredBtn, ModelBox, ViewSwitcher, YYTweenComp } from '#classes';
import { Button, Caption, ItemBox, Overlay, place, RedDot, TitlePlate, whole } from '#kit';

/**
 * Only a bell of full alpha gets the tween. View "3" passes 0.55, so its bell is both dimmed and
 * still; any other value below 1 would stop it just the same.
 */
const Bell = ({ alpha = 1 }: { alpha?: number }) => (
  <box {...place(2, 110, 126, 126)}>
    {alpha === 1 && <YYTweenComp _offsetY={6} _duration={1400} />}
    <picture skin="ui/zhaohuan/bellFar.png" {...whole} alpha={alpha} />
  </box>
);

/** A day on its thread: its bell, or the best hero that has answered. */
const day = (
  <HundredBtn width={130} height={360} ground="ink">
    <label bgColor="#DEC580" {...place(64, 0, 2, 116)} />
    <button name="btn" skin="card-dark" {...whole} alpha={1}>
      <ViewSwitcher />
      <box name="1" {...whole}>
        <Bell />
        <Caption {...place(0, 290, 130, 34)} tone="notice" text="鸣二十声" />
      </box>
      <box name="2" {...whole}>
        <Caption {...place(0, 290, 130, 34)} tone="gain" text="留下这天" />
      </box>
      <box name="3" {...whole}>
        <Bell alpha={0.55} />
        <label {...place(0, 290, 130, 34)} tone="soft" outline="dark" textAlign="center" text="还没响" />
      </box>
    </button>
    <label
      name="num"
      {...place(0, 244, 130, 44)}
      size="head"
      brush
      outline="dark"
      textAlign="center"
      mouseEnabled={false}
    />
    <ItemBox name="card" side={112} x={9} y={118} />
    <RedDot name="red" right={4} top={104} />
  </HundredBtn>
);

/** Five days, each with a bell of its own, over the fen. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <label {...whole} bgColor="#0D1C2A" />
    <picture skin="ui/zhaohuan/summonFen.webp" centerX={0} centerY={0} width={750} height={1626} />
    <Button var="btnClose" skin="btn-back" x={14} y={14} />
    <TitlePlate text="百鸣礼" />
    <box {...place(0, 0, 750, 1334)} centerY={0} mouseThrough>
      <picture skin="sign" {...place(125, 130, 500, 60)}>
        <label {...whole} textAlign="center" text="一百声，留下一天" />
      </picture>
      <label bgColor="#DEC580" {...place(24, 250, 702, 5)} />
      <list var="listDays" {...place(34, 254, 690, 360)} columns={5} rows={1} gapX={8} cell={day} />
      <box {...place(375, 960, 1, 1)} scaleX={1.3} scaleY={1.3}>
        <ModelBox modelID="2003" />
      </box>
      <picture skin="card-dark" {...place(75, 1026, 600, 104)}>
        <label
          {...place(30, 17, 540, 70)}
          wrap
          textAlign="center"
          text="每天先听二十声。七天之内选定一天留下，其余的便散入雾中。"
        />
      </picture>
      <Button var="btnDraw" {...place(235, 1156, 280, 96)} label="鸣二十声" />
    </box>
  </Overlay>
);
