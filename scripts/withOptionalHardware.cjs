const { withAndroidManifest } = require('expo/config-plugins');

/** What a store reads out of the permissions for camera and microphone. */
const IMPLIED = [
  'android.hardware.camera',
  'android.hardware.camera.autofocus',
  'android.hardware.microphone',
];

/** The app works without them, and a store would hide it from devices that have none. */
module.exports = config =>
  withAndroidManifest(config, project => {
    project.modResults.manifest['uses-feature'] = IMPLIED.map(name => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    return project;
  });
