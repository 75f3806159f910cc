// A host of the game, with ways of its own.
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { inject, onTestFinished } from 'vitest';

/** Serves the game so that the browser keeps its files, which it never does with those that a test routes. `send` may answer otherwise. */
export async function serveKept(send: (request: IncomingMessage, file: Buffer, response: ServerResponse) => boolean): Promise<string> {
  const server = createServer(async (request, response) => {
    const { url } = request;
    const answer = await fetch(new URL(url!, inject('address')));
    const file = Buffer.from(await answer.arrayBuffer());
    response.setHeader('Content-Type', answer.headers.get('Content-Type') ?? '');
    if (url !== '/') response.setHeader('Cache-Control', 'max-age=600');
    if (!send(request, file, response)) response.end(file);
  });
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  onTestFinished(() => {
    server.closeAllConnections();
    server.close();
  });
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
}
