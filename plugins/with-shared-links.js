const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withProjectBuildGradle, withXcodeProject } = require('expo/config-plugins');
const addResource = require('./ios-resource');

const SETTINGS = 'branch.json';

/** Else an iPhone's link service tells of the link that started the app before any script listens. */
const withPatience = config =>
  withXcodeProject(config, mod => {
    const { platformProjectRoot, projectName } = mod.modRequest;
    const settings = JSON.stringify({ deferInitForPluginRuntime: true });
    writeFileSync(join(platformProjectRoot, projectName, SETTINGS), `${settings}\n`);
    addResource(mod, SETTINGS, 'text.json');
    return mod;
  });

/** The package writes a field into a class that Gradle makes only if it is asked to. */
const FIELDS = `
subprojects { library ->
  if (library.name == 'react-native-branch') {
    library.plugins.withId('com.android.library') { library.android.buildFeatures.buildConfig = true }
  }
}
`;

const withFields = config =>
  withProjectBuildGradle(config, mod => {
    if (!mod.modResults.contents.includes(FIELDS)) mod.modResults.contents += FIELDS;
    return mod;
  });

/** What the link service needs beside its own plugin. */
module.exports = config => withPatience(withFields(config));
