/**
 * The house's import rules: a folder may import from itself and from folders further down this
 * list, never up, and no file takes part in a circle.
 */
const floors = [
  ['src/app'],
  ['src/reader', 'src/explore'],
  ['src/account'],
  ['src/launch'],
  ['src/editor'],
  ['src/creator'],
  ['src/play'],
  ['src/characters', 'src/worlds'],
  ['src/ui'],
  ['src/api'],
  ['src/theme'],
  ['src/model'],
  ['src/locale'],
  ['src/platform'],
];

/**
 * Makes one rule per folder. Its target pattern lists the folders on the same floor and above,
 * less the folder itself, so neighbours on a floor may not import each other either. For
 * src/explore on floor 1, slice(0, 2) leaves src/app, src/reader and itself, and the pattern
 * becomes ^(src/app|src/reader|localserver|e2e)/. A folder missing from the list gets no such
 * rule.
 */
const upward = floors.flatMap((folders, floor) =>
  folders.map((folder) => ({
    name: `${folder.slice(4)}-looks-up`,
    severity: 'error',
    comment: `${folder} imports only from folders below it: move the shared thing down.`,
    from: { path: `^${folder}/` },
    to: {
      path: `^(${floors
        .slice(0, floor + 1)
        .flat()
        .filter((other) => other !== folder)
        .join('|')}|localserver|e2e)/`,
    },
  })),
);

// The lookahead in the local server's rule lets through src/model/ and paths that start with
// src/locale/text; the rest of src is an error. tsPreCompilationDeps makes imports of types count
// too, though they vanish on compiling.
module.exports = {
  forbidden: [
    { name: 'no-circles', severity: 'error', from: {}, to: { circular: true } },
    ...upward,
    {
      name: 'model-is-plain-data',
      severity: 'error',
      comment: 'The local server runs model/ and the text function under plain Node.',
      from: { path: '^src/(model/|locale/text)' },
      to: { path: 'node_modules/(react|react-native|expo)' },
    },
    {
      name: 'localserver-takes-only-records',
      severity: 'error',
      from: { path: '^localserver/' },
      to: { path: '^src/(?!model/|locale/text)' },
    },
    {
      name: 'alerts-go-through-show-alert',
      severity: 'error',
      from: { pathNot: '^src/ui/showAlert' },
      to: { path: 'react-native/Libraries/Alert' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '(^|/)(\\.cache|android|assets)/' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.js', '.json'] },
  },
};
