/** Dates are the users' own: every test runs where they live. */
process.env.TZ = 'Asia/Tehran';

module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,packages,local-platform}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};
