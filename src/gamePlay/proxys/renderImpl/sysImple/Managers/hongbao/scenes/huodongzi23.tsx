import { Button, Caption, ModePlace, place, whole } from '#kit';

/** An old tree, and more red packets than leaves. */
export default (
  <ModePlace title="红包雨" picture="ui/rain/packetTree.webp" help="">
    <box {...place(175, 118, 400, 56)}>
      <picture skin="plate" {...whole} />
      <Caption var="labStr" {...place(10, 11, 190, 34)} size="name" textAlign="right" />
      <label var="labTimer" {...place(208, 11, 190, 34)} size="name" bold tone="notice" outline="dark" />
    </box>
    <picture skin="shade-foot" left={-20} right={-20} bottom={-20} height={520} />
    <box
      var="boxJIhuoEff"
      x={375}
      y={620}
      width={1}
      height={1}
      scaleX={2}
      scaleY={2}
      hitArea={[-90, -90, 180, 180]}
      mouseEnabled
    />
    <box left={0} right={0} bottom={0} height={360} mouseThrough>
      <richText var="htmlStr" {...place(95, 0, 560, 170)} wrap textAlign="center" />
      <Button var="btnPlay" {...place(215, 190, 320, 96)} label="接红包" />
    </box>
  </ModePlace>
);
