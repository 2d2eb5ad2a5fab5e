const { getDefaultConfig } = require('expo/metro-config');

require('./tools/page/built.cjs');

const config = getDefaultConfig(__dirname);

// A module runs when something first asks for it, not when the app starts: the screens that a
// pupil doesn't open cost nothing.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

module.exports = config;
