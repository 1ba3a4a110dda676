import { SignInBox, YYTweenComp } from '#classes';
import { Button, EventPlace, Foot, ItemBox, place, RedDot, whole } from '#kit';

const day = (
  <SignInBox width={96} height={122} mouseEnabled>
    <picture name="imgMask" skin="cell-selected" {...place(-4, -4, 104, 104)} visible={false} />
    <ItemBox name="ctn" side={96} x={0} y={0} />
    <picture name="state1" skin="check-on" {...place(24, 24, 48, 48)} visible={false} />
    {/* Claimed once: the second time waits, for a payment or a video. */}
    <picture name="state2" skin="check-on" {...place(4, 4, 32, 32)} visible={false} />
    <picture name="state3" skin="entry-video" {...place(2, 2, 40, 40)} visible={false} />
    <label name="day" {...place(0, 97, 96, 24)} size="second" bold textAlign="center" />
    <RedDot name="tip" />
  </SignInBox>
);

/** The sign-in: a morning on the porch, and thirty days in sight at once. */
export default (
  <EventPlace
    within="welfare"
    art="ui/porch/porchSunrise.webp"
    from={-330}
    high={1334}
    sheet={520}
    living={
      <box {...whole} mouseThrough>
        <picture skin="ui/porch/porchHeron.png" {...place(22, 240, 240, 272)} />
        <picture skin="ui/porch/porchClerk.png" {...place(452, 224, 300, 300)} />
        <picture skin="burst" {...place(267, 302, 216, 216)} alpha={0.7} />
        <box {...place(317, 352, 116, 116)}>
          <YYTweenComp _offsetY={-6} _duration={1400} />
          <ItemBox var="boxToday" side={116} x={0} y={0} />
        </box>
      </box>
    }
    title={
      <label
        var="labToday"
        {...place(175, 100, 400, 90)}
        size="ribbon"
        brush
        tone="title"
        outline="dark"
        textAlign="center"
      />
    }
    words={<box {...place(0, 0, 1, 1)} />}
    untimed
  >
    <list var="listDays" {...place(36, 556, 678, 620)} columns={6} gapX={20} gapY={2} scroll="vertical" cell={day} />
    <Foot>
      <label var="labDays" {...place(44, 1200, 320, 34)} size="name" bold />
      <label var="labCredit" {...place(44, 1240, 320, 30)} size="second" tone="soft" />
      <Button var="btnClaim" kind="gold" {...place(394, 1196, 320, 84)} label="">
        <picture free skin="red-dot" right={-6} top={-6} />
      </Button>
      <label
        var="labLater"
        {...place(394, 1218, 320, 36)}
        size="name"
        bold
        tone="soft"
        textAlign="center"
        text="明天再来领"
        visible={false}
      />
    </Foot>
  </EventPlace>
);
