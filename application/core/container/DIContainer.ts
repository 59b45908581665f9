import type { FactoryKeys } from './keys';

/** Where screens take their back-end services from; the app registers the factories at start. */
export class DIContainer {
  private static instance?: DIContainer;
  private readonly factories = new Map<FactoryKeys, () => unknown>();
  private readonly services = new Map<FactoryKeys, unknown>();

  static getInstance(): DIContainer {
    return (this.instance ??= new DIContainer());
  }

  register(key: FactoryKeys, factory: () => unknown): void {
    this.factories.set(key, factory);
    this.services.delete(key);
  }

  /** The same service at every call, so that a screen may resolve it while drawing. */
  resolve<Service>(key: FactoryKeys): Service {
    if (!this.services.has(key)) {
      const factory = this.factories.get(key);
      if (!factory) throw new Error(`No factory is registered for ${key}.`);
      this.services.set(key, factory());
    }
    return this.services.get(key) as Service;
  }
}
