import type { FactoryKeys } from './keys';

/** Holds the back-end services that screens use, each under a key. */
export class DIContainer {
  private static instance?: DIContainer;
  private readonly factories = new Map<FactoryKeys, () => unknown>();

  static getInstance(): DIContainer {
    return (this.instance ??= new DIContainer());
  }

  register(key: FactoryKeys, factory: () => unknown): void {
    this.factories.set(key, factory);
  }

  resolve<Service>(key: FactoryKeys): Service {
    const factory = this.factories.get(key);
    if (!factory) throw new Error(`No factory is registered for ${key}.`);
    return factory() as Service;
  }
}

/**
 * Registers a feature's service under a key when the feature is loaded. Returns the function that gives the service.
 */
export function provide<Service>(key: FactoryKeys, factory: () => Service): () => Service {
  const container = DIContainer.getInstance();
  container.register(key, factory);
  return () => container.resolve<Service>(key);
}
