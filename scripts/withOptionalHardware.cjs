const { withAndroidManifest } = require('expo/config-plugins');

/** A store assumes that the app needs this hardware, because it requests the camera and the microphone. */
const IMPLIED = [
  'android.hardware.camera',
  'android.hardware.camera.autofocus',
  'android.hardware.microphone',
];

/** Marks them as optional. Otherwise a store would hide the app from devices without them. */
module.exports = config =>
  withAndroidManifest(config, project => {
    project.modResults.manifest['uses-feature'] = IMPLIED.map(name => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    return project;
  });
