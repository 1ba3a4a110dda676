import { BeautySpotBox, EditorImg } from '#classes';
import { Caption, place, RoundButton, Scenery } from '#kit';

/** The islands of `outingFen`. */
const spots = [
  ...([
    [190, 1000],
    [560, 880],
    [196, 740],
  ] as const),
  ...([
    [556, 612],
    [200, 470],
    [548, 340],
  ] as const),
];

/** Where beauties go on outings. */
export default (
  <box width={750} height={1238} top={0} bottom={0} ground="ink" mouseThrough>
    <Scenery skin="ui/beauty/outingFen.webp" {...place(0, 0, 750, 1500)} />
    {spots.map(([x, y], i) => (
      <BeautySpotBox var={`boxSpot${i + 1}`} {...place(x - 100, y - 128, 200, 190)} mouseEnabled>
        <box name="eff" x={100} y={64} width={1} height={1} />
        <box name="inner" {...place(44, 0, 112, 112)}>
          <picture name="bg" skin="avatar-frame" {...place(0, 0, 112, 112)} />
          <EditorImg name="head" {...place(12, 12, 88, 88)} />
        </box>
        <picture skin="sign" {...place(16, 128, 168, 46)} />
        <label name="labName" {...place(16, 128, 168, 46)} bold textAlign="center" />
        <Caption name="labState" {...place(0, 174, 200, 28)} size="second" />
      </BeautySpotBox>
    ))}
    <RoundButton var="btnFriends" picture="entry-friends" label="拜访道友" x={644} y={1090} />
  </box>
);
