// The blocks every window is made of. A window says what stands where; how a thing looks is said here.
export { VideoButton } from './ad-button';
export * from './buttons';
export * from './counter';
export * from './days';
export * from './dress';
export * from './frames';
export * from './ink';
export * from './ladder';
export * from './level-badge';
export * from './lines';
export * from './marks';
export * from './moment';
export * from './offers';
export * from './parts';
export * from './profile';
export * from './quality';
export * from './restock';
export * from './windows';
