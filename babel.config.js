// Jest needs this file. The React Compiler stays off: it takes t() and live styles for constants.
module.exports = function babelConfig(api) {
  api.cache(true);
  return { presets: ['babel-preset-expo'] };
};
