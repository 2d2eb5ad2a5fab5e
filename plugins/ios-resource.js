const { IOSConfig } = require('expo/config-plugins');

/** Takes a file or folder that lies in the iOS project into the app's bundle, under its own name. */
module.exports = (
  { modRequest: { projectName }, modResults: project },
  name,
  lastKnownFileType,
) => {
  const path = `${projectName}/${name}`;
  if (project.hasFile(path)) return;
  IOSConfig.XcodeUtils.ensureGroupRecursively(project, projectName);
  const group = project.findPBXGroupKey({ name: projectName });
  const { fileRef } = project.addResourceFile(path, { lastKnownFileType }, group);
  // Left in, these would be written as the word "undefined".
  const reference = project.pbxFileReferenceSection()[fileRef];
  for (const key of Object.keys(reference)) {
    if (reference[key] === undefined) delete reference[key];
  }
};
