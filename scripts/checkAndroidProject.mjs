/*
 * Checks what a production build for Android would contain, without building it. It generates the
 * native project once in a temporary copy, then compares the permissions in its manifest and the
 * libraries' manifests with the allowed ones, and looks for two settings in its Gradle file.
 * Finally it evaluates the app's configuration with unusable settings, one at a time. A failed
 * check sets the exit code and lets the next one run, so one run reports them together.
 */
import { execFileSync, spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import path from 'node:path';

/** The permissions that the app may request, and why. */
const ALLOWED = {
  INTERNET: 'every call to the platform',
  ACCESS_NETWORK_STATE: 'to know whether the phone is online',
  ACCESS_WIFI_STATE: 'to know whether the phone is online',
  CAMERA: 'pictures, and reading barcodes',
  RECORD_AUDIO: 'spoken questions to the assistant',
  READ_EXTERNAL_STORAGE: 'pictures, before Android 13',
  WRITE_EXTERNAL_STORAGE: 'pictures, before Android 13',
};

/**
 * What the generation gets to see besides node_modules. A file that the app's configuration starts
 * to read has to be added here.
 */
const PROJECT_FILES = ['package.json', 'app.config.ts', 'tsconfig.json', 'assets', 'scripts'];
/**
 * Absolute, because the generation runs with the copy as its working directory.
 */
const EXPO = path.resolve('node_modules/.bin/expo');

const RELEASE = {
  APP_ENV: 'production',
  APP_VERSION: '1.2.3',
  BUILD_ID: '2026010203',
  API_ROOT: 'https://api.example.com',
  SUPPORT_PHONES: '021 1234 5678',
};
/** A production build has to fail with any of these values. */
const UNUSABLE = {
  APP_VERSION: ['', '1.2', '1.2.3-beta'],
  BUILD_ID: ['', '1.0.7', '2100000001'],
  API_ROOT: ['', 'http://localhost:8790'],
  SUPPORT_PHONES: [''],
};

/** Generates the native project in a copy: in the checkout, this would leave files and change package.json. */
function generatedProject() {
  const copy = mkdtempSync(path.resolve('.cache', 'android-project-'));
  try {
    PROJECT_FILES.forEach(file => cpSync(file, path.join(copy, file), { recursive: true }));
    // Linked rather than copied, since the packages are large and only have to be found from the
    // copy.
    symlinkSync(path.resolve('node_modules'), path.join(copy, 'node_modules'));
    execFileSync(EXPO, ['prebuild', '--platform', 'android', '--no-install'], {
      cwd: copy,
      stdio: 'inherit',
      env: { ...process.env, ...RELEASE },
    });
    // Both files are read into memory before the finally block deletes the copy.
    const read = file => readFileSync(path.join(copy, 'android/app', file), 'utf8');
    return { manifest: read('src/main/AndroidManifest.xml'), build: read('build.gradle') };
  } finally {
    // Also runs when the generation fails. It removes the link to node_modules, not the packages
    // behind it.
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

/**
 * Android's own prefix is cut off, so android.permission.CAMERA becomes CAMERA. A permission with
 * another prefix keeps its full name and has to be allowed under that name.
 */
function permissionTags(manifest) {
  return [
    ...manifest.matchAll(/<uses-permission[^>]*android:name="(?:android\.permission\.)?([^"]+)"[^>]*>/g),
  ].map(([tag, name]) => ({ name, isRemoved: tag.includes('tools:node="remove"') }));
}

/** Whether a production build fails with this setting, and names it in the error. */
function isStopped([name, value]) {
  const { status, stderr } = spawnSync(EXPO, ['config'], {
    env: { ...process.env, ...RELEASE, [name]: value },
    encoding: 'utf8',
  });
  // Both conditions are needed: a command that fails for another reason says nothing about whether
  // this setting is checked.
  return status !== 0 && stderr.includes(`A production build needs ${name}`);
}

const { manifest, build } = generatedProject();
const own = permissionTags(manifest);
/**
 * A tag marked with remove in the app's manifest takes the permission out of the merged one, even
 * when a library asks for it.
 */
const removed = new Set(own.filter(({ isRemoved }) => isRemoved).map(({ name }) => name));
const asked = new Set([...own, ...libraryManifests().flatMap(permissionTags)].map(({ name }) => name));
/**
 * A permission passes if the app removes it or the list above allows it, whoever asks for it.
 */
const tooMany = [...asked].filter(name => !removed.has(name) && !(name in ALLOWED));

console.log(`The app asks for: ${[...asked].filter(name => !removed.has(name)).join(', ')}`);
if (tooMany.length > 0) {
  console.error(
    `Nothing in the app uses ${tooMany.join(', ')}: add them to android.blockedPermissions in app.config.ts.`,
  );
  process.exitCode = 1;
}

// The line break belongs to the search, because otherwise a longer number that begins with the
// same digits would match.
if (!build.includes(`versionCode ${RELEASE.BUILD_ID}\n`)) {
  console.error("The project's versionCode isn't BUILD_ID, so a store would refuse an update.");
  process.exitCode = 1;
}

// Gradle adds the app's configuration, perhaps in another shell than the one that generated the project.
if (!/missing = \[[^\]]*'APP_ENV'/.test(build)) {
  console.error("A release goes on without APP_ENV, and would carry the developer's settings.");
  process.exitCode = 1;
}

/**
 * Makes one pair of name and value for each unusable value, nine in all. Every pair runs with the
 * other settings valid, so a failure can be traced to that one setting.
 */
const settings = Object.entries(UNUSABLE).flatMap(([name, values]) => values.map(value => [name, value]));
for (const [name, value] of settings.filter(setting => !isStopped(setting))) {
  console.error(`A production build goes on with "${value}" as its ${name}.`);
  process.exitCode = 1;
}
