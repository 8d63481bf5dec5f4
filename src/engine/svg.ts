import { loadImage } from './image';

interface Order {
  svg: string;
  width: number;
  height: number;
  name: string;
  resolve(drawing: HTMLCanvasElement): void;
  reject(error: unknown): void;
}

/** Pixels. Browsers draw no endless pages. */
const HIGHEST_PAGE = 4096;

let orders: Order[] = [];

/**
 * Draws an SVG text at this size. All that are asked for in one moment stand on one page: for a phone, a document of its own for each
 * would be more work than the drawing. `name` is for the report of one that cannot be drawn.
 */
export function drawSvg(svg: string, width: number, height: number, name: string): Promise<HTMLCanvasElement> {
  return new Promise((resolve, reject) => {
    if (!orders.length) queueMicrotask(drawOrders);
    orders.push({ svg, width, height, name, resolve, reject });
  });
}

function drawOrders(): void {
  const pages: Order[][] = [];
  let left = 0;
  for (const order of orders) {
    if (order.height > left) {
      pages.push([]);
      left = HIGHEST_PAGE;
    }
    pages.at(-1)!.push(order);
    left -= order.height;
  }
  orders = [];
  for (const page of pages) void drawPage(page);
}

async function drawPage(page: Order[]): Promise<void> {
  try {
    const image = await loadPage(page);
    let top = 0;
    for (const { width, height, resolve } of page) {
      resolve(cut(image, top, width, height));
      top += height;
    }
  } catch (error) {
    // One that is faulty spoils no others.
    if (page.length > 1) for (const order of page) void drawPage([order]);
    else page[0]!.reject(error);
  }
}

function loadPage(page: Order[]): Promise<HTMLImageElement> {
  let top = 0;
  const parts = page.map(({ svg, width, height }, index) => {
    const part = placed(svg, `y="${top}" width="${width}" height="${height}"`, index);
    top += height;
    return part;
  });
  const width = Math.max(...page.map((order) => order.width));
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${top}">${parts.join('')}</svg>`;
  return loadImage(`data:image/svg+xml,${encodeURIComponent(text)}`, page.map(({ name }) => name).join(', '));
}

/** The SVG text at its place on the page. What it names, such as gradients, gets names of its own. */
function placed(svg: string, place: string, index: number): string {
  const own = svg.replace(/(\sid="|url\(#|href="#)/g, `$1p${index}-`);
  return own.replace(/<svg\b[^>]*>/, (tag) =>
    tag.replace(/\s(x|y|width|height)="[^"]*"/g, '').replace('<svg', `<svg ${place}`),
  );
}

/** The copy lets go of the SVG document, and drawing on the CPU makes it cheap to hand on to the graphics card. */
function cut(image: HTMLImageElement, top: number, width: number, height: number): HTMLCanvasElement {
  const copy = document.createElement('canvas');
  copy.width = width;
  copy.height = height;
  copy.getContext('2d', { willReadFrequently: true })!.drawImage(image, 0, top, width, height, 0, 0, width, height);
  return copy;
}
