import { ViewSwitcher } from '#classes';
import { place, whole } from '#kit';

/** A convoy on its way: whose it is stands above it. */
export default (
  <box width={260} height={150} ground="ink" mouseEnabled>
    <box var="model" {...place(130, 118, 1, 1)} mouseEnabled={false} />
    <box var="eff" {...place(222, 44, 1, 1)} mouseEnabled={false} />
    <label var="labPlayerName" {...place(40, -8, 190, 28)} size="second" bold outline="dark">
      <box name="boxPz" {...place(-32, -10, 30, 40)}>
        <ViewSwitcher />
        {[1, 2, 3, 4, 5].map((grade) => (
          <picture name={`${grade}`} skin={`ui/code/img_qizi${grade}.png`} {...whole} />
        ))}
      </box>
    </label>
    <picture var="helperbg" skin="pill" {...place(40, 18, 150, 28)} mouseEnabled={false}>
      <label var="labAssistName" {...place(8, 0, 134, 28)} size="note" textAlign="center" />
    </picture>
  </box>
);
