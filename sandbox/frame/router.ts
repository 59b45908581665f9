import { readdirSync } from 'node:fs';
import { join, resolve } from 'node:path';

import type { Area, Call, Kind } from './route';

interface Route {
  method: string;
  pattern: RegExp;
  path: string;
  names: string[];
  kind: Kind;
  area: string;
  handle: (call: Call) => unknown;
}

export interface Found {
  route: Route;
  params: Record<string, string>;
}

const folder = resolve(__dirname, '../routes');

/** All handlers, found by reading the folder of areas; a new file counts from the first request for it. */
export class Router {
  readonly routes: Route[] = [];
  private readonly loaded = new Set<string>();

  constructor() {
    this.loadNewAreas();
  }

  find(method: string, path: string): Found | undefined {
    return this.match(method, path) ?? (this.loadNewAreas() ? this.match(method, path) : undefined);
  }

  /** Whether any method is answered under this path. */
  knows(path: string): boolean {
    return this.routes.some(({ pattern }) => pattern.test(path));
  }

  private match(method: string, path: string): Found | undefined {
    for (const route of this.routes) {
      const match = route.method === method ? route.pattern.exec(path) : null;
      if (match)
        return {
          route,
          params: Object.fromEntries(route.names.map((name, index) => [name, decoded(match[index + 1])])),
        };
    }
    return undefined;
  }

  private loadNewAreas(): boolean {
    const names = readdirSync(folder).filter((name) => /^[\w-]+\.ts$/.test(name) && !this.loaded.has(name));
    for (const name of names) {
      this.loaded.add(name);
      try {
        this.add(name, (require(join(folder, name)) as { default: Area }).default);
      } catch (error) {
        // One area under work must not take the others away.
        console.error(`sandbox/routes/${name} could not be loaded:`, error);
      }
    }
    return names.length > 0;
  }

  private add(area: string, kinds: Area) {
    for (const [kind, routes] of Object.entries(kinds)) {
      for (const [name, handle] of Object.entries(routes)) {
        const [method = '', path = ''] = name.split(' ');
        const twin = this.routes.find((route) => route.method === method && route.path === path);
        if (twin) console.error(`${name} stands in both ${twin.area} and ${area}; the first one answers.`);
        const names = [...path.matchAll(/\/:(\w+)/g)].map(([, param = '']) => param);
        const pattern = new RegExp(`^${path.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/\/:\w+/g, '/([^/]+)')}$`);
        this.routes.push({ method, path, pattern, names, kind: kind as Kind, area, handle: handle as Route['handle'] });
      }
    }
    // Fixed paths before those with parameters.
    this.routes.sort((a, b) => a.names.length - b.names.length);
  }
}

function decoded(value = ''): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
