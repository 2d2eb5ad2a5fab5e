const { mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

const FILE = 'OwnPagesPackage.java';

/**
 * Puts the Android web views into the project that give camera and microphone to pages of `origin`
 * alone. `react-native.config.js` names them in the place of the package's own.
 */
module.exports = (config, { origin }) =>
  withDangerousMod(config, [
    'android',
    mod => {
      const folder = join(
        mod.modRequest.platformProjectRoot,
        'app/src/main/java',
        ...mod.android.package.split('.'),
      );
      const text = readFileSync(join(__dirname, FILE), 'utf8');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, FILE), text.replace('@ORIGIN@', new URL(origin).origin));
      return mod;
    },
  ]);
