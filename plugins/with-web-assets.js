const { cpSync, mkdirSync, rmSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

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
    const project = mod.modResults;
    const path = `${projectName}/${FOLDER}`;
    if (!project.hasFile(path)) {
      IOSConfig.XcodeUtils.ensureGroupRecursively(project, projectName);
      const group = project.findPBXGroupKey({ name: projectName });
      const { fileRef } = project.addResourceFile(path, { lastKnownFileType: 'folder' }, group);
      // Left in, these would be written as the word "undefined".
      const reference = project.pbxFileReferenceSection()[fileRef];
      for (const key of Object.keys(reference)) {
        if (reference[key] === undefined) delete reference[key];
      }
    }
    return mod;
  });

module.exports = config => withIosFolder(withAndroidAssets(config));
