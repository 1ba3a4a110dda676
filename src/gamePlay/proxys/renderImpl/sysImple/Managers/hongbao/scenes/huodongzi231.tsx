import { Caption, Dusk, FullPicture, Lead, Overlay, Progress, place, whole } from '#kit';

/** The rain itself. */
export default (
  <Overlay decoration="无" ground="ink" mouseThrough={false} mouseEnabled>
    <Dusk />
    <FullPicture skin="ui/rain/packetTree.webp" />
    <label bgColor="#2A0E1A" {...whole} alpha={0.35} text="" />
    <box var="boxHb" {...whole} mouseThrough>
      <picture var="imgHb" skin="icon/packet_6801.png" {...place(0, 0, 104, 104)} />
    </box>
    <box var="boxEffHb" x={0} y={0} width={1} height={1} mouseThrough />
    <box var="boxHbProBar" {...place(75, 40, 600, 150)} mouseThrough>
      <Caption {...place(0, 4, 110, 44)} size="name" textAlign="right" text="接到" />
      <label var="labHongbaoCnt" {...place(120, 0, 110, 50)} size="big" bold tone="notice" outline="dark" />
      <Lead {...place(370, 4, 110, 44)} size="name" bold outline="dark" textAlign="right" text="还剩" />
      <label var="labTimer" {...place(490, 0, 110, 50)} size="big" bold tone="title" outline="dark" />
      <Progress var="proBarHbCnt" skin="progress-gold" {...place(0, 68, 600, 34)} />
      <Caption var="labNext" {...place(0, 112, 600, 34)} size="name" />
    </box>
    <box var="boxCntDown" {...place(175, 480, 400, 260)} mouseThrough>
      <Caption {...place(0, 0, 400, 50)} size="head" text="抬头，伸手" />
      <Caption var="imgCntDown" {...place(0, 70, 200, 90)} scaleX={2} scaleY={2} size="ribbon" tone="title" />
    </box>
  </Overlay>
);
