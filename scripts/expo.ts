/** The project's own Expo, which neither looks for newer versions nor tells anyone that it ran. */
export const expo = {
  cli: require.resolve('expo/bin/cli'),
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
};
