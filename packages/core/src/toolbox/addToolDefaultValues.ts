import type { ModuleTool } from '../modules/Module';

export type GlobalTool = ModuleTool & Required<Pick<ModuleTool, 'order' | 'hideIf' | 'disabledIf'>>;

const never = () => false;

export const addToolDefaultValues = (tool: ModuleTool, position: number): GlobalTool => ({
  ...tool,
  order: tool.order ?? position * 10,
  hideIf: tool.hideIf ?? never,
  disabledIf: tool.disabledIf ?? never,
});
