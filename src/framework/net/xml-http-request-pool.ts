import { type HttpRequest, host } from '@engine/host';

/** Keeps finished request objects for later requests. Native apps make a new one each time. */
export class XMLHttpRequestPool {
  private _pool: HttpRequest[] = [];

  constructor(private _maxSize: number) {}

  get(): HttpRequest {
    return (isNative() ? undefined : this._pool.pop()) ?? host.createRequest();
  }

  put(request: HttpRequest) {
    request.onreadystatechange = null;
    request.onload = null;
    request.onerror = null;
    request.onabort = null;
    request.ontimeout = null;
    request.abort();
    if (!isNative() && this._pool.length < this._maxSize) this._pool.push(request);
  }
}

function isNative() {
  return host.platform.runtime === 'ios' || host.platform.runtime === 'android';
}
