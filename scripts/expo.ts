/** The project's own Expo, set to look for no newer versions and to send no telemetry. */
export const expo = {
  cli: require.resolve('expo/bin/cli'),
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
};
