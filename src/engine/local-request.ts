import type { HttpRequest } from './host';

export interface SentRequest {
  method: string;
  address: string;
  headers: Record<string, string>;
  body: string;
}

/** An HTTP request that a function of this process answers. What the function throws counts as a network error. */
export class LocalRequest implements HttpRequest {
  timeout = 0;
  responseType: XMLHttpRequestResponseType = '';
  readyState = 0;
  status = 0;
  responseText = '';
  onreadystatechange: HttpRequest['onreadystatechange'] = null;
  onload: HttpRequest['onload'] = null;
  onerror: HttpRequest['onerror'] = null;
  onabort: HttpRequest['onabort'] = null;
  ontimeout: HttpRequest['ontimeout'] = null;
  /** What has been asked since `open`; null once it is aborted. */
  private sent: SentRequest | null = null;

  constructor(private readonly answer: (request: SentRequest) => Promise<{ status: number; text: string }>) {}

  open(method: string, address: string | URL): void {
    this.sent = { method, address: String(address), headers: {}, body: '' };
    this.enter(1);
  }

  setRequestHeader(name: string, value: string): void {
    this.sent!.headers[name] = value;
  }

  send(body?: unknown): void {
    this.sent!.body = body == null ? '' : String(body);
    void this.exchange(this.sent!);
  }

  abort(): void {
    if (!this.sent || this.readyState === 4) return;
    this.sent = null;
    this.tell(this.onabort);
  }

  private async exchange(sent: SentRequest): Promise<void> {
    let finished: HttpRequest['onload'];
    try {
      const { status, text } = await this.answer(sent);
      if (this.sent !== sent) return;
      this.status = status;
      this.responseText = text;
      finished = this.onload;
    } catch {
      if (this.sent !== sent) return;
      finished = this.onerror;
    }
    this.enter(4);
    this.tell(finished);
  }

  private enter(state: number): void {
    this.readyState = state;
    this.tell(this.onreadystatechange);
  }

  /** Nobody reads the event: what came lies in the request itself. */
  private tell(callback: ((this: XMLHttpRequest, event: never) => unknown) | null): void {
    callback?.call(this as unknown as XMLHttpRequest, undefined as never);
  }
}
