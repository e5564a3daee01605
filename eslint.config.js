/**
 * Extends the Expo rules with the project's own. Entries apply in order and a later match wins, so
 * the exceptions for showAlert and for the server, script and e2e folders must stay below the
 * rules they loosen.
 */
const expo = require('eslint-config-expo/flat');

module.exports = [
  { ignores: ['node_modules', '.cache', '.localserver', 'android', '.expo'] },
  ...expo,
  {
    rules: {
      // Callers see names; a number of leading slashes in an import says nothing about them.
      'import/first': 'error',
      'no-console': ['error', { allow: ['warn'] }],
      'no-empty': ['error', { allowEmptyCatch: false }],
      'no-restricted-imports': [
        'error',
        {
          paths: [
            { name: 'react-native', importNames: ['Alert'], message: 'Use showAlert from src/ui.' },
            { name: 'react-native', importNames: ['Platform'], message: 'Write a .web twin.' },
          ],
        },
      ],
    },
  },
  { files: ['src/ui/showAlert.tsx'], rules: { 'no-restricted-imports': 'off' } },
  {
    files: ['localserver/**', 'scripts/**', 'e2e/**'],
    rules: { 'no-console': 'off' },
  },
];
