// Mends what packages do wrong on phones, as `packageFixes` says. It is plain JavaScript, since it runs with every
// install, and again before each start, test and build: a pull may have changed only a fix.
const { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join, relative } = require('node:path');

/**
 * @typedef {object} Fix
 * @property {string} file from the project's folder; `{package}` stands for the folders of the app's own package
 * @property {string} wrong
 * @property {string} right
 *
 * What a package does wrong on phones. Files outside of `node_modules` exist only once the native projects are generated.
 * @typedef {{ android?: Fix[], ios?: Fix[], javascript?: Fix[] }} PackageFixes
 */

const folder = join(__dirname, 'packageFixes');
/** @type {PackageFixes[]} */
const packages = readdirSync(folder).map((name) => require(join(folder, name)));

/** @param {keyof PackageFixes} kind */
const fixesOf = (kind) => packages.flatMap((one) => one[kind] ?? []);

/** Where one of these folders exists, the package may be used precompiled, and a fix of its source has no effect. */
const compiled = {
  /** @param {string} name */
  android: (name) => [`${name}/local-maven-repo`],
  /** @param {string} name */
  ios: (name) => [`${name}/prebuilds`, `expo-modules-autolinking/external-configs/ios/${name}`],
};

/** A package keeps its published files in here, from which every run starts: it never meets what an earlier one made. */
const published = '.published';

const packageOf = (/** @type {string} */ file) => file.match(/^node_modules\/(?:@[^/]+\/)?[^/]+/)?.[0];

/**
 * Stops instead of losing a fix when the file has changed.
 * @param {string} source
 * @param {Fix} fix
 */
function mended(source, { file, wrong, right }) {
  if (!source.includes(wrong)) throw new Error(`${file} no longer says "${wrong}"`);
  return source.replaceAll(wrong, right);
}

/**
 * A new file takes the old one's place: other projects on this machine may share the old one by a hard link.
 * @param {string} path
 * @param {string} text
 */
function replace(path, text) {
  if (existsSync(path) && readFileSync(path, 'utf8') === text) return;
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(`${path}.new`, text);
  renameSync(`${path}.new`, path);
}

/** The published text of every file that was ever mended, by its place in the project. */
function publishedFiles(/** @type {string} */ root) {
  const modules = readdirSync(join(root, 'node_modules')).flatMap((name) =>
    name.startsWith('@') ? readdirSync(join(root, 'node_modules', name)).map((one) => `${name}/${one}`) : name,
  );
  const kept = modules.map((name) => `node_modules/${name}`).filter((one) => existsSync(join(root, one, published)));
  return new Map(
    kept.flatMap((one) => {
      const from = join(root, one, published);
      const files = readdirSync(from, { recursive: true, withFileTypes: true }).filter((entry) => entry.isFile());
      return files.map((entry) => {
        const path = join(entry.parentPath, entry.name);
        return [`${one}/${relative(from, path).replaceAll('\\', '/')}`, readFileSync(path, 'utf8')];
      });
    }),
  );
}

/** Mends the installed packages, whatever an earlier run has made of them. */
function fixPackages(root = join(__dirname, '..')) {
  const { expo } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  for (const system of /** @type {const} */ (['android', 'ios']))
    for (const { file } of fixesOf(system)) {
      const name = packageOf(file)?.replace('node_modules/', '');
      const isCompiled = name && compiled[system](name).some((path) => existsSync(join(root, 'node_modules', path)));
      if (isCompiled && !expo.autolinking[system].buildFromSource.includes(name))
        throw new Error(`package.json doesn't name ${name} under buildFromSource for ${system}`);
    }

  const files = publishedFiles(root);
  for (const fix of [...fixesOf('javascript'), ...fixesOf('android'), ...fixesOf('ios')]) {
    const owner = packageOf(fix.file);
    if (!owner) continue;
    if (!files.has(fix.file)) {
      const source = readFileSync(join(root, fix.file), 'utf8');
      replace(join(root, owner, published, relative(owner, fix.file)), source);
      files.set(fix.file, source);
    }
    files.set(fix.file, mended(files.get(fix.file), fix));
  }
  for (const [file, text] of files) replace(join(root, file), text);
}

/**
 * Mends what was generated for a system. Here what an earlier run has mended is taken back first.
 * @param {string} root
 * @param {'android' | 'ios'} system
 */
function fixGenerated(root, system, appPackage = '') {
  for (const fix of fixesOf(system).filter(({ file }) => !packageOf(file))) {
    const path = join(root, fix.file.replace('{package}', appPackage.replaceAll('.', '/')));
    replace(path, mended(readFileSync(path, 'utf8').replaceAll(fix.right, fix.wrong), fix));
  }
}

module.exports = { fixPackages, fixGenerated };
if (require.main === module) fixPackages();
