import { ModelBox } from '#classes';
import type { Common } from '#kit';
import { Button, FirstPrize, ModePlace, place } from '#kit';

interface Entrance extends Common {
  title: string;
  picture: `ui/threeRealms/${string}`;
}

/** The player in the middle, and two of their heroes. */
const band = (
  [
    [375, 820, 1],
    [205, 760, 0.8],
    [545, 760, 0.8],
  ] as const
).map(([x, y, size], i) => (
  <box var={`model${i}`} {...place(x, y, 1, 1)} scaleX={size} scaleY={size}>
    <ModelBox flip={i === 2} />
  </box>
));

/** A gate to the war: what guilds need, what comes next, and the button that signs up or leads in. */
export const WarGate = ({ title, picture, children }: Entrance) => (
  <ModePlace title={title} picture={picture} high={1625} help="btnIntroId">
    {[...band].reverse()}
    {children}
    <box left={0} right={0} bottom={0} height={430} mouseThrough ground="ink">
      <picture skin="shade-foot" left={0} right={0} bottom={0} height={430} />
      <picture var="baoMingTiaoJianBox" skin="card-dark" {...place(135, 0, 480, 190)}>
        <label {...place(0, 14, 480, 30)} size="second" tone="soft" textAlign="center" text="宗门报名条件" />
        <richText var="tiaoJian" {...place(40, 50, 400, 130)} textAlign="center" />
        <Button var="btnGuild" kind="mist" small {...place(165, 100, 150, 72)} label="去找宗门" />
      </picture>
      <picture var="boxPrize" skin="card-dark" {...place(115, 20, 520, 160)} visible={false}>
        <FirstPrize title="魁首宗门可得" list="listPrize" x={20} y={18} />
      </picture>
      <box var="btnSignBox" {...place(0, 210, 750, 190)} mouseThrough>
        <richText var="btnSignLab" {...place(75, 0, 600, 40)} size="name" outline="dark" textAlign="center" />
        <Button var="btnSignUp" x={245} y={56} width={260} label="报名" />
      </box>
    </box>
  </ModePlace>
);
