import { BracketPlace, place, whole } from '#kit';

/** The bracket of the championship. */
export default (
  <BracketPlace stages={['三十二强', '四强']} groups={['甲组', '乙组', '丙组', '丁组']}>
    <box var="boxTop" {...place(205, 186, 340, 60)} ground="ink" mouseEnabled={false} visible={false}>
      <picture skin="plate" {...whole} />
      <picture var="imgChampion" {...place(50, 4, 52, 52)} />
      <label {...place(110, 4, 190, 24)} size="note" tone="soft" text="上一届敲钟的人" />
      <label var="labChampion" {...place(110, 26, 190, 32)} size="name" bold tone="notice" />
    </box>
  </BracketPlace>
);
