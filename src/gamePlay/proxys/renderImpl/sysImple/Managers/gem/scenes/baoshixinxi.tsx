import { Button, WornSheet } from '#kit';

const round = {
  skin: 'btn-round',
  width: 72,
  height: 72,
  labelSize: 'note',
  labelTone: 'gilt',
  ground: 'ink',
} as const;

export default (
  <WornSheet seats={4}>
    <Button var="btnAttr" label="属性" left={130} top={214} {...round} />
    <Button var="btnIns" label={'宝石\n副本'} right={130} top={214} {...round} />
  </WornSheet>
);
