/*
 * Lays out a notice with a name on either side of one large word. Three ribbons of equal size lie
 * on one another next to a ViewSwitcher. The word takes 240 to 320, exactly between lab1, which is
 * aligned right towards it, and lab2.
 */
import { ViewSwitcher } from '#classes';
import { Caption, place } from '#kit';

/**
 * Name of the box, its background and its word; the name is what tells the stacked ribbons apart.
 */
const ribbons = [
  ['ping', 'ui/threeRealms/noticeEven.webp', '平'],
  ['jibai', 'ui/threeRealms/noticeWon.webp', '胜'],
  ['zhanling', 'ui/threeRealms/noticeTaken.webp', '占'],
] as const;

/** Who beat whom, or who holds what. */
export default (
  <box width={560} height={92} ground="ink" mouseThrough>
    <box var="imgBox" width={560} height={92}>
      <ViewSwitcher />
      {ribbons.map(([name, skin, word]) => (
        <box name={name} width={560} height={92}>
          <picture skin={skin} width={560} height={92} />
          <label
            {...place(240, 14, 80, 64)}
            size="big"
            brush
            tone="title"
            outline="dark"
            textAlign="center"
            text={word}
          />
        </box>
      ))}
    </box>
    <Caption var="lab1" {...place(20, 26, 220, 40)} size="name" textAlign="right" />
    <label var="lab2" {...place(320, 26, 220, 40)} size="name" bold outline="dark" />
  </box>
);
