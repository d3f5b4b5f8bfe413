module.exports = (api) => {
  api.cache(true)
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app where modules are imported late; in tests they are simply required.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  }
}
