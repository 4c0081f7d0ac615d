const expo = require('@expo/metro-config/build/transform-worker/transform-worker');

/**
 * Expo hands on all that a module exports through getters, so that modules can need each other in a
 * circle. In the browser that makes the first fetch a twentieth bigger, and all that runs a little slower.
 * The linter refuses circles here, and no package that browsers get has one: there, modules hand on their
 * values themselves. React Native's own modules for phones do need the getters.
 */
module.exports = {
  ...expo,
  transform: (config, root, file, data, options) =>
    expo.transform(config, root, file, data, options.platform === 'web' ? plain(options) : options),
};

const plain = (options) => ({
  ...options,
  customTransformOptions: { ...options.customTransformOptions, liveBindings: 'false' },
});
