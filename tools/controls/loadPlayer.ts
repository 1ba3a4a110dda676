import { ByteBuffer, loader } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { RenderProxy } from '#src/game/orv/render/RenderProxy';
import { TplParser } from '#src/game/resource/pattern/resource/templates/TplParser';
import { Data } from '#src/gamePlay/proxys/logicImpl/materias/Data';
import { WealthType } from '#src/gamePlay/proxys/logicImpl/types/WealthType';
import { CombatChlgManager } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/combat/CombatChlgManager';
import { FuncOpenManager } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/funcOpen/FuncOpenManager';
import { IntroPanel } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/Others/IntroPanel';
import { ItemTips } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/tips/ItemTips';
import { registerManager } from '#src/gamePlay/proxys/renderImpl/sysImple/SysRef';
import { tell } from './tell';

/** The game's tables, and a player of level 30 who owns something. */
export async function loadPlayer(): Promise<void> {
  OrvRender.proxy = new RenderProxy();
  const data = new Data();
  data.wealth.sv(WealthType.LEVEL, 30);
  OrvRender.logicData = data;
  gain(WealthType.GOLD, 12_000);
  gain(WealthType.YB, 45);
  registerManager('funcopenManager', FuncOpenManager);
  registerManager('combatChlgManager', CombatChlgManager);
  // Panels want the whole game around them.
  ItemTips.getMe().openId = (id) => tell(`would explain item ${id}`);
  IntroPanel.getMe().showIntro = (id) => tell(`would explain rule ${id}`);
  const load = (name: string): Promise<ByteBuffer> =>
    new Promise((done) =>
      loader.load(`template/${name}`, 'arraybuffer', {}, (file) => done(new ByteBuffer(new Uint8Array(file ?? [])))),
    );
  const [first, late] = await Promise.all(['templates', 'lateTemplates'].map(load));
  TplParser.getMe().parse(first);
  TplParser.getMe().parseLate(late);
}

/** As when the server tells of it. */
export function gain(type: number, amount: number): void {
  const { wealth } = OrvRender.logicData!;
  wealth.sv(type, wealth.getNumByType(type) + amount);
  OrvRender.proxy!.commandHandler('updateBagWealth', null, `${type}`);
}
