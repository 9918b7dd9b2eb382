// Serves the built app on this machine: node tools/serve.mjs [port]
import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const built = fileURLToPath(new URL('../dist', import.meta.url));

const types = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.woff2': 'font/woff2',
};

/** Serves on the port, or on the next free one, and gives the app's address. */
export async function serve(port, folder = built) {
  const server = createServer((request, response) => answer(folder, request, response));
  while (!(await listens(server, port))) port++;
  return `http://localhost:${server.address().port}`;
}

function listens(server, port) {
  return new Promise((done, failed) => {
    const refused = error => (error.code === 'EADDRINUSE' ? done(false) : failed(error));
    server.once('error', refused);
    server.listen(port, 'localhost', () => {
      server.off('error', refused);
      done(true);
    });
  });
}

async function answer(folder, request, response) {
  const file = await findFile(folder, request);
  if (!file) {
    response.writeHead(404, { 'content-type': 'text/plain' }).end('Not found');
    return;
  }
  response.writeHead(200, {
    'content-type': types[extname(file.path)] ?? 'application/octet-stream',
    'content-length': file.size,
    // Files whose names carry a hash never change; every other one is asked for again.
    'cache-control': file.path.startsWith(join(folder, 'built'))
      ? 'public, max-age=31536000, immutable'
      : 'no-cache',
  });
  if (request.method === 'HEAD') response.end();
  else createReadStream(file.path).pipe(response);
}

async function findFile(folder, request) {
  let path;
  try {
    path = decodeURIComponent(new URL(request.url, 'http://localhost').pathname);
  } catch {
    return undefined;
  }
  // Joined to "/" first, a path can't climb out of the folder.
  const wanted = await describe(join(folder, path === '/' ? 'index.html' : join('/', path)));
  if (wanted) return wanted;
  // Pages have addresses but no files: the app itself finds them.
  const isPage = extname(path) === '' && request.headers.accept?.includes('text/html');
  return isPage ? describe(join(folder, 'index.html')) : undefined;
}

async function describe(path) {
  try {
    const entry = await stat(path);
    return entry.isFile() ? { path, size: entry.size } : undefined;
  } catch {
    return undefined;
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  console.log(`Serving ${await serve(Number(process.argv[2] ?? 4280))}`);
}
