const { cpSync, mkdirSync, rmSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withXcodeProject } = require('expo/config-plugins');
const addResource = require('./ios-resource');

const FOLDER = 'web';

const source = projectRoot => {
  require('../tools/page/built.cjs');
  return join(projectRoot, 'public', FOLDER);
};

/** Question pages name their libraries by bare file name: they lie at the root of the assets. */
const withAndroidAssets = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      const assets = join(platformProjectRoot, 'app/src/main/assets');
      mkdirSync(assets, { recursive: true });
      cpSync(source(projectRoot), assets, { recursive: true });
      return mod;
    },
  ]);

/** A folder reference, not a group: only so does the bundle keep the folder as one. */
const withIosFolder = config =>
  withXcodeProject(config, mod => {
    const { projectRoot, platformProjectRoot, projectName } = mod.modRequest;
    const target = join(platformProjectRoot, projectName, FOLDER);
    rmSync(target, { recursive: true, force: true });
    cpSync(source(projectRoot), target, { recursive: true });
    addResource(mod, FOLDER, 'folder');
    return mod;
  });

module.exports = config => withIosFolder(withAndroidAssets(config));
