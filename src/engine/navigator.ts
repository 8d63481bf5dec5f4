// PixiJS reads `navigator` while it loads; Node 20 has none. Import this file before 'pixi.js'.
globalThis.navigator ??= { userAgent: '', platform: '' } as Navigator;
