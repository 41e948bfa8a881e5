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
  private report: ActiveScreenReport = { registeredTools: [] };
  private readonly subscribers = new Subscribers<ActiveScreenReport>();
  private readonly contextHolders = new Subscribers<void>();

  getReport = (): ActiveScreenReport => this.report;

  registerCallback = (callback: ReportCallback) => this.subscribers.add(callback);

  unregisterCallback(callback: ReportCallback): void {
    this.subscribers.remove(callback);
  }

  /** The context goes with the screen that gave it; the screen now in front gives its own again. */
  registerActiveScreen(stackState?: StackState | null): void {
    this.change({ screenName: stackState?.routes?.at(-1)?.name, screenContext: undefined });
    this.contextHolders.notify();
  }

  registerScreenContext(screenContext?: ScreenContext): void {
    this.change({ screenContext });
  }

  /** Keeps the context registered, whatever the stacks report, until the returned release. */
  holdScreenContext(screenContext?: ScreenContext): () => void {
    const register = () => this.registerScreenContext(screenContext);
    register();
    return this.contextHolders.add(register);
  }

  registerScreenTools(modules: Module[]): void {
    const tools = modules.reduce(addModuleTools, [] as ModuleTool[]);
    this.change({ registeredTools: tools.map(addToolDefaultValues) });
  }

  updateState(): void {
    this.subscribers.notify(this.report);
  }

  private change(changes: Partial<ActiveScreenReport>): void {
    this.report = { ...this.report, ...changes };
    this.updateState();
  }
}

export const activeScreenProvider = new ActiveScreenProvider();
