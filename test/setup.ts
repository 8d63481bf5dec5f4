import { vi } from 'vitest';

// Test files share a few processes. Each starts the game anew, as if it were alone.
vi.resetAllMocks();
vi.resetModules();
vi.unstubAllGlobals();
vi.useRealTimers();
Reflect.deleteProperty(globalThis, 'Zorv');
