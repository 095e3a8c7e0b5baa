import { findFeatureRegistrars } from './featureRegistrars';
import { startPlatform } from './platform';

// The dates in the sample data are days in the users' time zone.
process.env.TZ = 'Asia/Tehran';

async function main(): Promise<void> {
  const { registrars, problems } = await findFeatureRegistrars();
  problems.forEach(problem => console.error(`platform: sample answers left out: ${problem}`));
  const { port } = await startPlatform({
    registrars,
    port: Number(process.env.PORT ?? 8790),
    // Not HOST: some shells set that to the machine's name, which would let other machines in.
    host: process.env.PLATFORM_HOST,
    log: line => console.log(`platform: ${line}`),
  });
  console.log(`platform: listening on http://localhost:${port}`);
}

main().catch(failure => {
  console.error(`platform: ${failure instanceof Error ? failure.message : failure}`);
  process.exitCode = 1;
});
