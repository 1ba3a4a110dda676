import { Caption, Overlay, place, Ribbon } from '#kit';

/** Another chapter has opened. */
export default (
  <Overlay decoration="维持" mouseThrough={false} ground="ink">
    <picture skin="band" left={0} right={0} y={330} height={610} />
    <panel {...place(0, 440, 750, 400)}>
      <picture var="imgChapter" skin="ui/shanhaijing/seasView1.webp" {...place(0, -130, 750, 1334)} />
      <picture skin="shade-foot" {...place(0, 240, 750, 160)} />
    </panel>
    <label bgColor="#DEC580" {...place(0, 438, 750, 3)} />
    <label bgColor="#DEC580" {...place(0, 839, 750, 3)} />
    <box var="aniNewChapterUnlock" {...place(225, 440, 300, 300)} mouseEnabled={false} />
    <Ribbon text="新的一章" y={366} />
    <label
      var="labChapter"
      {...place(65, 746, 620, 76)}
      size="ribbon"
      brush
      tone="title"
      ground="ink"
      outline="dark"
      textAlign="center"
    />
    <Caption {...place(65, 868, 620, 40)} size="name" text="地图上又有一处显出了颜色" />
  </Overlay>
);
