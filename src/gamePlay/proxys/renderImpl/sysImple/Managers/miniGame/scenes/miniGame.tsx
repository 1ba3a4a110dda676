/*
 * Lays out a puzzle in which a figure is steered over a board by four arrows. The board itself
 * takes no mouse input, so moves come from the arrow boxes below it. Two dimmed layers cover
 * everything and catch the mouse while they show: `welcom` is visible from the start, `transition`
 * only once it is switched on. They stand last because later children are drawn over earlier ones.
 */
import { ViewSwitcher } from '#classes';
import { Button, ModePlace, place, whole } from '#kit';

/**
 * Each key becomes a picture's name and each value ends its file name: `rback` loads
 * `wandererBack.png`. All four lie on the same spot and would cover one another if shown together.
 */
const faces = { rback: 'Back', rfront: 'Front', rleft: 'Left', rright: 'Right' };

/**
 * `to` makes both names: `Up` gives the box `aUp` and its glow `upLight`, which is hidden at first
 * and juts out 8 on each side. There is one arrow picture, pointing up; `turn` rotates it about
 * its own middle.
 */
const Arrow = ({ to, x, y, turn }: { to: 'Up' | 'Down' | 'Left' | 'Right'; x: number; y: number; turn: number }) => (
  <box var={`a${to}`} {...place(x, y, 104, 104)} mouseEnabled>
    <picture
      var={`${to.toLowerCase()}Light`}
      skin="ui/mini/arrowGlow.webp"
      {...place(-8, -8, 120, 120)}
      visible={false}
    />
    <picture skin="btn-round" {...place(10, 10, 84, 84)} />
    <picture skin="arrow-up" {...place(34, 36, 36, 32)} anchorX={0.5} anchorY={0.5} rotation={turn} />
  </box>
);

/** Stones in a court, and the gate behind them. */
export default (
  <ModePlace title="推石出院" picture="ui/mini/stoneCourt.webp" help="" fixed>
    <picture skin="sign" {...place(225, 118, 300, 52)}>
      <label var="labLevel" {...whole} ground="ink" textAlign="center" />
    </picture>
    <box var="chessboard" {...place(0, 0, 750, 1100)} mouseEnabled={false}>
      <box var="grid1" {...place(69, 400, 116, 116)} />
      <box var="grid2" {...place(565, 896, 116, 116)} />
      <box var="stoneList" {...whole} />
      <box var="role" {...place(69, 400, 116, 116)}>
        <ViewSwitcher />
        {Object.entries(faces).map(([name, face]) => (
          <picture name={name} skin={`ui/mini/wanderer${face}.png`} {...place(8, -18, 100, 120)} />
        ))}
      </box>
    </box>
    <Arrow to="Up" x={323} y={1066} turn={0} />
    <Arrow to="Left" x={219} y={1142} turn={-90} />
    <Arrow to="Right" x={427} y={1142} turn={90} />
    <Arrow to="Down" x={323} y={1218} turn={180} />
    <Button var="replay" kind="neutral" small {...place(570, 1160, 150, 72)} label="重来" />
    <box var="transition" {...whole} mouseEnabled visible={false}>
      <label bgColor="#101425" alpha={0.6} {...whole} />
      <picture skin="dialog" {...place(75, 480, 600, 320)} ground="paper">
        <label var="clearance" {...place(60, 96, 480, 40)} size="name" textAlign="center" />
        <Button var="nextBtn" {...place(190, 170, 220, 80)} label="下一院" />
      </picture>
    </box>
    <box var="welcom" {...whole} mouseEnabled>
      <label bgColor="#101425" alpha={0.6} {...whole} />
      <picture skin="dialog" {...place(75, 440, 600, 400)} ground="paper">
        <label {...place(60, 80, 480, 44)} size="title" brush textAlign="center" text="门就在那里" />
        <label
          {...place(80, 140, 440, 100)}
          wrap
          textAlign="center"
          text="按一下转身，再按一下迈步。圆石推得动，别把自己堵在院子里。"
        />
        <Button var="Skip" kind="neutral" {...place(64, 260, 220, 80)} label="我会" />
        <Button var="play" {...place(316, 260, 220, 80)} label="开始" />
      </picture>
    </box>
  </ModePlace>
);
