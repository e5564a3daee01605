// Runs the unit tests of app and local server under Expo's Android preset.
module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/**/*.test.ts?(x)', '<rootDir>/localserver/**/*.test.ts'],
  testTimeout: 20_000,
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.ts'],
  modulePathIgnorePatterns: ['<rootDir>/.cache'],
};
