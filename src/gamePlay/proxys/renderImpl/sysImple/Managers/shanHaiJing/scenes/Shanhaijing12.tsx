import { Overlay, place, whole } from '#kit';

/** Another chapter has opened. */
export default (
  <Overlay decoration="维持" mouseThrough={false} ground="ink">
    <box var="aniNewChapterUnlock" {...place(225, 410, 300, 300)} mouseEnabled={false} />
    <picture skin="ribbon" {...place(65, 560, 620, 120)}>
      <label {...whole} size="ribbon" brush textAlign="center" text="新的一章" />
    </picture>
    <label
      {...place(65, 690, 620, 40)}
      size="name"
      bold
      outline="dark"
      textAlign="center"
      text="地图上又有一处显出了颜色"
    />
  </Overlay>
);
