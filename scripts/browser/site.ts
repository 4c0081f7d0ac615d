import { spawn } from 'node:child_process';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join, normalize } from 'node:path';

/** The built web app, served on this machine. */
interface Site {
  url: string;
  close: () => Promise<void>;
}

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** Builds the web app of a project and serves it. A path without a file gives the app itself. */
export async function openSite(project = process.cwd()): Promise<Site> {
  const folder = await mkdtemp(join(tmpdir(), 'lanshu-site-'));
  await buildWeb(project, folder);
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://site');
    const name = extname(pathname) ? normalize(decodeURIComponent(pathname)) : 'index.html';
    try {
      const content = await readFile(join(folder, name));
      response.setHeader('Content-Type', TYPES[extname(name)] ?? 'application/octet-stream');
      response.end(content);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    close: async () => {
      server.closeAllConnections();
      server.close();
      await rm(folder, { recursive: true });
    },
  };
}

/** Runs the exporter, which works from its cache; shows what it says only when it fails. */
async function buildWeb(project: string, folder: string): Promise<void> {
  // Windows doesn't find npx so.
  const expo = ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder];
  const exporter = spawn(process.execPath, expo, {
    cwd: project,
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let said = '';
  exporter.stdout.on('data', (text) => {
    said += text;
  });
  exporter.stderr.on('data', (text) => {
    said += text;
  });
  const code = await new Promise((resolve) => exporter.on('close', resolve));
  if (code !== 0) throw new Error(`The web app could not be built.\n${said}`);
}
