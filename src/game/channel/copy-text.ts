import { host } from '@engine/host';

/** Whether the text is in the clipboard now. */
export async function copyText(text: string) {
  try {
    await host.copyText?.(text);
    return host.copyText !== undefined;
  } catch {
    return false;
  }
}
