import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import path from 'node:path';

import type { AccountName } from '../../local-platform/accounts';
import { storedSession } from '../support/storedSession';
import { installedNatives } from './installedNatives';
import type { VisitOrder, VisitReport } from './visit';

const LONGEST_VISIT_MS = 60_000;

const HANGS: VisitReport = {
  route: '',
  texts: [],
  evaluated: { modules: 0, letters: 0 },
  failures: [{ message: 'The app hangs', stack: '' }],
  refused: [],
};

/** Opens addresses in an export of the app, each on a new phone. Simultaneous visits run in separate processes. */
export class Phones {
  private readonly idle: ChildProcess[] = [];
  private readonly installed = installedNatives();
  private readonly manifest: string;

  constructor(
    private readonly exportFolder: string,
    private readonly platformPort: number,
  ) {
    this.manifest = readFileSync(path.join(exportFolder, 'app.config'), 'utf8');
  }

  /** The settings of a phone that opens the address. Without an account, nobody is signed in. */
  async order(address: string, as?: AccountName): Promise<VisitOrder> {
    const { manifest, installed, platformPort } = this;
    return {
      manifest,
      installed,
      platformPort,
      address,
      secrets: as ? await storedSession(platformPort, as) : [],
      // Otherwise the sheet with the version's news covers the first screen.
      preferences: [{ name: 'korva.pref.whatsNew.seenVersion', value: JSON.parse(manifest).version }],
    };
  }

  async visit(address: string, as?: AccountName): Promise<VisitReport> {
    const order = await this.order(address, as);
    const worker = this.idle.pop() ?? fork(path.join(__dirname, 'visit.ts'), [this.exportFolder]);
    worker.send(order);
    try {
      const [report] = await once(worker, 'message', { signal: AbortSignal.timeout(LONGEST_VISIT_MS) });
      this.idle.push(worker);
      return report;
    } catch {
      worker.kill('SIGKILL');
      return HANGS;
    }
  }

  close(): void {
    this.idle.forEach(worker => worker.disconnect());
  }
}
