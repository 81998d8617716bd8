module.exports = (api) => ({
  presets: [
    [
      'babel-preset-expo',
      // By default, the React Compiler silently skips a function that it can't compile, so that it is
      // drawn more often than necessary. Production builds fail instead.
      api.env('production') && { 'react-compiler': { panicThreshold: 'all_errors' } },
    ].filter(Boolean),
  ],
});
