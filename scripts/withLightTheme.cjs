const { withMainApplication } = require('expo/config-plugins');

const DELEGATE = 'androidx.appcompat.app.AppCompatDelegate';
const STAY_LIGHT = `${DELEGATE}.setDefaultNightMode(${DELEGATE}.MODE_NIGHT_NO)`;
const START = 'super.onCreate()\n';

/** On a phone with a dark theme, the system's bar would be dark below the light app. */
module.exports = config =>
  withMainApplication(config, project => {
    const { contents } = project.modResults;
    if (contents.includes(STAY_LIGHT)) return project;
    if (!contents.includes(START)) {
      throw new Error('The project template starts in a new way: adapt scripts/withLightTheme.cjs.');
    }
    project.modResults.contents = contents.replace(START, `${START}    ${STAY_LIGHT}\n`);
    return project;
  });
