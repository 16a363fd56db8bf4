const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// The charts' own copy has an ES module that imports a default export from a file without one.
const tslib = require.resolve('tslib/tslib.es6.js');
const drawnIcon = require.resolve('./src/components/ui/drawnIcon.web.ts');
/** The bench measures the same app around screens of its own. */
const benchRoot = process.env.BENCH && require.resolve('./scripts/bench/AppRoot.tsx');

// All checkouts on a machine share one cache, but its entries for web-view pages hold paths of their own checkout.
config.cacheVersion = __dirname;

// A module runs when it is first used, not when the one that imports it loads.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === 'tslib') return { type: 'sourceFile', filePath: tslib };
  if (platform === 'web' && name === '../createLucideIcon.mjs') return { type: 'sourceFile', filePath: drawnIcon };
  if (benchRoot && name === '@/app/root/AppRoot') return { type: 'sourceFile', filePath: benchRoot };
  return context.resolveRequest(context, name, platform);
};
module.exports = config;
