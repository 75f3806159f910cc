// A development server and a browser on it, for the tools and tests.
import { execSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';

export const browserPath =
  process.env.CHROMIUM ?? execSync('command -v chromium || command -v chromium-browser || command -v google-chrome').toString().trim();

/** Opens a page of the project and hands it over; what the page reports as errors and warnings is printed. */
export async function withPage(path, options, use) {
  const server = await createServer({ logLevel: 'error', server: { port: 0, host: '127.0.0.1', hmr: false, watch: null } });
  await server.listen();
  const browser = await chromium.launch({ executablePath: browserPath });
  try {
    const page = await browser.newPage(options);
    page.on('console', (message) => ['error', 'warning'].includes(message.type()) && console.error(`page: ${message.text()}`));
    page.on('pageerror', (error) => console.error(`page: ${error.stack ?? error}`));
    await page.goto(new URL(path, server.resolvedUrls.local[0]).href);
    return await use(page);
  } finally {
    await browser.close();
    await server.close();
  }
}
