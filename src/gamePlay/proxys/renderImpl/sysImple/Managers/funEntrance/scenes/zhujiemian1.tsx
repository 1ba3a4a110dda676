import { Button, Overlay } from '#kit';

/** The city that the player lands in. */
export default (
  <Overlay ground="ink">
    <picture var="imgSysMap" skin="ui/common/city.webp" x={-625} y={0} width={2000} height={1334} />
    <picture skin="shade-top" left={0} right={0} top={0} />
    <label var="labName" x={30} y={26} width={420} size="head" bold outline="dark" />
    <label var="labServer" x={30} y={70} width={420} size="second" tone="soft" outline="dark" />
    <Button var="btnBag" skin="nav-bag" right={24} bottom={30} width={96} height={96} />
  </Overlay>
);
