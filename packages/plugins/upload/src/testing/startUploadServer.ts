import { spawn } from 'node:child_process';
import { get, type IncomingMessage } from 'node:http';
import path from 'node:path';
import { json } from 'node:stream/consumers';

/** A file that has arrived completely. */
export interface Arrival {
  name: string;
  hash: string;
  time: number;
}

export interface UploadServer {
  url: string;
  arrivals(): Promise<Arrival[]>;
  stop(): Promise<void>;
}

/** Starts a real upload server. It breaks all connections each time it has received one of these numbers of bytes. */
export async function startUploadServer(cutAtBytes: number[] = []): Promise<UploadServer> {
  const script = path.join(__dirname, 'uploadServer.ts');
  const server = spawn(process.execPath, ['--import', 'tsx', script, ...cutAtBytes.map(String)], {
    cwd: __dirname,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const url = await new Promise<string>((resolve, reject) => {
    server.stdout.once('data', address => resolve(String(address)));
    server.once('exit', () => reject(new Error('The upload server ended at once.')));
  });
  return {
    url,
    arrivals: async () => {
      const answer = await new Promise<IncomingMessage>(resolve => get(`${url}/arrivals`, resolve));
      return (await json(answer)) as Arrival[];
    },
    stop: () =>
      new Promise(resolve => {
        server.once('exit', () => resolve());
        server.kill();
      }),
  };
}
