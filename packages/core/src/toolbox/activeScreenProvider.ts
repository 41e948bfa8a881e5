import type { Module, ModuleTool } from '../modules/Module';
import type { ScreenContext } from '../screens/ScreenContext';
import { Subscribers } from '../values/Subscribers';
import { addModuleTools } from './addModuleTools';
import { addToolDefaultValues, type GlobalTool } from './addToolDefaultValues';

export type ActiveScreenReport = {
  screenName?: string;
  screenContext?: ScreenContext;
  registeredTools: GlobalTool[];
};

type ReportCallback = (report: ActiveScreenReport) => void;
type StackState = { routes?: { name: string }[] };

/** Knows the screen in front of the user, the records it shows, and the modules' quick actions. */
class ActiveScreenProvider {
  private screenName?: string;
  private screenContext?: ScreenContext;
  private tools: GlobalTool[] = [];
  private readonly subscribers = new Subscribers<ActiveScreenReport>();
  private readonly contextHolders = new Subscribers<void>();

  registerCallback(callback: ReportCallback): void {
    this.subscribers.add(callback);
  }

  unregisterCallback(callback: ReportCallback): void {
    this.subscribers.remove(callback);
  }

  /** The context goes with the screen that gave it; the screen now in front gives its own again. */
  registerActiveScreen(stackState?: StackState | null): void {
    this.screenName = stackState?.routes?.at(-1)?.name;
    this.screenContext = undefined;
    this.updateState();
    this.contextHolders.notify();
  }

  registerScreenContext(screenContext?: ScreenContext): void {
    this.screenContext = screenContext;
    this.updateState();
  }

  /** Keeps the context registered, whatever the stacks report, until the returned release. */
  holdScreenContext(screenContext?: ScreenContext): () => void {
    const register = () => this.registerScreenContext(screenContext);
    register();
    this.contextHolders.add(register);
    return () => this.contextHolders.remove(register);
  }

  registerScreenTools(modules: Module[]): void {
    this.tools = modules.reduce(addModuleTools, [] as ModuleTool[]).map(addToolDefaultValues);
    this.updateState();
  }

  updateState(): void {
    this.subscribers.notify({
      screenName: this.screenName,
      screenContext: this.screenContext,
      registeredTools: this.tools,
    });
  }
}

export const activeScreenProvider = new ActiveScreenProvider();
