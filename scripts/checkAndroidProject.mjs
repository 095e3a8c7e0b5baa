import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import path from 'node:path';

/** What the app may ask a phone for, and why. */
const ALLOWED = {
  INTERNET: 'every call to the platform',
  ACCESS_NETWORK_STATE: 'to know whether the phone is online',
  ACCESS_WIFI_STATE: 'to know whether the phone is online',
  CAMERA: 'pictures, and reading barcodes',
  RECORD_AUDIO: 'spoken questions to the assistant',
  READ_EXTERNAL_STORAGE: 'pictures, before Android 13',
  WRITE_EXTERNAL_STORAGE: 'pictures, before Android 13',
};

const PROJECT_FILES = ['package.json', 'app.config.ts', 'tsconfig.json', 'assets', 'scripts'];
const MANIFEST = 'android/app/src/main/AndroidManifest.xml';

/** Makes the native project in a copy: it would leave its files, and changes to package.json, in the checkout. */
function generatedManifest() {
  const copy = mkdtempSync(path.resolve('.cache', 'android-project-'));
  try {
    PROJECT_FILES.forEach(file => cpSync(file, path.join(copy, file), { recursive: true }));
    symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'));
    const expo = path.resolve('node_modules/.bin/expo');
    execFileSync(expo, ['prebuild', '--platform', 'android', '--no-install'], {
      cwd: copy,
      stdio: 'inherit',
    });
    return readFileSync(path.join(copy, MANIFEST), 'utf8');
  } finally {
    rmSync(copy, { recursive: true });
  }
}

/** The build merges these into the app's own manifest. */
function libraryManifests() {
  return readdirSync('node_modules')
    .flatMap(name =>
      name.startsWith('@') ? readdirSync(`node_modules/${name}`).map(each => `${name}/${each}`) : name,
    )
    .map(name => `node_modules/${name}/android/src/main/AndroidManifest.xml`)
    .filter(existsSync)
    .map(file => readFileSync(file, 'utf8'));
}

function permissionTags(manifest) {
  return [
    ...manifest.matchAll(/<uses-permission[^>]*android:name="(?:android\.permission\.)?([^"]+)"[^>]*>/g),
  ].map(([tag, name]) => ({ name, isRemoved: tag.includes('tools:node="remove"') }));
}

const own = permissionTags(generatedManifest());
const removed = new Set(own.filter(({ isRemoved }) => isRemoved).map(({ name }) => name));
const asked = new Set([...own, ...libraryManifests().flatMap(permissionTags)].map(({ name }) => name));
const tooMany = [...asked].filter(name => !removed.has(name) && !(name in ALLOWED));

console.log(`The app asks for: ${[...asked].filter(name => !removed.has(name)).join(', ')}`);
if (tooMany.length > 0) {
  console.error(
    `Nothing in the app uses ${tooMany.join(', ')}: add them to android.blockedPermissions in app.config.ts.`,
  );
  process.exit(1);
}
