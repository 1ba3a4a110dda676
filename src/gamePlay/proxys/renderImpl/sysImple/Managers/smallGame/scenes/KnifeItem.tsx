/*
 * Lays out an item on the field: shadow, quality ring, picture, effect and name, centred on the
 * point where it lies.
 */
import { ViewSwitcher } from '#classes';
import { Caption, place, whole } from '#kit';

/**
 * The order is the quality: each index becomes a picture's name, from `0` for white to `5` for
 * red.
 */
const frames = ['ring-white', 'ring-green', 'ring-blue', 'ring-purple', 'ring-orange', 'ring-red'] as const;

/** Something to pick up on the field of knives. */
export default (
  <box width={1} height={1} mouseEnabled={false}>
    <picture skin="shadow" {...place(-34, 14, 68, 28)} />
    <box var="boxQuality" {...place(-38, -38, 76, 76)}>
      <ViewSwitcher />
      {frames.map((skin, quality) => (
        <picture name={`${quality}`} skin={skin} {...whole} />
      ))}
    </box>
    <picture var="imgItem" {...place(-32, -34, 64, 64)} />
    <box var="boxEff" {...place(0, 0, 1, 1)} />
    <Caption var="labName" {...place(-90, 36, 180, 28)} size="note" />
  </box>
);
