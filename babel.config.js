module.exports = api => {
  const isBrowserBuild = api.caller(caller => caller?.platform === 'web' && !caller.isDev);
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      ...(api.env('test') ? ['./scripts/jest/importAsRequire.js'] : []),
      ...(isBrowserBuild ? ['./scripts/metro/nameImports.js'] : []),
    ],
  };
};
