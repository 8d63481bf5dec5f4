/** Sessions travel to this address: it must be encrypted, unless it is this machine or the page's own server. */
export function safeGate(address: string) {
  const { protocol, hostname, origin } = new URL(address);
  const isLocal = ['127.0.0.1', 'localhost', '[::1]'].includes(hostname) || origin === globalThis.location?.origin;
  if (protocol === 'https:' || (protocol === 'http:' && isLocal)) return address;
  throw new Error(`The game server must be reached over HTTPS: ${address}`);
}
