import type { Module, ModuleTool } from '../modules/Module';

/** A later module's new tools come first; its other tools change those that have their key. */
export function addModuleTools(tools: ModuleTool[], { globalTools = [] }: Module): ModuleTool[] {
  const newTools = globalTools.filter(({ key }) => !tools.some((tool) => tool.key === key));
  const knownTools = tools.map((tool) => {
    const change = globalTools.find(({ key }) => key === tool.key);
    return change ? { ...tool, ...change } : tool;
  });
  return [...newTools, ...knownTools];
}
