const { withAppBuildGradle } = require('expo/config-plugins');

const DEBUG_KEY_IN_RELEASE = /(\brelease \{\n)(?:\s*\/\/.*\n)*\s*signingConfig signingConfigs\.debug\n/;

/**
 * Gradle reads the environment itself, so that no password is ever written into the project. The app's configuration is
 * read during this build, too, and would contain the developer's settings without `APP_ENV`.
 */
const RELEASE_KEY = `
android.buildTypes.release.signingConfig = android.signingConfigs.create('release') {
    storeFile = System.getenv('RELEASE_KEYSTORE') ? file(System.getenv('RELEASE_KEYSTORE')) : null
    storePassword = System.getenv('RELEASE_KEYSTORE_PASSWORD')
    keyAlias = System.getenv('RELEASE_KEY_ALIAS')
    keyPassword = System.getenv('RELEASE_KEY_PASSWORD') ?: System.getenv('RELEASE_KEYSTORE_PASSWORD')
}

gradle.taskGraph.whenReady { graph ->
    def isRelease = graph.allTasks.any { it.project == project && it.name ==~ /(package|sign)Release(Bundle)?/ }
    def missing = ['APP_ENV', 'RELEASE_KEYSTORE', 'RELEASE_KEYSTORE_PASSWORD', 'RELEASE_KEY_ALIAS'].findAll { !System.getenv(it) }
    if (isRelease && missing) {
        throw new GradleException("A release build needs its settings and its key. Set \${missing.join(', ')}: see the README.")
    }
}
`;

/** The project template signs releases with its debug key, which is public. */
module.exports = config =>
  withAppBuildGradle(config, project => {
    const { contents } = project.modResults;
    if (contents.includes(RELEASE_KEY)) return project;
    if (!DEBUG_KEY_IN_RELEASE.test(contents)) {
      throw new Error('The project template signs releases in a new way: adapt scripts/withReleaseKey.cjs.');
    }
    project.modResults.contents = contents.replace(DEBUG_KEY_IN_RELEASE, '$1') + RELEASE_KEY;
    return project;
  });
