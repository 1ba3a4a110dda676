import type { Activators } from '../kelto/framework/IBundleActivator';
import { DisplayActivator } from './display/master/DisplayActivator';
import { AvatarActivator } from './orv/avatar/AvatarActivator';
import { BootActivator } from './orv/bootstrap/BootActivator';
import { DemoActivator } from './orv/demo/DemoActivator';
import { LogicActivator } from './orv/logic/LogicActivator';
import { LoginActivator } from './orv/login/LoginActivator';
import { MapActivator } from './orv/map/MapActivator';
import { NetActivator } from './orv/netconnection/NetActivator';
import { RenderActivator } from './orv/render/RenderActivator';
import { ResActivator } from './resource/loader/ResActivator';

/** What the environment file can name. */
export const activators: Activators = {
  AvatarActivator,
  BootActivator,
  DemoActivator,
  DisplayActivator,
  LogicActivator,
  LoginActivator,
  MapActivator,
  NetActivator,
  RenderActivator,
  ResActivator,
};
