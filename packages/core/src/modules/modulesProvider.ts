/*
 * Holds the app's current module list in one shared instance and tells subscribers when it
 * changes. useModules reads it as an external store, so a change has to put a new array in place
 * before the subscribers are notified; a list altered in place would look unchanged to React.
 */
import { Subscribers } from '../values/Subscribers';
import type { Module, ModuleRegister } from './Module';

type ModulesCallback = (modules: Module[]) => void;

class ModulesProvider {
  private modules: Module[] = [];
  private moduleRegisters: ModuleRegister[] = [];
  private readonly subscribers = new Subscribers<Module[]>();

  init(modules: Module[] = [], moduleRegisters: ModuleRegister[] = []): void {
    this.modules = modules;
    this.moduleRegisters = moduleRegisters;
    this.updateState();
  }

  /**
   * An arrow function, as is getModules, because useModules passes both on without their object.
   * React calls what this returns to unsubscribe.
   */
  registerCallback = (callback: ModulesCallback) => this.subscribers.add(callback);

  unregisterCallback(callback: ModulesCallback): void {
    this.subscribers.remove(callback);
  }

  /** Puts the module in the place of the one that has its name, else at the end. */
  registerModule(module: Module): void {
    // A replacement keeps its position, which matters because later modules win where two give the
    // same key.
    const isKnown = this.modules.some(({ name }) => name === module.name);
    this.modules = isKnown
      ? this.modules.map((other) => (other.name === module.name ? module : other))
      : [...this.modules, module];
    this.updateState();
  }

  getModules = (): Module[] => this.modules;

  getModuleRegisters(): ModuleRegister[] {
    return this.moduleRegisters;
  }

  updateState(): void {
    this.subscribers.notify(this.modules);
  }
}

export const modulesProvider = new ModulesProvider();
