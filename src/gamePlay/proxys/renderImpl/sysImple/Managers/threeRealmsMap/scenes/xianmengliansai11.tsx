/*
 * Lays out the controls at a fort: one main button with three skins, a round button for marks and
 * a bar with four kinds of mark. The skins are named by index, "0" to "2", next to a ViewSwitcher.
 * btnMark and btnCancelMark take the same spot, so showing both puts one over the other.
 */
import { ViewSwitcher } from '#classes';
import { Button, Caption, place, whole } from '#kit';

/**
 * Each button is 90 wide in steps of 96, which leaves gaps of 6: the fourth, at index 3, runs from
 * 294 to 384 within the bar of 396.
 */
const mark = (name: string, label: string, i: number) => (
  <Button var={name} kind="mist" small x={6 + 96 * i} y={6} width={90} label={label} />
);

/** What can be done at a fort. */
export default (
  <box width={250} height={96} mouseThrough>
    <box var="btnOpt" {...place(35, 0, 180, 80)} mouseEnabled>
      <ViewSwitcher />
      {(['btn-neutral', 'btn-confirm', 'btn-negative'] as const).map((skin, i) => (
        <picture name={`${i}`} skin={skin} width={180} height={80} />
      ))}
    </box>
    <Caption var="labOptName" {...place(35, 0, 180, 80)} size="name" mouseEnabled={false} />
    <Button var="btnMark" skin="btn-round" {...place(222, 2, 72, 72)} label="标" ground="ink" />
    <Button var="btnCancelMark" skin="btn-close" {...place(222, 2, 72, 72)} />
    <box var="boxMark" {...place(-70, 88, 396, 84)}>
      <picture skin="card-dark" {...whole} />
      {[
        ['btnAttack', '进攻'],
        ['btnDefense', '防守'],
        ['btnCollect', '集合'],
        ['btnMaintain', '抢修'],
      ].map(([name, label], i) => mark(name, label, i))}
    </box>
  </box>
);
