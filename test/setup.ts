import { vi } from 'vitest';

// Test files share a few threads, yet each starts the game anew, as if it were alone.
vi.resetModules();
vi.unstubAllGlobals();
vi.useRealTimers();
Reflect.deleteProperty(globalThis, 'Zorv');
// The test runner keeps every mock for good; at least the games that they have seen are let go.
vi.resetAllMocks();
