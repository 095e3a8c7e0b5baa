/** The tests run in the users' time zone, because dates depend on it. */
process.env.TZ = 'Asia/Tehran';

module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,packages,local-platform}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};
