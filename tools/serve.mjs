// A development server and a browser on it, for the tools and tests.
import { spawnSync } from 'node:child_process';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';

/** Starts the Chromium or Chrome that the machine has. */
export function openBrowser() {
  const { stdout } = spawnSync('sh', ['-c', 'command -v chromium || command -v chromium-browser || command -v google-chrome']);
  const executablePath = process.env.CHROMIUM ?? stdout?.toString().trim();
  return chromium.launch(executablePath ? { executablePath } : { channel: 'chrome' });
}

/** Opens a page of the project and hands it over; what the page reports as errors and warnings is printed, where the browser tells it. */
export async function withPage(path, options, use, open = openBrowser) {
  const server = await createServer({ logLevel: 'error', server: { port: 0, host: '127.0.0.1', hmr: false, watch: null } });
  await server.listen();
  const browser = await open();
  try {
    const page = await browser.newPage(options);
    page.on?.('console', (message) => ['error', 'warning'].includes(message.type()) && console.error(`page: ${message.text()}`));
    page.on?.('pageerror', (error) => console.error(`page: ${error.stack ?? error}`));
    await page.goto(new URL(path, server.resolvedUrls.local[0]).href);
    return await use(page);
  } finally {
    await browser.close();
    await server.close();
  }
}
